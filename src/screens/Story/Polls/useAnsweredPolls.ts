/*
 * Keeps the ids of answered polls in storage, with a copy in state that answers lookups at once;
 * adding a poll updates both.
 */
import type { Id } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { getData, setData } from '@/platform/storage';

export type AnsweredPolls = { has: (pollId: Id) => boolean; add: (pollId: Id) => Promise<void> };

async function storedPolls() {
  const stored = await getData<Id[]>('cmsSubmittedPolls');
  return Array.isArray(stored) ? stored : [];
}

/** The polls that the leader has answered on this phone. Nothing until they have been read. */
export function useAnsweredPolls(): AnsweredPolls | undefined {
  const { data: ids, update } = useLoad(async () => ({ data: await storedPolls() }), [], {
    outlastsDay: true,
  });
  if (!ids) return undefined;
  return {
    // Compared as text, so a stored 7 matches '7'.
    has: (pollId) => ids.map(String).includes(String(pollId)),
    async add(pollId) {
      update((held) => [...held, pollId]);
      // Storage is read afresh, so ids written since the copy was loaded are kept.
      await setData('cmsSubmittedPolls', [...(await storedPolls()), pollId]);
    },
  };
}
