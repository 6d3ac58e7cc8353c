import { useEffect, useEffectEvent, useState } from 'react';

import type { Change } from '@/api/changes';
import { changesSoFar } from '@/store/changes';

import { useFollow } from './useFollow';

export type Load<Data> = {
  /** Always the answer to the present question. */
  data: Data | undefined;
  /** Nothing to show yet, and an answer is on its way. */
  isLoading: boolean;
  /** Nothing to show, and the last try failed. */
  hasFailed: boolean;
  isRefreshing: boolean;
  /** Asks again; what is shown stays until the answer comes, and also when none does. */
  reload(): void;
  /** `reload` for a pull: `isRefreshing` holds meanwhile. */
  refresh(): void;
  /** Changes what is shown after a write. An answer that is on its way is asked for anew. */
  update(change: (data: Data) => Data): void;
};

type Call = { isPulled: boolean; askedAt: number };

type State<Data> = {
  question: string;
  /** The call whose answer is awaited. */
  call: Call | null;
  answer?: { data: Data; askedAt: number };
  /** The last call brought nothing. */
  hasMissed?: boolean;
};

type Options = {
  enabled?: boolean;
  /** Loads again once one of these has changed. What is shown stays until the answer comes. */
  follows?: readonly Change[];
  /** Stays as it is on a new day. */
  outlastsDay?: boolean;
};

const NOTHING: readonly never[] = [];

const newCall = (isPulled: boolean): Call => ({ isPulled, askedAt: changesSoFar() });

const asking = (question: string) => ({ question, call: newCall(false) });

/**
 * Calls an operation at mount and whenever a value of `about` changes; the latest question wins.
 * A call that throws, or that ends without a reply, has failed.
 */
export function useLoad<Data>(
  ask: () => Promise<{ data: Data } | undefined>,
  about: unknown[] = [],
  { enabled = true, follows = NOTHING, outlastsDay }: Options = {},
): Load<Data> {
  const question = JSON.stringify([enabled, about]);
  const [held, setState] = useState<State<Data>>(asking(question));
  const state: State<Data> = held.question === question ? held : asking(question);
  if (state !== held) setState(state);

  const { answer } = state;
  const call = enabled ? state.call : null;
  const askNow = useEffectEvent(async () => ask());

  useEffect(() => {
    if (!call) return;
    // A late answer must not even reach `setState`: React would run that update once more, over the
    // state that the next question has just set while drawing.
    let isWanted = true;
    const settle = (reply?: { data: Data }) =>
      isWanted &&
      setState((now) =>
        now.call === call
          ? {
              ...now,
              call: null,
              answer: reply ? { data: reply.data, askedAt: call.askedAt } : now.answer,
              hasMissed: !reply,
            }
          : now,
      );
    askNow().then(settle, () => settle());
    return () => {
      isWanted = false;
    };
  }, [call]);

  const reload = (isPulled = false) => setState((now) => ({ ...now, call: newCall(isPulled) }));

  // After a failed call the earlier answer still shows, so what has changed since that one is loaded again.
  useFollow(follows, () => reload(call?.isPulled), {
    askedAt: (call ?? answer)?.askedAt ?? 0,
    hasFailed: !call && state.hasMissed,
    outlastsDay,
  });

  return {
    data: answer?.data,
    isLoading: !answer && call !== null,
    hasFailed: enabled && !answer && call === null,
    isRefreshing: call?.isPulled ?? false,
    reload: () => reload(),
    refresh: () => reload(true),
    update: (change) =>
      setState((now) =>
        now.answer && now.question === question
          ? {
              ...now,
              call: now.call && newCall(now.call.isPulled),
              answer: { ...now.answer, data: change(now.answer.data) },
            }
          : now,
      ),
  };
}
