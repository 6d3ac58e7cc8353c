/*
 * Decides when a post counts as seen and passes each such post to the store once, polls excepted.
 */
import { useState } from 'react';

import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectConfig } from '@/store/slices/configReducer';
import { addImpressionPosts, trackImpression } from '@/store/slices/wall';

import type { PostsInView } from '../usePlayingVideo';

/** When a post counts as seen, and the step that reports each one once. */
export function useImpressions() {
  const dispatch = useDispatch();
  const viewTime = useAppSelector((state) => selectConfig(state).minimumPostViewTime);
  // Changed in place, so marking a post causes no render; the set lasts as long as the screen.
  const [seen] = useState(() => new Set<string>());
  // Fixed at the first render. A view time that is missing or 0 becomes 1000 ms.
  const [viewabilityConfig] = useState({
    viewAreaCoveragePercentThreshold: 80,
    minimumViewTime: viewTime || 1000,
  });

  function reportSeen({ viewableItems }: PostsInView) {
    const fresh = viewableItems.flatMap(({ item }) =>
      item && item.type !== 'poll' && !seen.has(item.uuid) ? [{ uuid: item.uuid }] : [],
    );
    for (const { uuid } of fresh) {
      seen.add(uuid);
      dispatch(trackImpression(uuid));
    }
    if (fresh.length > 0) dispatch(addImpressionPosts(fresh));
  }

  return { viewabilityConfig, reportSeen };
}
