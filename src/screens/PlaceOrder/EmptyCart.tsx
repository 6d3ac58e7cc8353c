import { Button } from '@/components/ui/buttons/Button';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { height, width } from '@/theme/windowMetrics';

export function EmptyCart() {
  const t = useT();
  const { goBack } = useAppNavigation();
  return (
    <EmptyView icon="cart" title={t('screens/PlaceOrder/PlaceOrderView/emptyCart')}>
      <Button
        btnText={t('screens/PlaceOrder/PlaceOrderView/searchProduct')}
        buttonWidth={width / 2.5}
        height={height / 14}
        borderRadius={10}
        onPress={goBack}
      />
    </EmptyView>
  );
}
