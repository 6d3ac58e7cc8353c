import { useState } from 'react';

import { recordOf } from '@/api/outcome';
import { getCMSEntityById } from '@/api/pages';
import type { Id } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { readPictureAddress } from '@/components/ui/pictures/pictures';
import { useAppSelector } from '@/store/hooks';
import { selectPageEntityId } from '@/store/slices/configReducer';

export const useEntityId = (name: string) =>
  useAppSelector((state) => selectPageEntityId(state, name));

async function pictureOf(id: Id | undefined) {
  return readPictureAddress(recordOf(await getCMSEntityById({ id, root: true })).image_link);
}

/** The entities' pictures: all of them, or none as soon as one fails. */
export const picturesOf = (ids: (Id | undefined)[]) =>
  Promise.all(ids.map(pictureOf)).catch((): string[] => []);

/** A load that is repeated, without its spinner, when one of the settings changes. */
export function useLoadBySettings<Data>(ask: () => Promise<Data>, settings: unknown[]) {
  const load = useLoad(async () => ({ data: await ask() }));
  const present = JSON.stringify(settings);
  const [asked, setAsked] = useState(present);
  if (asked !== present) {
    setAsked(present);
    load.reload();
  }
  return load;
}
