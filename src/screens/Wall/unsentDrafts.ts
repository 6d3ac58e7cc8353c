import { leaderMemory } from '@/store/leaderMemory';

/** What didn't arrive, and whose form has gone: it waits at its place for the form that opens next. */
export function unsentDrafts<Draft>() {
  const waiting = leaderMemory<Draft[]>();
  const at = (place: string) => waiting.get(place) ?? [];

  return {
    keep: (place: string, draft: Draft) => void waiting.set(place, [...at(place), draft]),
    take(place: string): Draft | undefined {
      const [first, ...others] = at(place);
      waiting.set(place, others);
      return first;
    },
  };
}
