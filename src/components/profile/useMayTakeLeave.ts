import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

/** Leave is for directors whose shop is running. */
export function useMayTakeLeave() {
  const isDirector = useAppSelector((root) => selectUser(root).position === 'DIRECTOR');
  return useLeaderGate().canUseFeature() && isDirector;
}
