import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type CartPage, holdsLargeItem, isCartEmpty, sectionOf } from '@/api/records/cartPage';
import type { Contact } from '@/api/records/contact';
import { UnconfirmedOrder } from '@/components/payment/UnconfirmedOrder';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectCartItems, setCommission } from '@/store/slices/cart';
import { selectAppSettings, setHeaderTitle } from '@/store/slices/configReducer';
import { selectSelectedContact } from '@/store/slices/customer';
import { colors } from '@/theme/colors';

import { AddressConfirmationModal } from './AddressConfirmationModal';
import { CartSections } from './CartSections';
import { CheckoutStrip } from './CheckoutStrip';
import { EmptyCart } from './EmptyCart';
import { OosProductsModal } from './OosProductsModal';
import { useCartForStore } from './useCartForStore';
import { useCartPage } from './useCartPage';
import { useCheckout } from './useCheckout';

function useTitleAndCommission(page: CartPage | undefined) {
  const dispatch = useDispatch();
  // A link may open the app here: its first sync then ends later, and brings settings without a title.
  const lacksTitle = useAppSelector((state) => selectAppSettings(state).headerTitle == null);

  useEffect(() => {
    if (!page) return;
    dispatch(setHeaderTitle(page.header?.title ?? ''));
    dispatch(setCommission(page.expectedCommission ?? 0));
  }, [page, lacksTitle, dispatch]);

  useEffect(() => () => void dispatch(setHeaderTitle('')), [dispatch]);
}

type Props = { customer: Contact; paymentMethod: string; setPaymentMethod: (key: string) => void };

function CustomerCart({ customer, paymentMethod, setPaymentMethod }: Props) {
  const customerId = customer.user_id;
  const { page, hasFailed, isCurrent, retry } = useCartPage(customerId);
  const hasLines = useAppSelector((state) => selectCartItems(state).length > 0);
  const [isWhatsappOpted, setWhatsappOpted] = useState(true);
  const defaultMethod = sectionOf(page?.cartPage, 'paymentOptionsV2')?.default_method;
  const method = paymentMethod || defaultMethod || '';
  const checkout = useCheckout(page, { customerId, paymentMethod: method, isWhatsappOpted });
  useTitleAndCommission(page);
  useCartForStore(isCurrent ? page : undefined, customerId);
  // A default, once shown, stays like a choice.
  useEffect(() => setPaymentMethod(method), [method, setPaymentMethod]);

  if (checkout.unconfirmed)
    return <UnconfirmedOrder order={checkout.unconfirmed} onRepeat={checkout.repeat} />;
  if (!page) return hasFailed ? <FailedLoad onRetry={retry} /> : <LoadingView />;
  if (isCartEmpty(page)) return <EmptyCart />;

  const strip = sectionOf(page.cartPage, 'redBottomStrip');
  return (
    <View style={styles.page}>
      <CartSections
        sections={page.cartPage}
        isCurrent={isCurrent}
        customer={customer}
        paymentMethod={method}
        setPaymentMethod={setPaymentMethod}
      />
      {hasLines && strip && (
        <CheckoutStrip
          strip={strip}
          showOosWarning={page.showOosWarning}
          isWhatsappOpted={isWhatsappOpted}
          setWhatsappOpted={setWhatsappOpted}
          isBusy={checkout.isOrderSubmitting}
          disabled={!isCurrent}
          onOrder={checkout.order}
        />
      )}
      {!!page.showOosWarning && (
        <OosProductsModal
          visible={checkout.openSheet === 'outOfStock'}
          data={page.oosPage}
          loadingCartConfirm={checkout.isOrderSubmitting}
          disabled={!isCurrent}
          handlePlaceOrder={checkout.orderWhatIsLeft}
          handleClose={checkout.closeSheet}
        />
      )}
      {holdsLargeItem(page) && (
        <AddressConfirmationModal
          visible={checkout.openSheet === 'address'}
          details={page.cartPage}
          onConfirmOrderClick={checkout.confirmAddress}
          onAddressChangeClick={checkout.changeAddress}
          onClose={checkout.closeAddress}
        />
      )}
    </View>
  );
}

export function ConfirmOrder() {
  const customer = useAppSelector(selectSelectedContact);
  const isFocused = useIsFocused();
  const [paymentMethod, setPaymentMethod] = useState('');

  // While the success screen slides in, the ordered cart must not call itself empty.
  if (!customer) return isFocused ? <EmptyCart /> : null;
  return (
    <CustomerCart
      key={customer.user_id}
      customer={customer}
      paymentMethod={paymentMethod}
      setPaymentMethod={setPaymentMethod}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.primaryBg } });
