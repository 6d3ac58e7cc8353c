import { StyleSheet, View } from 'react-native';

import { getAcceptedRequests } from '@/api/brownLogistics';
import { recordOf } from '@/api/outcome';
import type { BrownLogisticsRequest } from '@/api/records/brownLogistics';
import { listOf, recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { MoneyTag } from '@/components/deliveries/MoneyTag';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { PagedFeed } from '@/components/ui/lists/PagedFeed';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { LIGHT_GREEN } from './programme';
import { RequestCard } from './RequestCard';

function DeliveredCard({ count }: { count: number }) {
  const t = useT();
  const { navigate } = useAppNavigation();
  return (
    <Touchable style={[styles.row, styles.delivered]} onPress={() => navigate('DeliveryReturn')}>
      <Icon name="truck" size={32} strokeWidth={1.5} color={colors.plain_green} />
      <View style={styles.filling}>
        <Typography variant="body_text_2" style={styles.green}>
          {t('screens/BrownLogistics/deliveredOrder', { count })}
        </Typography>
        <Typography variant="body_text_3" style={styles.grey}>
          {t('screens/BrownLogistics/startMarkingOrder')}
        </Typography>
      </View>
      <ChevronRightIcon strokeColor={colors.plain_green} />
    </Touchable>
  );
}

function Figures({ request }: { request: BrownLogisticsRequest }) {
  const t = useT();
  return (
    <>
      <View style={styles.packets}>
        <Typography variant="body_text_3" style={styles.grey}>
          {t('screens/BrownLogistics/packets')}
        </Typography>
        <Typography variant="subtitle_16" style={styles.bold}>
          {request.packet_count ?? 0}
        </Typography>
      </View>
      <View style={styles.divider} />
      <View>
        <View style={styles.row}>
          <Typography variant="body_text_3" style={styles.grey}>
            {t('screens/BrownLogistics/amount')}
          </Typography>
          <MoneyTag isDone text={t('screens/BrownLogistics/online')} />
        </View>
        <Typography variant="subtitle_16" style={styles.bold}>
          {t('screens/BrownLogistics/rs')}
          {request.payable_amount ?? 0}
        </Typography>
      </View>
    </>
  );
}

export function AcceptedRequestsTab() {
  const t = useT();
  const load = useLoad(async () => ({ data: recordOf(await getAcceptedRequests()) }), [], {
    follows: ['deliveries'],
  });
  const rows = recordsIn(load.data?.to_be_delivered_orders);
  const title = `${t('screens/BrownLogistics/upcomingDeliveries')} : ${rows.length}`;

  return (
    <PagedFeed
      paging={{ ...load, rows }}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={
        load.data && <DeliveredCard count={listOf(load.data.delivered_orders).length} />
      }
      renderItem={({ item, index }) => (
        <RequestCard request={item} sectionTitle={index === 0 ? title : undefined}>
          <Figures request={item} />
        </RequestCard>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  filling: { flex: 1 },
  delivered: {
    gap: 12,
    margin: 16,
    marginBottom: 0,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: 'rgba(0, 171, 89, 0.6)',
    backgroundColor: LIGHT_GREEN,
  },
  packets: { minWidth: 72 },
  divider: { width: 1, height: 24, backgroundColor: colors.lighterBlack },
  green: { color: colors.plain_green },
  grey: { color: colors.lightBlack },
  bold: { fontFamily: fontFamily.bold },
});
