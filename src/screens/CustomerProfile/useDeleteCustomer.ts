import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CUSTOMER_PAGE } from '@/analytics/eventGroups';
import { deletePlUser } from '@/api/customers';
import type { Id } from '@/api/reply';
import { sendOnce } from '@/behaviour/sendOnce';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { chosenCustomerId } from '@/components/cart/chosenCustomer';
import { isSamePerson, readStoredList, storeList } from '@/components/customers/customerList';
import { useT } from '@/i18n';
import { showLongToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { setSelectedContact } from '@/store/slices/customer';

import { askProfile } from './askProfile';

/** The screen that chooses a customer shows its stored list first. */
async function dropFromStoredList(user_id: Id) {
  const list = await readStoredList();
  if (!list) return;
  await storeList({
    ...list,
    customers: list.customers.filter((one) => !isSamePerson(one, { user_id })),
  });
}

export function useDeleteCustomer(userId: Id, onDeleted: () => void) {
  const t = useT();
  const dispatch = useDispatch();
  const { goBack } = useAppNavigation();
  const { run, isBusy } = useOneAtATime();
  const ask = useLatestQuestion();

  async function send(reason: string) {
    const isStillShown = ask();
    trackEvent(CUSTOMER_PAGE.CX_DETAIL_DELETE, { cx_id: userId });
    const isDeleted = await sendOnce(
      `deleted customer ${userId}`,
      () => deletePlUser(userId, reason),
      async () => (await askProfile(userId, { isQuiet: true }))?.data === null,
    );
    if (!isDeleted) return;

    // Or the next order would be filled for somebody who is gone.
    if (chosenCustomerId() === String(userId)) dispatch(setSelectedContact(false));
    if (isStillShown()) {
      onDeleted();
      goBack();
    }
    showLongToast(t('components/DeleteCXModal/successMsg'), 'bottom');
    await dropFromStoredList(userId);
  }

  return { deleteCustomer: (reason: string) => run(() => send(reason)), isBusy };
}
