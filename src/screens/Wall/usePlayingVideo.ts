import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import type { WallPost } from '@/api/records/wall';

export type PlayingVideo = {
  /** The post whose video plays. */
  videoUid: string | undefined;
  setVideoUuid(uuid: string | undefined): void;
};

/** What a list reports. A row may have gone since it came into view. */
export type PostsInView = { viewableItems: { item: WallPost | undefined }[] };

/**
 * For a list's `viewabilityConfig`: a video plays on for as long as anything of its post shows. The
 * list reports without delay, since a late report would end a video that was started meanwhile.
 */
export const ANY_PART_SHOWS = { itemVisiblePercentThreshold: 1, minimumViewTime: 0 };

/** A screen plays one video at most, and none once the leader has left it. */
export function usePlayingVideo() {
  const isFocused = useIsFocused();
  const [videoUid, setVideoUuid] = useState<string>();
  if (!isFocused && videoUid) setVideoUuid(undefined);

  const stopUnlessInView = ({ viewableItems }: PostsInView) =>
    setVideoUuid((uuid) =>
      viewableItems.some(({ item }) => item?.uuid === uuid) ? uuid : undefined,
    );

  return { videoUid, setVideoUuid, stopUnlessInView };
}
