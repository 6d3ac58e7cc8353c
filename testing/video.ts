import { act } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';

import type { FakeVideoPlayer } from './fakeVideoPlayer';

/** The video drawn last: its `source`, `playing`, `muted` and `currentTime`, and ways to move it. */
export function lastVideo() {
  const player: FakeVideoPlayer = jest.mocked(useVideoPlayer).mock.results.at(-1)?.value;
  const emit = (name: string, report?: object) => act(() => void player.emit(name, report));
  return {
    player,
    load(duration: number) {
      player.duration = duration;
      emit('sourceLoad', { duration });
    },
    reach(currentTime: number) {
      player.currentTime = currentTime;
      emit('timeUpdate', { currentTime });
    },
    end: () => emit('playToEnd'),
  };
}
