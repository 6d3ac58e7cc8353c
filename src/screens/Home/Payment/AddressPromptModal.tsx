import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

import { LEADER_STATES } from './leaderStates';
import { useFeeParts } from './useFeeParts';

/** Asks a leader who has paid the fee for the address that is still missing. */
export function AddressPromptModal() {
  const { leader_state, address1 } = useAppSelector(selectUser);
  const { data: parts } = useFeeParts(leader_state === LEADER_STATES.PAYMENT_DONE && !address1);
  return parts ? <parts.AddressPrompt /> : null;
}
