import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SUPPORT_FLOW } from '@/analytics/eventGroups';
import { isFormerSession } from '@/api/failure';
import { recordOf } from '@/api/outcome';
import { createNewSupportTicket } from '@/api/support';
import { t } from '@/i18n';
import { getUserDetailsByTokenRequest } from '@/store/slices/auth';
import { selectTicketPayload, showCreateTicketModal } from '@/store/slices/support';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';

import { sendOnce } from './sending';

const TOPICS = new Map<unknown, string>([
  ['APP_RELATED_HELP', 'app related'],
  ['COMMISSION_RELATED_HELP', 'commission related'],
  ['ORDER_RELATED_HELP', 'order related'],
  ['PERSONAL_DETAILS_RELATED', 'personal details related'],
]);

const showFailure = () =>
  store.dispatch(
    showCreateTicketModal({
      show: true,
      message: t('screens/SupportTree/utils/pleaseTryAfterSometime'),
      buttonText2: t('screens/SupportTree/utils/goToSupport'),
      buttonText2Color: colors.lightBlack,
    }),
  );

async function raiseTicket() {
  const response = selectTicketPayload(store.getState());
  const { id, duplicate } = recordOf(await createNewSupportTicket({ response }));
  if (!id) return showFailure();

  if (response.some(({ value }) => value === 'ACCOUNT_SUSPENDED')) {
    store.dispatch(
      getUserDetailsByTokenRequest({ doNotShowSuspensionModal: true, showVacationModal: true }),
    );
  }
  trackEvent(SUPPORT_FLOW.SUPPORT_TICKET_CREATED, {
    type: TOPICS.get(response[0]?.value) ?? 'other help',
  });
  store.dispatch(
    showCreateTicketModal({
      show: true,
      id,
      message: duplicate
        ? t('screens/SupportTree/utils/duplicateRegisterTicket')
        : t('screens/SupportTree/utils/yourNewProblemHasBeenRegistered'),
      endingMessage: t('screens/SupportTree/utils/hai'),
      buttonText1: t('screens/SupportTree/utils/viewRegisteredIssue'),
      buttonText2: t('screens/SupportTree/utils/okay'),
    }),
  );
}

/** Raises a ticket from the answers of the walk, and puts the result into the dialog. */
export const createSupportTicket = () =>
  sendOnce(() =>
    raiseTicket().catch((error) => {
      // Whoever signs in next must not find the dialog of a leader who has left.
      if (!isFormerSession(error)) showFailure();
    }),
  );
