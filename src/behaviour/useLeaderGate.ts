/*
 * Turns the leader's state and suspension in the store into checks that a handler calls at the
 * press. They answer from the values of the drawing they belong to, so what a refusal loads counts
 * only after the next one.
 */
import type { LeaderUser } from '@/api/records/leader';
import { useT } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  getUserDetailsByTokenRequest,
  selectIsSuspended,
  selectUser,
  showSuspensionModal,
} from '@/store/slices/auth';
import { selectAppSettings } from '@/store/slices/configReducer';

/**
 * Only these are refused by `canLeaderUseApp`: a state outside the list passes, even the empty one
 * that stands in when there is none. `canUseFeature` works the other way round and refuses
 * whatever `WORKING` and the extra states don't name.
 */
const NOT_YET_APPROVED = ['PAYMENT_DONE', 'PAYMENT_PENDING', 'PAYMENT_REFUNDED', 'ZERO_PAYMENT'];
const WORKING = ['LEADER_APPROVED', 'VACATIONING', 'VACATIONING_WITHOUT_COMMISSION'];

/**
 * Payment goes before suspension: `PAYMENT_PENDING` with a suspended leader still gives the
 * pending message. Of the states that `canLeaderUseApp` refuses, only `ZERO_PAYMENT` gets as far
 * as the last line.
 */
function reasonFor(state: LeaderUser['leader_state'], isSuspended: boolean) {
  if (state === 'PAYMENT_DONE') return 'PAYMENT_DONE';
  if (state === 'PAYMENT_PENDING' || state === 'PAYMENT_REFUNDED') return 'PAYMENT_PENDING';
  return isSuspended ? 'LEADER_SUSPENDED' : 'CANNOT_USE_APP';
}

/** What the account's state allows. The first two checks tell the leader why they refuse. */
export function useLeaderGate() {
  const t = useT();
  const dispatch = useDispatch();
  const state = useAppSelector((root) => selectUser(root).leader_state ?? '');
  const isSuspended = useAppSelector(selectIsSuspended);
  const messages = useAppSelector((root) => selectAppSettings(root).LEADER_STATE_MESSAGES);

  return {
    canLeaderUseApp() {
      if (!NOT_YET_APPROVED.includes(state)) return true;
      const message = messages?.[reasonFor(state, isSuspended)];
      // The settings may lack the message or hold something other than text. The alert then opens
      // empty, but the refusal stands.
      const text = typeof message === 'string' ? message : '';
      showAlert('', text, [{ text: t('common/ok') }], { cancelable: true });
      // She may have been approved meanwhile: this loads her state for the next press.
      dispatch(getUserDetailsByTokenRequest({ doNotShowSuspensionModal: true }));
      return false;
    },
    canShareShop() {
      if (isSuspended) dispatch(showSuspensionModal(true));
      return !isSuspended;
    },
    canUseFeature: (extraStates: string[] = []) => [...WORKING, ...extraStates].includes(state),
  };
}
