import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

import { useLeaderGate } from '@/behaviour/useLeaderGate';

/** Leave is for directors whose shop is running. */
export function useMayTakeLeave() {
  const isDirector = useAppSelector((root) => selectUser(root).position === 'DIRECTOR');
  return useLeaderGate().canUseFeature() && isDirector;
}
