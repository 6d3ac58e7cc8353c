/*
 * Draws the statement the leader must agree to, with its shipment ids and a warning below. It
 * keeps no state: the tick comes in through isTicked, and a press on the row only calls onToggle,
 * so the parent decides what the tick unlocks.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { CxRtoPage } from '@/api/records/returns';
import { listOf } from '@/api/reply';
import { CheckRow } from '@/components/ui/forms/CheckRow';
import { WarningTriangleIcon } from '@/components/ui/icons/WarningTriangleIcon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

/**
 * A fixed picture that carries no shipment data, hence hidden from screen readers. Each relative
 * move in the second path counts from the start of the bar before it, because closing a bar
 * returns there: the bars begin at x 9, 14, 18 and so on, and the last ends at 47, which leaves 9
 * units free on both sides of the 56.
 */
function BarCode() {
  return (
    <Svg aria-hidden width={56} height={56} viewBox="0 0 56 56" style={styles.barCode}>
      <Path
        d="M2 16V8h8m36 0h8v8m0 24v8h-8m-36 0H2v-8"
        fill="none"
        stroke={colors.primary}
        strokeWidth={2}
      />
      <Path
        d="M9 15h3v26H9zm5 0h1v26h-1zm4 0h4v26h-4zm6 0h1v26h-1zm3 0h2v26h-2zm5 0h1v26h-1zm3 0h4v26h-4zm6 0h1v26h-1zm3 0h3v26h-3z"
        fill={colors.mediumBlack}
      />
    </Svg>
  );
}

type Props = { page: CxRtoPage; isTicked: boolean; onToggle: () => void };

/**
 * The items and the ids are separate lists, so equal indexes used as keys don't clash. A list that
 * is empty simply adds no lines to the card.
 */
export function Declaration({ page, isTicked, onToggle }: Props) {
  return (
    <>
      <View style={styles.block}>
        <Typography variant="title_18">{page.declaration_heading}</Typography>
        <CheckRow checked={isTicked} color={colors.primary} style={styles.row} onToggle={onToggle}>
          <View style={styles.card}>
            <View style={styles.lines}>
              {listOf(page.delclaration_items).map((text, index) => (
                <Typography key={index} variant="body_text_3">
                  • {text}
                </Typography>
              ))}
              {listOf(page.shipment_ids).map((id, index) => (
                <Typography key={index} variant="body_text_4" style={styles.pill}>
                  {id}
                </Typography>
              ))}
            </View>
            <BarCode />
          </View>
        </CheckRow>
      </View>
      <View style={styles.warning}>
        <WarningTriangleIcon fill={colors.orange} />
        <Typography variant="body_text_3" style={styles.warningText}>
          {page.declaration_warning_text}
        </Typography>
      </View>
    </>
  );
}

/**
 * The lines take the width that the bar code leaves, so long text wraps beside it. Their
 * flex-start alignment keeps each pill as wide as its id instead of stretching it across the card.
 */
const styles = StyleSheet.create({
  block: { gap: 12, padding: 16, backgroundColor: colors.white },
  row: { alignItems: 'flex-start' },
  card: {
    flex: 1,
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.color_D9D9D9,
  },
  lines: { flex: 1, alignItems: 'flex-start', gap: 8 },
  pill: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: colors.veryLightOrange,
  },
  barCode: { flexShrink: 0 },
  warning: { flexDirection: 'row', gap: 10, padding: 16 },
  warningText: { flex: 1 },
});
