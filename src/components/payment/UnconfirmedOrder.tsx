import { waitingTextOf } from '@/behaviour/payment/alerts';
import { useIsPaying } from '@/behaviour/payment/paying';
import { Button } from '@/components/ui/buttons/Button';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { useT } from '@/i18n';
import type { StoredOrder } from '@/store/storedOrders';

type Props = { order: StoredOrder; onRepeat: () => unknown; compact?: boolean };

/** Stands in a paying page's place while the service has not confirmed its last order. */
export function UnconfirmedOrder({ order, onRepeat, compact }: Props) {
  const t = useT();
  const isPaying = useIsPaying();
  return (
    <EmptyView icon="clock" title={t(waitingTextOf(order))} compact={compact}>
      <Button
        btnText={t('components/UnconfirmedOrder/confirm')}
        borderRadius={10}
        isSubmitting={isPaying}
        onPress={() => void onRepeat()}
      />
    </EmptyView>
  );
}
