import { StyleSheet, View } from 'react-native';

import type { ContestCustomer } from '@/api/records/contest';
import { OrderItemsModal } from '@/components/orderItems/OrderItemsModal';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useDates } from '@/i18n/useDates';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { contestStyles } from '../contestStyles';

export type CardProps = {
  customer: ContestCustomer;
  /** Opens the items sheet. */
  onPressOrder: (customer: ContestCustomer) => void;
};

/** Leads to the customer's profile. */
export function CustomerName({
  customer,
  onPress,
}: {
  customer: ContestCustomer;
  onPress: () => void;
}) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { cx_id, user_name } = customer;

  function press() {
    if (cx_id) navigate('CustomerProfile', { user: { user_id: cx_id }, fetchProfile: true });
    onPress();
  }

  return (
    <Touchable
      aria-label={user_name || t('screens/Contest/myCustomers')}
      onPress={press}
      style={styles.name}
    >
      <Typography variant="subtitle_16" numberOfLines={1} style={contestStyles.dark}>
        {user_name}
      </Typography>
    </Touchable>
  );
}

export function DateLine({ label, date }: { label: string; date?: string | null }) {
  const { getDayMonthYear } = useDates();
  if (!date) return null;
  return (
    <Typography variant="caption_2" style={styles.date}>
      {`${label} ${getDayMonthYear(date)}`}
    </Typography>
  );
}

export function LabelledFact({ label, value }: { label: string; value: string }) {
  return (
    <View>
      <Typography variant="caption_2" style={contestStyles.dim}>
        {label}
      </Typography>
      <Typography variant="body_text_2" style={styles.value}>
        {value}
      </Typography>
    </View>
  );
}

export function ItemCount({ count }: { count?: number }) {
  const t = useT();
  return (
    <View style={styles.items}>
      <Typography variant="body_text_4" style={styles.link}>
        {`${count ?? ''} ${t('screens/Contest/items')}`}
      </Typography>
      <ChevronRightIcon strokeColor={colors.color_3782A3} />
    </View>
  );
}

/** The items of a customer's order in the contest, or else of the open cart. */
export function ItemsSheet({
  customer,
  onClose,
}: {
  customer?: ContestCustomer;
  onClose: () => void;
}) {
  return (
    <OrderItemsModal
      visible={!!customer}
      setVisible={onClose}
      data={customer?.order_details?.items ?? customer?.cart}
      user_name={customer?.user_name}
    />
  );
}

export const cardStyles = StyleSheet.create({
  card: { marginTop: 4, marginBottom: 8, paddingTop: 4, paddingHorizontal: 16 },
  itemsRow: {
    minHeight: 44,
    marginBottom: 12,
    paddingVertical: 6,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 8,
    backgroundColor: colors.darkBackground,
  },
});

const styles = StyleSheet.create({
  name: { flexShrink: 1, alignSelf: 'flex-start', maxWidth: '100%', paddingVertical: 10 },
  date: { marginTop: -6, marginBottom: 12, color: colors.lightBlack },
  value: { lineHeight: 24, minHeight: 24, color: colors.mediumBlack },
  items: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  link: { color: colors.color_3782A3 },
});
