import { Button } from '@/components/ui/buttons/Button';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { useT } from '@/i18n';

import { useIsPaying } from './paying';

type Props = { onRepeat: () => unknown; compact?: boolean };

/** Stands in a paying page's place while the service has not answered its last completion. */
export function UnconfirmedOrder({ onRepeat, compact }: Props) {
  const t = useT();
  const isPaying = useIsPaying();
  return (
    <EmptyView icon="clock" title={t('components/UnconfirmedOrder/message')} compact={compact}>
      <Button
        btnText={t('components/UnconfirmedOrder/confirm')}
        borderRadius={10}
        isSubmitting={isPaying}
        onPress={() => void onRepeat()}
      />
    </EmptyView>
  );
}
