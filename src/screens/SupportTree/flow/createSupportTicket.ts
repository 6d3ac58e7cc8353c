/*
 * Sends the answers of a walk as a support ticket and reports the outcome. The answers are kept
 * before the request goes out and dropped only after the ticket, and any reply it needs, went
 * through, so a failure leaves them for another try. Errors travel up to the catch in
 * createSupportTicket, which shows one common failure message. endWalkBy surrounds it all, so one
 * sending runs at a time.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SUPPORT_FLOW } from '@/analytics/eventGroups';
import { isFormerSession } from '@/api/failure';
import { recordOf } from '@/api/outcome';
import { createNewSupportTicket } from '@/api/support';
import { sendOnce } from '@/behaviour/sendOnce';
import { t } from '@/i18n';
import { NavigationService } from '@/routes/NavigationService';
import { openRootHelpList } from '@/routes/openRootHelpList';
import { getUserDetailsByTokenRequest } from '@/store/slices/auth';
import { selectTicketPayload, showCreateTicketModal } from '@/store/slices/support';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';

import { showNotice } from '../showNotice';
import { addToTicket } from './secondComplaint';
import { endWalkBy } from './sending';
import { HELP_SCREENS } from './stacks';
import { dropAnswers, keepAnswers } from './unsentAnswers';

const TOPICS = new Map<unknown, string>([
  ['APP_RELATED_HELP', 'app related'],
  ['COMMISSION_RELATED_HELP', 'commission related'],
  ['ORDER_RELATED_HELP', 'order related'],
  ['PERSONAL_DETAILS_RELATED', 'personal details related'],
]);

/** The dialog is the help screens' own. Elsewhere its text is told at once. */
function showFailure() {
  const message = t('screens/SupportTree/utils/pleaseTryAfterSometime');
  const wayBack = t('screens/SupportTree/utils/goToSupport');
  if (HELP_SCREENS.some(NavigationService.isOnView)) {
    store.dispatch(
      showCreateTicketModal({
        show: true,
        message,
        buttonText2: wayBack,
        buttonText2Color: colors.lightBlack,
      }),
    );
  } else {
    const desk = t('screens/SupportTree/components/CreateTicketDialog/customerSupport').trim();
    showNotice(`${desk}: ${message}`, {
      actionText: wayBack,
      onAction: openRootHelpList,
      autoHide: false,
      hideAfterMs: 10_000,
    });
  }
}

async function raiseTicket() {
  // Taken once: the same answers are kept, sent, compared and dropped, even if the store changes
  // meanwhile.
  const response = selectTicketPayload(store.getState());
  // From now on: the app may be closed while the answer is awaited.
  const keeping = keepAnswers(response);
  const raise = () => createNewSupportTicket({ response });
  const sent = await sendOnce(
    `ticket ${JSON.stringify(response)}`,
    raise,
    // Raised again, an open problem only names its ticket.
    async () => recordOf(await raise()),
    {
      tellFailure(error) {
        // Thrown on, so that the failure is told by showFailure.
        throw error;
      },
    },
  );
  if (!sent) return;
  // `found` is what the second raising returned after a lost answer, and `body` is the plain
  // answer. Without an id in either, it counts as a failure.
  const { id, duplicate } = sent.found ?? sent.body ?? {};
  if (!id) return showFailure();
  // Either sign of an earlier try makes addToTicket look for her words in the ticket before it
  // writes them.
  const hasFailed = (await keeping) || !!sent.found;
  // A duplicate has an open ticket already, so the complaint must reach it as a reply first. If
  // that throws or gives false, the answers are not dropped.
  if (duplicate && !(await addToTicket(id, response, hasFailed))) return;
  await dropAnswers(response);

  if (response.some(({ value }) => value === 'ACCOUNT_SUSPENDED')) {
    store.dispatch(
      getUserDetailsByTokenRequest({ doNotShowSuspensionModal: true, showVacationModal: true }),
    );
  }
  // The first answer of the walk decides the topic. An unlisted one, or an empty walk, counts as
  // 'other help'.
  trackEvent(SUPPORT_FLOW.SUPPORT_TICKET_CREATED, {
    type: TOPICS.get(response[0]?.value) ?? 'other help',
  });
  // If the ticket was found after a lost answer, `duplicate` only points to the ticket that this
  // very try raised, so she is told that her problem is newly registered.
  store.dispatch(
    showCreateTicketModal({
      show: true,
      id,
      message:
        duplicate && !sent.found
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
  endWalkBy(() =>
    raiseTicket().catch((error) => {
      // Whoever signs in next must not find the dialog of a leader who has left.
      if (!isFormerSession(error)) showFailure();
    }),
  );
