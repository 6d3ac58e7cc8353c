import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectMustReload, setWallRender } from '@/store/slices/wall';

/** Clears the screen's reload flag whenever it comes into view, and tells of each return. */
export function useWallVisit(
  flag: 'homeScreen' | 'commentScreen' | 'profileScreen',
  onReturn?: (mustReload: boolean) => void,
) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const mustReload = useAppSelector((state) => selectMustReload(state, flag));
  const hasBeenSeen = useRef(false);

  const arrive = useEffectEvent(() => {
    if (mustReload) dispatch(setWallRender({ [flag]: false }));
    if (hasBeenSeen.current) onReturn?.(mustReload);
    hasBeenSeen.current = true;
  });

  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);
}
