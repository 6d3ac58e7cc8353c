/*
 * Gives a wrapped component a function that leads to the map screen, settling the permission
 * question first where that is needed. On the 'NotServicable' route the function asks, records the
 * answer in two store flags and navigates; elsewhere it goes straight on as if granted. When the
 * answer is 'never_ask_again' it also raises the settings prompt, which the watch running beside
 * the component takes down again.
 */
import { type ComponentType, useEffect } from 'react';

import { appState } from '@/platform/appState';
import { permissions } from '@/platform/permissions';
import { NavigationService } from '@/routes/NavigationService';
import type { SentParams } from '@/routes/params';
import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  hideSettingsModal,
  setAskLocationInside,
  setShowLocationSearch,
  showSettingsModal,
} from '@/store/slices/misc';
import { selectCurrentRouteName } from '@/store/slices/navigation';

import { askForLocationPermission } from './locating';

export type GetLocationProps = { getLocationAndNavigate: () => Promise<void> };

/** Closes the settings prompt when the leader comes back with the permission given. */
function useSettingsPromptWatch() {
  const dispatch = useDispatch();
  // What subscribe returns becomes the effect's cleanup, so the watch ends with the component.
  useEffect(
    () =>
      appState.subscribe(async (state) => {
        if (state !== 'active') return;
        // A check that fails counts as not granted, so the prompt stays up.
        const isGranted = await permissions.check('location').catch(() => false);
        if (isGranted) dispatch(hideSettingsModal());
      }),
    [dispatch],
  );
}

/** Gives a component the way to the map screen, which receives `options` as its parameters. */
export function withGetLocationAndNavigate<Props extends object = object>(
  Component: ComponentType<Props & GetLocationProps>,
  options: SentParams<'LocationViaAddress'> = {},
) {
  return function WithGetLocationAndNavigate(props: Omit<Props, keyof GetLocationProps>) {
    const dispatch = useDispatch();
    const isTurnedAway = useAppSelector(selectCurrentRouteName) === 'NotServicable';
    useSettingsPromptWatch();

    async function getLocationAndNavigate() {
      // From anywhere else the map screen asks for the permission itself.
      const answer = isTurnedAway ? await askForLocationPermission() : 'granted';
      if (!answer) return;
      // The two flags are set as opposites: 'granted' gives search false and asking inside true,
      // 'never_ask_again' the reverse.
      dispatch(setShowLocationSearch(answer !== 'granted'));
      dispatch(setAskLocationInside(answer === 'granted'));

      const { closeDrawer, navigate, push } = NavigationService;
      closeDrawer();
      (isTurnedAway ? navigate : push)('LocationViaAddress', { ...options });
      if (answer === 'never_ask_again') dispatch(showSettingsModal());
    }

    return <Component {...(props as Props)} getLocationAndNavigate={getLocationAndNavigate} />;
  };
}
