import { markDelivery } from '@/api/deliveries';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { useMark } from '@/components/deliveries/useMark';

/** Marks the order as delivered. The card and the timeline share it, so that only one asks. */
export function useMarking(orderId: string) {
  const send = useMark();
  const { run, isBusy } = useOneAtATime();
  const delivery = { kind: 'delivery', action: 'confirmDelivery', id: orderId } as const;

  const mark = (onMarked: () => void, onFailed?: () => void) =>
    run(() =>
      send({ ...delivery, send: markDelivery }, ({ kind }) => {
        if (kind === 'accepted') onMarked();
        else if (kind === 'refused') onFailed?.();
      }),
    );

  return { mark, isBusy };
}

export type Marking = ReturnType<typeof useMarking>;
