/*
 * Waits until the store asks for a payment or share modal, then loads them and renders all three
 * together. Once loaded they stay mounted, and later requests need no second wait.
 */
import { useEffect, useState } from 'react';

import { t } from '@/i18n';
import { showShortToast } from '@/platform/toast';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { hidePayModal, selectPayModal } from '@/store/slices/payModal';
import { returnToInitState, selectShare } from '@/store/slices/share';

const loadModals = () => import('./modalParts');

/** The modals that the store opens. Their script is loaded when one is first asked for. */
export function AskedModals() {
  const dispatch = useDispatch();
  const { show, success } = useAppSelector(selectPayModal);
  const { showShareModal } = useAppSelector(selectShare);
  const isAsked = show || success || showShareModal;
  const [modals, setModals] = useState<Awaited<ReturnType<typeof loadModals>>>();

  useEffect(() => {
    if (!isAsked) return;
    // A failed load shows a toast and dispatches the closing actions of both slices. With isAsked
    // back at false, the next request runs the effect again and so retries the import.
    loadModals().then(setModals, () => {
      showShortToast(t('common/tryLater'));
      dispatch(hidePayModal());
      dispatch(returnToInitState());
    });
  }, [isAsked, dispatch]);

  if (!modals) return null;
  return (
    <>
      <modals.ShareDialog />
      <modals.PayNowModal />
      <modals.PayNowSuccessModal />
    </>
  );
}
