import { EventEmitter } from 'node:events';

import { useMemo } from 'react';

export class FakeVideoPlayer {
  private readonly events = new EventEmitter();
  playing = false;
  muted = false;
  currentTime = 0;
  duration = 0;
  bufferOptions = {};

  constructor(readonly source: string | null) {}

  play() {
    this.playing = true;
  }

  pause() {
    this.playing = false;
  }

  addListener(name: string, listener: (report: unknown) => void) {
    this.events.on(name, listener);
    return { remove: () => this.events.off(name, listener) };
  }

  emit(name: string, report?: object) {
    this.events.emit(name, report);
  }
}

export const useFakeVideoPlayer = (
  source: string | null,
  setUp: (player: FakeVideoPlayer) => void,
) =>
  useMemo(() => {
    const player = new FakeVideoPlayer(source);
    setUp(player);
    return player;
  }, [source, setUp]);
