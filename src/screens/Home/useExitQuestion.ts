import { askToExit } from '@/routes/exitQuestion';
import { useBackKey } from '@/routes/useBackKey';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

/** Asks before the back key leaves the app, except while the registration fee is pending. */
export function useExitQuestion() {
  const asks = useAppSelector((state) => selectUser(state).leader_state !== 'PAYMENT_PENDING');

  useBackKey(() => {
    askToExit('screens/Home/index');
    return true;
  }, asks);
}
