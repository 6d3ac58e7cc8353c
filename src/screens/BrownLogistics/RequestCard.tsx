import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BrownLogisticsRequest } from '@/api/records/brownLogistics';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { getWeekdayDayMonthYear } from '@/i18n/dates';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { BrownOrderBadge } from './BrownOrderTitle';
import { LIGHT_GREEN } from './programme';

type Props = PropsWithChildren<{
  request: BrownLogisticsRequest;
  /** The first card of a section stands under the section's title. */
  sectionTitle?: string;
  isNew?: boolean;
}>;

/** Whose order it is, where it goes and when it comes. Children stand in a row beneath. */
export function RequestCard({ request, sectionTitle, isNew, children }: Props) {
  const t = useT();
  return (
    <View style={[styles.band, isNew && styles.newBand]}>
      {!!sectionTitle && (
        <View style={[styles.row, styles.section]}>
          {isNew && <View style={styles.newDot} />}
          <Typography role="heading" variant="subtitle_16" style={styles.sectionTitle}>
            {sectionTitle}
          </Typography>
        </View>
      )}
      <View testID={`request-${request.order_id}`} style={styles.card}>
        <View style={styles.row}>
          <Typography variant="body_text_2" numberOfLines={1} style={styles.name}>
            {request.username}
          </Typography>
          <View style={styles.dot} />
          <BrownOrderBadge />
        </View>
        <Typography variant="body_text_3" numberOfLines={3} style={styles.grey}>
          {request.user_address}
        </Typography>
        <Typography variant="caption_2">
          {t('screens/BrownLogistics/orderArrivalDate')} :{' '}
          {getWeekdayDayMonthYear(request.order_edd)}
        </Typography>
        <View style={[styles.row, styles.foot]}>{children}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingBottom: 16 },
  newBand: { backgroundColor: LIGHT_GREEN },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  section: { height: 50 },
  sectionTitle: { fontFamily: fontFamily.bold },
  newDot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.plain_green },
  card: {
    gap: 6,
    padding: 14,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.18)',
  },
  name: { flexShrink: 1 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.extraLightBlack },
  grey: { color: colors.lightBlack },
  foot: { gap: 16, marginTop: 6 },
});
