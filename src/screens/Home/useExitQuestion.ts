import { useT } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { lifecycle } from '@/platform/lifecycle';
import { useBackKey } from '@/routes/useBackKey';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

/** Asks before the back key leaves the app, except while the registration fee is pending. */
export function useExitQuestion() {
  const t = useT();
  const asks = useAppSelector((state) => selectUser(state).leader_state !== 'PAYMENT_PENDING');

  useBackKey(() => {
    showAlert(
      t('screens/Home/index/exit'),
      t('screens/Home/index/cnfmExit'),
      [
        { text: t('screens/Home/index/yes'), onPress: () => lifecycle.exit() },
        { text: t('screens/Home/index/no'), style: 'cancel' },
      ],
      { cancelable: false },
    );
    return true;
  }, asks);
}
