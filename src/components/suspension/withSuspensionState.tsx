import type { ComponentType } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TICKET_RAISED_CLICK } from '@/analytics/eventConstants';
import { NavigationService } from '@/routes/NavigationService';
import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  selectFetchMeCompleted,
  selectIsSuspended,
  selectShowSuspensionModal,
  showSuspensionModal,
} from '@/store/slices/auth';

export type SuspensionState = {
  is_suspended: boolean;
  /** True asks for the modal, false for the card. */
  showSuspensionModal: boolean;
  fetchMeCompleted: boolean;
  onClickRaiseSupportTicket: () => void;
};

export function withSuspensionState(View: ComponentType<SuspensionState>) {
  return function WithSuspensionState() {
    const dispatch = useDispatch();
    const isSuspended = useAppSelector(selectIsSuspended);
    const asksForModal = useAppSelector(selectShowSuspensionModal);
    const fetchMeCompleted = useAppSelector(selectFetchMeCompleted);

    function raiseTicket() {
      dispatch(showSuspensionModal(false));
      trackEvent(TICKET_RAISED_CLICK);
      NavigationService.navigate('RaiseTicket', { isLeaderSuspended: true });
    }

    return (
      <View
        is_suspended={isSuspended}
        showSuspensionModal={asksForModal}
        fetchMeCompleted={fetchMeCompleted}
        onClickRaiseSupportTicket={raiseTicket}
      />
    );
  };
}
