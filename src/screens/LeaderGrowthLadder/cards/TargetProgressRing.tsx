/*
 * Lays out a level's targets as cards, each with a progress ring and two texts over its middle.
 * TargetRings reads the list, gets each percentage from percentageOf and passes the disabled flag
 * on. TargetProgressRing draws the card and leaves the arc to ProgressArc.
 */
import { StyleSheet, View } from 'react-native';

import { type LglTarget, percentageOf } from '@/api/records/ladder';
import { recordsIn } from '@/api/reply';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { metrics } from '@/theme/metrics';

import { ladderStyles, LOCKED_GREY } from './ladderStyles';
import { ProgressArc } from './ProgressArc';

/**
 * On a screen 360 wide a card is 150. Inside a section with 15 of padding on each side, two cards
 * leave 30 between them. The width is read once, as the module loads.
 */
const WIDTH = (metrics.screenWidth - 60) / 2;
/**
 * Takes off the card's own padding, 15 on each side: a card of 150 gives a radius of 60 and a ring
 * 120 wide.
 */
const RADIUS = (WIDTH - 30) / 2;

type Props = {
  percentage: number;
  title?: string | null;
  subTitle?: string | null;
  disabled?: boolean;
};

function TargetProgressRing({ percentage, title, subTitle, disabled = false }: Props) {
  // A target that lacks either text is left out, and takes no place in the row.
  if (!title || !subTitle) return null;
  // Stands last in both style lists, so the locked grey wins over the colours before it.
  const text = [styles.text, disabled && styles.locked];

  return (
    <View testID="target-ring" style={[ladderStyles.card, styles.card]}>
      <ProgressArc percentage={percentage} radius={RADIUS} disabled={disabled} />
      <View style={styles.texts}>
        <Typography variant="title_20" style={[styles.title, text]}>
          {title}
        </Typography>
        <Typography variant="caption_2" style={[ladderStyles.note, text]}>
          {subTitle}
        </Typography>
      </View>
    </View>
  );
}

/** A level's targets, two to a row. */
export function TargetRings(props: { targets?: LglTarget[] | null; disabled?: boolean }) {
  // The index in the key keeps two targets apart when they share an id or have none.
  return (
    <View style={styles.rings}>
      {recordsIn(props.targets).map((target, index) => (
        <TargetProgressRing
          key={`${index}/${target.id}`}
          percentage={percentageOf(target)}
          title={target.title_text_template}
          subTitle={target.sub_title_text_template}
          disabled={props.disabled}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rings: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  card: { width: WIDTH, alignItems: 'center' },
  texts: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  text: { maxWidth: WIDTH * 0.6, textAlign: 'center' },
  title: { color: colors.black },
  locked: { color: LOCKED_GREY },
});
