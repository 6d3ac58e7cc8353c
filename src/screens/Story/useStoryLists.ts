import { recordOf } from '@/api/outcome';
import { getCMSEntityById } from '@/api/pages';
import type { StoryCircle } from '@/api/records/story';
import { useLoad } from '@/behaviour/useLoad';

import { storiesOf, type StoryItem } from './storyItem';

export type StoryList = { stories: StoryItem[]; hasFailed?: boolean };

/** Asks for all lists at once. One that fails has no stories, and the others still show. */
export function useStoryLists(circles: StoryCircle[], opened: number) {
  async function askList(index: number): Promise<StoryList> {
    // Not the list's place, but what the reports have always carried as `list_position`.
    const reportedPosition = index === opened ? index : opened + index;
    const request = { id: circles[index]?.id ?? '', complete: true };
    const list = await getCMSEntityById(request)
      .then(recordOf)
      .catch(() => undefined);
    return list ? { stories: storiesOf(list, reportedPosition) } : { stories: [], hasFailed: true };
  }

  const load = useLoad(
    async () => ({ data: await Promise.all(circles.map((_, index) => askList(index))) }),
    [circles, opened],
    { outlastsDay: true },
  );

  return {
    lists: load.data,
    async askAgain(index: number) {
      const list = await askList(index);
      load.update((lists) => lists.map((held, place) => (place === index ? list : held)));
    },
  };
}
