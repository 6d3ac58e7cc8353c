import { useEffect, useState } from 'react';

import type { CmsEntity } from '@/api/records/entity';
import type { StoryCircle } from '@/api/records/story';
import type { Id } from '@/api/reply';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { hydrateViewedStories, selectViewedStories } from '@/store/slices/misc';

type Lists = CmsEntity['list_items'];

function circlesOf(lists: Lists): StoryCircle[] {
  return (Array.isArray(lists) ? lists : []).flatMap((list) => {
    if (!list?.data) return [];
    const { image_link, pl_title, cx_title } = list.data;
    return [{ id: list.cms_item_id ?? '', image: image_link, pl_title, cx_title }];
  });
}

const isAmong = (ids: Id[], circle: StoryCircle) => ids.map(String).includes(String(circle.id));

const watchedLast = (circles: StoryCircle[], watched: Id[]) => [
  ...circles.filter((circle) => !isAmong(watched, circle)),
  ...circles.filter((circle) => isAmong(watched, circle)),
];

/** The circles in their drawn order: the lists that were watched to their end stand last. */
export function useStoryRow(lists: Lists) {
  const dispatch = useDispatch();
  const watched = useAppSelector(selectViewedStories);
  const [row, setRow] = useState(() => ({
    lists,
    watched,
    circles: watchedLast(circlesOf(lists), watched),
  }));

  useEffect(() => void dispatch(hydrateViewedStories()), [dispatch]);

  if (row.lists !== lists || row.watched !== watched) {
    // Splitting the drawn order puts a list that was just watched at the head of the watched ones.
    const circles = row.lists === lists ? row.circles : circlesOf(lists);
    setRow({ lists, watched, circles: watchedLast(circles, watched) });
  }

  return { circles: row.circles, isWatched: (circle: StoryCircle) => isAmong(watched, circle) };
}
