import { useEffect, useEffectEvent } from 'react';

import type { WallPost } from '@/api/records/wall';

export type ChangePost = (uuid: string, changed: (post: WallPost) => WallPost) => void;

const lists = new Set<ChangePost>();

/** Changes a post wherever it shows. On a slow line, the lists' own reloads take long. */
export const changeListed: ChangePost = (uuid, changed) =>
  lists.forEach((change) => change(uuid, changed));

export function useListedPosts(change: ChangePost) {
  const changeNow = useEffectEvent(change);
  useEffect(() => {
    const list: ChangePost = (uuid, changed) => changeNow(uuid, changed);
    lists.add(list);
    return () => void lists.delete(list);
  }, []);
}
