/*
 * Shows the rating a ticket already has, as a label with the matching face beside it. It takes no
 * input; the face is announced as an image under the name of its level.
 */
import { StyleSheet, View } from 'react-native';

import type { SupportTicketRecord } from '@/api/records/support';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { RATING_LEVELS } from './levels';
import { RatingFace } from './RatingFace';

type Props = Pick<SupportTicketRecord, 'rating'> & { label: string };

export function GivenRating({ rating, label }: Props) {
  const t = useT();
  // The rating may come as text: "4" becomes 4 and is found. A missing rating, 0 or 4.5 matches no
  // level, and then the label stands alone.
  const level = RATING_LEVELS.find((one) => one === Number(rating));
  return (
    <View style={styles.row}>
      <Typography variant="body_text_3" style={styles.label}>
        {label}
      </Typography>
      {level && (
        <View accessible role="img" aria-label={t(`components/RateOrderScreen/${level}`)}>
          <RatingFace level={level} look="highlighted" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { color: colors.lightBlack },
});
