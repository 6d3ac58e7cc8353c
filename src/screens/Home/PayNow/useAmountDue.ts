/*
 * Keeps one text for both the amount the service names and what the user types over it. Each
 * showing sends a request, and its answer replaces the text; a failure closes the sheet.
 */
import { DrawerStatusContext } from '@react-navigation/drawer';
import { use, useEffect, useState } from 'react';

import { requestPayNowOnlinePayment } from '@/api/checkout';
import { failureBody } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import { t } from '@/i18n';
import { showShortToast } from '@/platform/toast';
import { useDispatch } from '@/store/hooks';
import { hidePayModal } from '@/store/slices/payModal';

/** Asks at each showing. Until the answer, `amount` is the former one, or nothing at first. */
export function useAmountDue(isShown: boolean) {
  const dispatch = useDispatch();
  // An open drawer counts as not shown, so the request waits until it closes. Outside a drawer the
  // context is undefined, which counts as closed.
  const isAsked = use(DrawerStatusContext) !== 'open' && isShown;
  const [amount, setAmount] = useState<string>();
  const [hasCome, setHasCome] = useState(false);
  // Reset while rendering, so the next showing never starts with the former amount ready to pay.
  if (hasCome && !isAsked) setHasCome(false);

  useEffect(() => {
    if (!isAsked) return;
    let isWanted = true;
    requestPayNowOnlinePayment()
      .then(bodyOf)
      .then(
        (due) => {
          if (!isWanted) return;
          // 1240 becomes "1240"; a missing amount becomes an empty text, which ends the spinner.
          setAmount(String(due?.amount ?? ''));
          setHasCome(true);
        },
        (error) => {
          if (!isWanted) return;
          if (!failureBody(error)) showShortToast(t('screens/Home/PayNowModal/tryLater'));
          dispatch(hidePayModal());
        },
      );
    return () => {
      // A late answer must not overwrite or close a later showing.
      isWanted = false;
    };
  }, [isAsked, dispatch]);

  return { amount, setAmount, hasCome };
}
