/*
 * Lays out a row with two labelled figures, a count and an amount, parted by a thin rule. The
 * caller supplies the labels and may put an element of its own in place of the count. Further
 * children join the same row after the amount.
 */
import type { PropsWithChildren, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RrdEntry } from '@/api/records/delivery';
import { formatMoney } from '@/api/records/money';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = PropsWithChildren<{
  entry: RrdEntry;
  /**
   * The wording is left to the caller, and rs is the text set directly before the amount.
   */
  labels: { count: string; amount: string; rs: string };
  /** In place of the number of returned items. */
  count?: ReactElement;
}>;

/** An entry's count and amount, and then its children. */
export function Figures({ entry, labels, count, children }: Props) {
  // Only a null or undefined count element gives way to the entry's number, and a missing number
  // shows as 0. The amount is nested inside the text of its currency so that both run on as one
  // line while each keeps its own variant.
  return (
    <View style={styles.row}>
      <View>
        <Typography variant="caption_2" style={styles.label}>
          {labels.count}
        </Typography>
        {count ?? <Typography variant="body_text_2">{entry.count ?? 0}</Typography>}
      </View>
      <View style={styles.rule} />
      <View>
        <Typography variant="caption_2" style={styles.label}>
          {labels.amount}
        </Typography>
        <Typography variant="body_text_3">
          {labels.rs}
          <Typography variant="body_text_2">{formatMoney(entry.amount)}</Typography>
        </Typography>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { marginBottom: 2, color: colors.lightBlack },
  rule: { width: 1, height: 32, backgroundColor: colors.blank_grey },
});
