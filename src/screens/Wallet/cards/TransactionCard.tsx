import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type Amount, rupeesAsSent } from '@/api/records/money';
import type { Id } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { cardStyles } from './cardStyles';
import type { Figure } from './figures';
import { ArrowDownIcon, DeliveryVanIcon } from './icons';
import { getStatusColor, type Status, StatusText } from './status';

type Credit = Status & { date?: string | null };

type OrderCommissionData = Credit & {
  username?: string | null;
  orderNumber?: Id | null;
  isDeliveredByPZO?: boolean | null;
};

type OtherCommissionsData = Credit & { title?: string | null; commission?: Amount | null };

export type CardLook = {
  shouldShowPassbookType?: boolean;
  typeHi?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The data that is given chooses the form: a commission on an order, or any other credit. */
type Props = CardLook & {
  orderCommissionData?: OrderCommissionData;
  otherCommissionsData?: OtherCommissionsData;
  /** The sale, and then the commission. */
  secondaryStatsData?: Figure[];
  handlePress?: () => void;
};

function shortName(name: OrderCommissionData['username']) {
  const words = String(name ?? '').split(' ');
  return words.length > 2 ? `${words.slice(0, 2).join(' ')}...` : name;
}

const Day = ({ date }: Pick<Credit, 'date'>) => (
  <Typography variant="caption_2" style={cardStyles.grey}>
    {date}
  </Typography>
);

function Header({ typeHi, orderCommissionData, otherCommissionsData, secondaryStatsData }: Props) {
  const [sale] = secondaryStatsData ?? [];
  return (
    <View style={cardStyles.row}>
      <View style={styles.kind}>
        <Typography variant="caption_2" style={cardStyles.grey}>
          {typeHi}
        </Typography>
        {sale && (
          <Typography variant="caption_2" style={cardStyles.grey}>
            {`•(${sale.title} :${sale.value || 0})`}
          </Typography>
        )}
        {sale && !!orderCommissionData?.isDeliveredByPZO && <DeliveryVanIcon />}
      </View>
      <ArrowDownIcon color={getStatusColor(orderCommissionData?.statusKey)} />
      <Day date={(orderCommissionData ?? otherCommissionsData)?.date} />
    </View>
  );
}

function OrderCommission({ order, ...card }: Props & { order: OrderCommissionData }) {
  const isLost = order.statusKey === 'errored' || order.statusKey === 'cancelled';
  return (
    <>
      <Touchable onPress={() => card.handlePress?.()} style={styles.order}>
        <Typography variant="body_text_4" style={cardStyles.dark}>
          {order.orderNumber}
        </Typography>
        <ChevronRightIcon strokeColor={colors.primary} />
        <Typography variant="title_18" style={[styles.commission, isLost && styles.lost]}>
          {card.secondaryStatsData?.[1]?.value}
        </Typography>
      </Touchable>
      {!card.shouldShowPassbookType && <Day date={order.date} />}
      <View style={cardStyles.row}>
        <Typography variant="body_text_3" numberOfLines={1} style={cardStyles.words}>
          {shortName(order.username)}
        </Typography>
        <StatusText {...order} />
      </View>
    </>
  );
}

function OtherCredit({ credit, hasDate }: { credit: OtherCommissionsData; hasDate: boolean }) {
  return (
    <View style={cardStyles.row}>
      <Typography variant="body_text_4" style={cardStyles.words}>
        {credit.title}
      </Typography>
      <View style={cardStyles.end}>
        {hasDate && <Day date={credit.date} />}
        <Typography variant="title_18" style={cardStyles.dark}>
          {rupeesAsSent(credit.commission)}
        </Typography>
        <StatusText {...credit} />
      </View>
    </View>
  );
}

/** Money that came into the wallet. */
export function TransactionCard(props: Props) {
  const {
    orderCommissionData: order,
    otherCommissionsData: credit,
    shouldShowPassbookType,
  } = props;
  return (
    <View style={[cardStyles.card, cardStyles.body, props.containerStyle]}>
      {shouldShowPassbookType && <Header {...props} />}
      {order && <OrderCommission {...props} order={order} />}
      {credit && <OtherCredit credit={credit} hasDate={!shouldShowPassbookType} />}
    </View>
  );
}

const styles = StyleSheet.create({
  kind: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  order: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginVertical: -6 },
  commission: { flex: 1, textAlign: 'right', color: colors.mediumBlack },
  lost: { textDecorationLine: 'line-through', color: colors.lightBlack },
});
