import { leaderMemory } from '@/store/leaderMemory';
import { createSignal } from '@/store/signal';

/** What didn't arrive, and whose form has gone: it waits at its place for the form that opens next. */
export function unsentDrafts<Draft>() {
  const waiting = leaderMemory<Draft[]>();
  const at = (place: string) => waiting.get(place) ?? [];
  const { subscribe, tell } = createSignal();

  return {
    /** Calls the listener now, and whenever a draft has been kept: a form that is open and empty takes it. */
    subscribe(listener: () => void) {
      listener();
      return subscribe(listener);
    },
    keep(place: string, draft: Draft) {
      waiting.set(place, [...at(place), draft]);
      tell();
    },
    take(place: string): Draft | undefined {
      const [first, ...others] = at(place);
      waiting.set(place, others);
      return first;
    },
    /** It has arrived after all. */
    drop: (place: string, isIt: (draft: Draft) => boolean) =>
      void waiting.set(
        place,
        at(place).filter((one) => !isIt(one)),
      ),
  };
}
