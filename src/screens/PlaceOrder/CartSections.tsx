import { type RefObject, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { SHARING_EVENTS } from '@/analytics/eventGroups';
import type { CartPageLine, CartPageSection } from '@/api/records/cartPage';
import type { Contact } from '@/api/records/contact';
import { recordsIn } from '@/api/reply';
import { BannerRoom } from '@/components/cms/Banner/BannerRoom';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { type Capturable, CapturableView } from '@/components/ui/pictures/CapturableView';
import { TestIds } from '@/components/ui/TestIds';
import { useAppSelector } from '@/store/hooks';
import { selectCart } from '@/store/slices/cart';
import { selectPageEntityId } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

import { ApplyCouponRow } from './ApplyCouponRow';
import { Bill } from './Bill';
import { CartItemRow } from './CartItemRow';
import { CashbackRow } from './CashbackRow';
import { PaymentOptions } from './PaymentOptions';
import { ShippingDetails } from './ShippingDetails';
import { SubHeader } from './SubHeader';

type Shared = { customer: Contact; picture: RefObject<Capturable | null> };

function CartEntity(props: Shared & { section: CartPageSection<'cart_cms'> }) {
  const { section, customer } = props;
  const { cartItems, cartDetails, commission } = useAppSelector(selectCart);
  return (
    <View style={styles.white}>
      <CmsEntityLoader
        id={section.cms_id}
        type={section.cms_type}
        placeholder={<BannerRoom shape={3.8} />}
        customEvent={SHARING_EVENTS.CART_SHSARE}
        customEventData={{
          cx_id: customer.user_id,
          cart_items: cartItems,
          cart_total: cartDetails.total,
          cart_comission: commission,
        }}
        captureRef={props.picture}
        userPhone={customer.user_phone}
      />
    </View>
  );
}

/** A row stays with its product when one above it goes. An offer's line may repeat a product. */
const rowKey = ({ sku_id, discounted_product }: CartPageLine, index: number) =>
  sku_id && !discounted_product ? `sku ${sku_id}` : index;

type LinesProps = Shared & { section: CartPageSection<'cartItemsByEdd'>; isCurrent: boolean };

function Lines({ section, customer, picture, isCurrent }: LinesProps) {
  return (
    <CapturableView ref={picture} style={styles.lines}>
      {recordsIn(section.items).map((group, groupIndex) => (
        <View key={groupIndex}>
          <SubHeader title={group.title} />
          {recordsIn(group.items).map((line, index) => (
            <CartItemRow
              key={rowKey(line, index)}
              data={line}
              customerId={customer.user_id}
              isCurrent={isCurrent}
            />
          ))}
        </View>
      ))}
    </CapturableView>
  );
}

function CartPageBlock() {
  const id = useAppSelector((state) => selectPageEntityId(state, 'CART_PAGE'));
  return id ? <CmsEntityLoader id={id} type="PAGE" /> : null;
}

type Props = {
  sections: CartPageSection[] | undefined;
  /** The page shows every change. */
  isCurrent: boolean;
  customer: Contact;
  paymentMethod: string;
  setPaymentMethod: (key: string) => void;
};

export function CartSections(props: Props) {
  const { sections, isCurrent, customer, paymentMethod, setPaymentMethod } = props;
  const picture = useRef<Capturable>(null);

  function draw(section: CartPageSection) {
    switch (section.type) {
      case 'cart_cms':
        return <CartEntity section={section} customer={customer} picture={picture} />;
      case 'cartItemsByEdd':
        return <Lines {...{ section, customer, picture, isCurrent }} />;
      case 'applyCouponCode':
        return <ApplyCouponRow section={section} customerId={customer.user_id} />;
      case 'useWalletBalance':
        return section.show ? (
          <CashbackRow section={section} customerId={customer.user_id} />
        ) : null;
      case 'paymentOptionsV2':
        return (
          <PaymentOptions section={section} chosen={paymentMethod} onChoose={setPaymentMethod} />
        );
      case 'billingDetails':
        return <Bill section={section} />;
      case 'shippingDetails':
        return <ShippingDetails section={section} />;
    }
  }

  return (
    <ScrollView testID={TestIds.Confirm_Order_Screen}>
      {recordsIn(sections).map((section, index) => (
        <View key={index}>{draw(section)}</View>
      ))}
      <CartPageBlock />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  // Its picture is a JPEG, in which nothing is see-through.
  lines: { backgroundColor: colors.primaryBg },
});
