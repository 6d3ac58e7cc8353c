/*
 * Shows a month's statistics as a card with a heading, a range of dates and one bullet for each
 * point. withMarkedWords cuts a point into words that are bold or not, and Words draws them inside
 * the bullet's text.
 */
import { StyleSheet, View } from 'react-native';

import type { LglMonthStats } from '@/api/records/ladder';
import { listOf } from '@/api/reply';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';

import { formatLadderDate, withMarkedWords } from '../wording';
import { ladderStyles } from './ladderStyles';
import { Words } from './Words';

export function PreviousMonthStats({ widget }: { widget?: LglMonthStats | null }) {
  const t = useT();
  // An object whose fields are all null or undefined counts as no statistics, and so does one
  // without fields, since every() is true for an empty list. One filled field is enough to draw
  // the card.
  if (!widget || Object.values(widget).every((field) => field == null)) return null;

  return (
    <View style={[ladderStyles.card, styles.card]}>
      <Typography role="heading" variant="title_18">
        {t('components/LGL/PreviousMonthStats/previousMonthStats')}
      </Typography>
      <Typography variant="body_text_3" style={ladderStyles.note}>
        {`${formatLadderDate(widget.start_date)} - ${formatLadderDate(widget.end_date)} `}
      </Typography>
      {listOf(widget.points).map((point, index) => (
        <View key={index} style={ladderStyles.bullet}>
          <Typography variant="body_text_2">•</Typography>
          <Typography variant="body_text_3" style={ladderStyles.rowText}>
            <Words words={withMarkedWords(point)} />
          </Typography>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 6 } });
