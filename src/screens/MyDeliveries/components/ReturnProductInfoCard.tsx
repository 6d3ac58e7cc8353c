/*
 * Draws a tinted banner with a picture and two texts, or nothing, judging by rows that the calling
 * list has already loaded.
 */
import { StyleSheet, View } from 'react-native';

import type { DayWork } from '@/api/records/deliveryDay';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { ReturnedOrder } from './deliveryDrawings';
import { look } from './look';

/** Reminds the leader to fetch the returns before the driver comes, if there are any. */
export function ReturnProductInfoCard({ data }: { data: readonly DayWork[] }) {
  const t = useT();
  // One row with `returnDetails` is enough, and an empty object counts, since only presence is
  // tested. Empty data, as before the first answer, draws nothing. The `useT` hook must stay above
  // this return so that it runs on every render.
  if (!data.some(({ returnDetails }) => returnDetails)) return null;
  return (
    <View style={[look.row, styles.card]}>
      <ReturnedOrder />
      <View style={look.filling}>
        <Typography variant="body_text_2" style={look.strong}>
          {t('screens/MyDeliveries/components/ReturnProductInfoCard/title')}
        </Typography>
        <Typography variant="caption_2" style={look.label}>
          {t('screens/MyDeliveries/components/ReturnProductInfoCard/desc')}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: 16,
    marginVertical: 8,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.noticeRedTint,
  },
});
