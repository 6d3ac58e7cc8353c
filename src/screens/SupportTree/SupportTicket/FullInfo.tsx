import { StyleSheet, View } from 'react-native';

import { getOrderDetailById } from '@/api/orders';
import type { SupportTicketDetails } from '@/api/records/support';
import { useLoad } from '@/behaviour/useLoad';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { SupportSectionHeader } from '../components/SupportSectionHeader';
import { TicketHtml } from './TicketHtml';
import { TicketOrderCard } from './TicketOrderCard';

const TEXTS = 'screens/SupportTree/SupportTickets/FullInfo/index';

/** The customer and the order that a ticket is about. */
export function FullInfo({ ticketDetails }: { ticketDetails: SupportTicketDetails }) {
  const t = useT();
  const orderId = ticketDetails.cf_order_id ?? '';
  const { data: order } = useLoad(() => getOrderDetailById({ orderId }), [orderId], {
    enabled: !!orderId,
  });
  const facts = [
    { label: t(`${TEXTS}/ordersId`), value: orderId },
    { label: t(`${TEXTS}/customersName`), value: ticketDetails.cf_cx_name },
    { label: t(`${TEXTS}/customersMobileNo`), value: ticketDetails.cf_cx_phone_no },
  ].filter(({ value }) => value);

  return (
    <>
      <View style={styles.facts}>
        {facts.map(({ label, value }) => (
          <View key={label} style={styles.fact}>
            <Typography variant="body_text_3" style={styles.label}>
              {label}
            </Typography>
            <Typography variant="body_text_4" style={styles.value}>
              {value}
            </Typography>
          </View>
        ))}
        <Typography role="heading" variant="body_text_4" style={styles.heading}>
          {t(`${TEXTS}/yourTicketDescription`)}
        </Typography>
        <View style={styles.description}>
          <TicketHtml isOwn html={ticketDetails.description_new} />
        </View>
      </View>
      {!!order?.order_id && (
        <>
          <SupportSectionHeader title={t(`${TEXTS}/orderRelatedTicket`)} />
          <TicketOrderCard item={order} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 10, padding: 16 },
  fact: { flexDirection: 'row' },
  label: { width: '50%', paddingRight: 8, color: colors.lightBlack },
  value: { flex: 1, color: colors.mediumBlack },
  heading: { marginTop: 6, color: colors.mediumBlack },
  description: { padding: 12, borderRadius: 8, backgroundColor: colors.ownMessage },
});
