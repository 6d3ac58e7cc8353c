/*
 * Draws a titled card with a row of steps, each with a dot, a label and a detail. The steps share
 * the width equally, and each draws its own half of the line to either neighbour, so the halves
 * meet into one line. The title and steps are read once, into state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DeliveryTimelineStep } from '@/api/records/entity';
import { AppText } from '@/components/ui/text/AppText';
import { Typography } from '@/components/ui/text/Typography';
import { colors, designColors } from '@/theme/colors';

import type { WidgetProps } from './types';

type StepProps = DeliveryTimelineStep & { isFirst: boolean; isLast: boolean };

/**
 * The outer halves of the first and last step stay unpainted but keep their width, so each dot is
 * centred over its label. Between two steps the line changes colour halfway, as each half has its
 * own step's colour.
 */
function Step({ color, text, sub_text, isFirst, isLast }: StepProps) {
  // A step without a colour, or with white, is still ahead: it is painted grey and its dot gets a
  // white centre. Only the step's colour is put in lower case, so `colors.white` has to be in
  // lower case to match.
  const isAhead = !color || color.toLowerCase() === colors.white;
  const paint = { backgroundColor: isAhead ? designColors.gray3 : color };

  return (
    <View style={styles.step}>
      <View style={styles.line}>
        <View style={[styles.connector, !isFirst && paint]} />
        <View style={[styles.dot, paint]}>
          {isAhead && <View testID="step-ahead" style={styles.hollow} />}
        </View>
        <View style={[styles.connector, !isLast && paint]} />
      </View>
      <Typography variant="caption_2" numberOfLines={1} style={styles.label}>
        {text}
      </Typography>
      <AppText bold center style={styles.detail}>
        {sub_text === 'null' ? '' : sub_text}
      </AppText>
    </View>
  );
}

/** A row of coloured steps, as they stood when the card was first drawn. */
export function DeliveryTimeline({ extra_data }: WidgetProps) {
  // The empty object keeps the destructuring from failing when there is no `extra_data`; the check
  // below then draws nothing.
  const [{ title, data: steps }] = useState(extra_data ?? {});
  if (!Array.isArray(steps) || steps.length === 0) return null;

  // The index will do as a key, because the kept list is never reordered here.
  return (
    <View style={styles.card}>
      <Typography variant="body_text_2" style={styles.title}>
        {title}
      </Typography>
      <View style={styles.steps}>
        {steps.map((step, index) => (
          <Step key={index} {...step} isFirst={index === 0} isLast={index === steps.length - 1} />
        ))}
      </View>
    </View>
  );
}

/**
 * The line has to stretch, or the halves would have no width to share. The hollow of 8 in a dot of
 * 14 leaves a ring 3 wide.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 15,
    marginVertical: 5,
    padding: 15,
    paddingBottom: 20,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: `0 1px 3px ${colors.lighterBlack}, 0 0 1px ${colors.lighterBlack}`,
  },
  title: { marginBottom: 10, lineHeight: 22, color: colors.mediumBlack },
  steps: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  connector: { flex: 1, height: 2 },
  dot: { width: 14, height: 14, borderRadius: 7, alignItems: 'center', justifyContent: 'center' },
  hollow: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.white },
  label: { marginTop: 6, color: colors.lightBlack },
  detail: { marginTop: 2, fontSize: 10, lineHeight: 16, color: colors.mediumBlack },
});
