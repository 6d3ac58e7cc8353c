import { markDelivery } from '@/api/deliveries';
import { outcomeOf } from '@/api/outcome';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { ifLost } from '@/behaviour/ifLost';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { tellChanged } from '@/store/changes';
import { useDispatch } from '@/store/hooks';
import { fetchRRDInfo } from '@/store/slices/rrd';

/** Marks the order as delivered. The card and the timeline share it, so that only one asks. */
export function useMarking(orderId: string, lookAgain: () => void) {
  const dispatch = useDispatch();
  const { navigate, isFocused } = useAppNavigation();
  const { run, isBusy } = useOneAtATime();

  function tellMarked() {
    tellChanged('orders', 'deliveries', 'wallet');
    dispatch(fetchRRDInfo());
  }

  function afterLoss() {
    tellMarked();
    lookAgain();
  }

  const mark = (onMarked: () => void, onFailed?: () => void) =>
    run(async () => {
      const call = ifLost(markDelivery(orderId), afterLoss);
      const outcome = outcomeOf(await call.catch(() => undefined));
      if (outcome.kind === 'needsCode') {
        const { otpLength, otpText } = outcome;
        const request = { action: 'confirmDelivery', id: orderId, otpLength, otpText };
        if (isFocused()) navigate('OTPVerification', request);
      } else if (await ifAccepted(call)) {
        tellMarked();
        onMarked();
      } else onFailed?.();
    });

  return { mark, isBusy };
}

export type Marking = ReturnType<typeof useMarking>;
