import { useRef } from 'react';

import { useOnView } from '@/behaviour/useOnView';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectMustReload, setWallRender } from '@/store/slices/wall';

/** Clears the screen's reload flag whenever it comes into view, and tells of each return. */
export function useWallVisit(
  flag: 'homeScreen' | 'commentScreen' | 'profileScreen',
  onReturn?: (mustReload: boolean) => void,
) {
  const dispatch = useDispatch();
  const mustReload = useAppSelector((state) => selectMustReload(state, flag));
  const hasBeenSeen = useRef(false);

  useOnView(() => {
    if (mustReload) dispatch(setWallRender({ [flag]: false }));
    if (hasBeenSeen.current) onReturn?.(mustReload);
    hasBeenSeen.current = true;
  });
}
