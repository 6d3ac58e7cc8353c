/*
 * Draws the steps of a referral as icons with labels, joined by lines. `stepLayout` divides the
 * row, and both the lines and the columns are placed by its numbers, so they have to change
 * together. The lines lie in one drawing behind the icons, dashed ones first, so a confirmed green
 * line covers the dashes. Flags on each step decide which line and icons appear.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import type { Amount } from '@/api/records/money';
import type { ReferralStep } from '@/api/referrals';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { width } from '@/theme/metrics';

import { StepEmptyIcon, StepPendingIcon } from './progressDrawings';
import { stepLayout } from './stepLayout';

type Props = { steps: ReferralStep[]; amount: Amount };

const ICON = 24;
/** Room for the outer labels, which are wider than their columns. */
const SIDE = 26;
/**
 * The margin comes off both sides: a width of 360 leaves 360 - 2 * 26 = 308.
 */
const ROW_WIDTH = width - 2 * SIDE;

/**
 * Only the first `$` of a name is replaced: "Earn $" with an amount of 50 becomes "Earn ₹ 50". The
 * replacement is a function because a `$` in a replacement string can have a special meaning.
 */
export function ReferralSteps({ steps, amount }: Props) {
  const { column, pitch, label } = stepLayout(steps.length, ROW_WIDTH);
  // A line belongs to the step it starts from, so the last step has none, and a single step is
  // drawn without lines.
  const leading = steps.slice(0, -1);
  // Runs from the centre of one icon to the centre of the next, at half the icon's height. With a
  // column of 60 and a pitch of 100, index 1 goes from 30 + 100 = 130 to 230.
  const toNext = (index: number) => {
    const x1 = column / 2 + index * pitch;
    return { x1, x2: x1 + pitch, y1: ICON / 2, y2: ICON / 2, strokeWidth: 2 };
  };

  if (steps.length === 0) return null;
  return (
    <View style={styles.row}>
      <Svg aria-hidden width={ROW_WIDTH} height={ICON} style={styles.connectors}>
        {leading.map(
          ({ dashedLine }, index) =>
            !!dashedLine && (
              <Line
                key={index}
                {...toNext(index)}
                stroke={colors.lighterBlack}
                strokeDasharray="5 4"
              />
            ),
        )}
        {leading.map(
          ({ lineConfirmed }, index) =>
            !!lineConfirmed && <Line key={index} {...toNext(index)} stroke={colors.plain_green} />,
        )}
      </Svg>
      {steps.map((step, index) => (
        <View key={index} style={[styles.step, { width: column }]}>
          <View style={styles.icons}>
            {!!step.toBeCompletedIndicator && <StepPendingIcon />}
            {!!step.unTickStep && <StepEmptyIcon />}
            {!!step.stepConfirmed && <GreenTickIcon width={ICON} height={ICON} />}
          </View>
          <Typography variant="caption_2" style={[styles.label, { width: label, maxWidth: label }]}>
            {String(step.name ?? '').replace('$', () => `₹ ${amount}`)}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * The connectors are positioned absolutely, so they take no place among the columns that
 * `space-between` spreads over the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: ROW_WIDTH,
    alignSelf: 'center',
    marginTop: 16,
  },
  connectors: { position: 'absolute', top: 0, left: 0 },
  step: { alignItems: 'center' },
  icons: { minHeight: ICON },
  label: {
    minHeight: 30,
    marginTop: 4,
    fontSize: 11,
    textAlign: 'center',
    color: colors.mediumBlack,
  },
});
