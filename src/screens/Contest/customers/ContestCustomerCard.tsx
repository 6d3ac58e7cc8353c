import { StyleSheet, View } from 'react-native';

import { CONTEST_EVENTS } from '@/analytics/eventGroups';
import type { ContestCustomer } from '@/api/records/contest';
import { rupeesAsSent, wholeRupees } from '@/api/records/money';
import { listOf } from '@/api/reply';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { fillTemplate } from '@/components/sharing/fillTemplate';
import { InvokeType, shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { NewCustomerRibbon } from '@/components/ui/icons/NewCustomerRibbon';
import { WhatsappIcon } from '@/components/ui/icons/WhatsappIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { dial } from '@/platform/dialler';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { contestStyles } from '../contestStyles';
import {
  type CardProps,
  cardStyles,
  CustomerName,
  DateLine,
  ItemCount,
  LabelledFact,
} from './cardParts';
import { trackTaskEvent } from './taskEvents';

/** A new customer who never ordered has no card. */
export const hasCard = ({ is_new_user, last_ordered_at }: ContestCustomer) =>
  !is_new_user || !!last_ordered_at;

function Reach({ customer: { user_name, user_phone, wa_template } }: Pick<CardProps, 'customer'>) {
  const t = useT();
  const app_link = useAppSelector((state) => selectUser(state).app_share_app_link) ?? '';
  const customer_name = user_name ?? '';

  function call() {
    dial(user_phone && `+91${user_phone}`);
    trackTaskEvent(CONTEST_EVENTS.CTA_CLICKED, { CTA_type: 'call' });
  }

  const write = useFirstPress(() => {
    const message = fillTemplate(wa_template, { customer_name, app_link }).replace(/\$\$ ?/g, ' ');
    void shareOnWhatsapp({ message, phoneNumber: user_phone, invoke: InvokeType.whatsapp });
    trackTaskEvent(CONTEST_EVENTS.CTA_CLICKED, { CTA_type: 'whatsapp' });
  });

  return (
    <View style={styles.reach}>
      <IconButton
        name="phone"
        size={22}
        color={colors.color_3782A3}
        label={`${customer_name}: ${t('common/call')}`}
        onPress={call}
      />
      <Touchable aria-label={`${customer_name}: WhatsApp`} onPress={write} style={styles.whatsApp}>
        <WhatsappIcon />
      </Touchable>
    </View>
  );
}

function Offers({ customer: { wallet_cashback, coupon } }: Pick<CardProps, 'customer'>) {
  const t = useT();
  const hasCashback = !!Number(wallet_cashback);
  if (!hasCashback && !coupon?.title) return null;

  return (
    <View style={styles.offers}>
      {hasCashback && (
        <LabelledFact
          label={t('screens/Contest/walletCashback')}
          value={rupeesAsSent(wallet_cashback)}
        />
      )}
      {!!coupon?.title && (
        <View style={styles.coupon}>
          <Typography variant="caption_2" style={contestStyles.dim}>
            {t('screens/Contest/coupon')}
          </Typography>
          <Typography variant="caption_1" numberOfLines={1} style={styles.tag}>
            {`${coupon.coupon ?? ''} | ${coupon.title}`}
          </Typography>
        </View>
      )}
    </View>
  );
}

export function ContestCustomerCard({ customer, onPressOrder }: CardProps) {
  const t = useT();
  const { cx_id: user_id, cartTotal, is_new_user } = customer;
  const cart = listOf(customer.cart);

  function openCart() {
    onPressOrder(customer);
    trackTaskEvent(CONTEST_EVENTS.CART_VIEWED, {
      cart_value: cartTotal,
      cart_items: cart.length,
      wallet_cashback: customer.wallet_cashback ?? '',
      coupon_code: customer.coupon?.coupon,
      user_id,
    });
  }

  return (
    <View style={[contestStyles.card, cardStyles.card, is_new_user && styles.underRibbon]}>
      {!!is_new_user && (
        <NewCustomerRibbon word={t('screens/MyDeliveries/DeliveryOrdersList/new')} />
      )}
      <View style={contestStyles.row}>
        <CustomerName
          customer={customer}
          onPress={() => trackTaskEvent(CONTEST_EVENTS.CX_NAME_CLICKED, { user_id })}
        />
        <Reach customer={customer} />
      </View>
      <DateLine label={t('screens/Contest/lastOrderedOn')} date={customer.last_ordered_at} />
      {cart.length > 0 && !!Number(cartTotal) && (
        <Touchable onPress={openCart} style={[contestStyles.row, cardStyles.itemsRow]}>
          <Icon name="cart" size={20} color={colors.lightBlack} />
          <Typography variant="body_text_4" style={contestStyles.dark}>
            {`${t('screens/Contest/cartValue')}: ${wholeRupees(cartTotal)}`}
          </Typography>
          <ItemCount count={cart.length} />
        </Touchable>
      )}
      <Offers customer={customer} />
    </View>
  );
}

const styles = StyleSheet.create({
  underRibbon: { paddingTop: 18 },
  reach: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto', marginRight: -10 },
  whatsApp: { padding: 10 },
  offers: { flexDirection: 'row', gap: 24, marginBottom: 12 },
  coupon: { flexShrink: 1, gap: 2 },
  tag: {
    paddingHorizontal: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.plain_green,
    borderRadius: 4,
    color: colors.darkGreen,
    backgroundColor: colors.veryLightGreen,
  },
});
