import { useRef } from 'react';

import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { lifecycle } from '@/platform/lifecycle';

import { useBackKey } from './useBackKey';

/** Each of these screens words the question its own way. */
type Texts =
  | 'screens/Home/index'
  | 'screens/LocationServiceablity/NotServiceable'
  | 'screens/SelfDeactivation/index';

export function askToExit(texts: Texts, onStay?: () => void) {
  showAlert(
    t(`${texts}/exit`),
    t(`${texts}/cnfmExit`),
    [
      { text: t(`${texts}/yes`), onPress: () => lifecycle.exit() },
      { text: t(`${texts}/no`), style: 'cancel', onPress: onStay },
    ],
    { cancelable: false },
  );
}

/** The back key never leaves the screen: its second press offers to close the app. */
export function useExitOnSecondBack(texts: Texts) {
  const wasPressed = useRef(false);

  useBackKey(() => {
    if (wasPressed.current) askToExit(texts, () => (wasPressed.current = false));
    wasPressed.current = true;
    return true;
  });
}
