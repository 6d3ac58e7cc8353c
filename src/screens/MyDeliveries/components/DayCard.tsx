/*
 * Draws one card from top to bottom: a coloured band with the title, any children, a note, a row
 * of figures and a footer. The caller supplies finished texts and a single `onPress`, which serves
 * both a tap on the card and the footer button. The outer card is hidden from accessibility as an
 * element, so the footer is what a screen reader, or a test searching by role, finds.
 */
import { Fragment, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { LIGHT_RED, look } from './look';
import { PressableCard } from './PressableCard';

/**
 * A null or undefined `value` leaves the label standing alone. Zero is a real value and is shown.
 */
export type DayFigure = { icon: ReactNode; label: string; value?: string | number | null };

/**
 * `children` come between the band and the note, such as the partner's row on a delivery under
 * way.
 */
type Props = PropsWithChildren<{
  icon?: ReactNode;
  title: string;
  /**
   * Turns the band and the title green; it changes nothing else in the card.
   */
  isUnderWay: boolean;
  /**
   * Stands at the end of the band; an empty text draws no badge.
   */
  badge?: string;
  /** What went wrong, in red. */
  note?: string;
  /**
   * Drawn in the given order with an upright line before each but the first, so two figures have
   * one line and three have two. Positions serve as keys, which suits figures that hold no state.
   */
  figures: DayFigure[];
  /**
   * Also ends the button's accessible name: the title "Returned" and the footer "View Details"
   * give "Returned: View Details", which tells apart cards with the same footer.
   */
  footer: string;
  onPress: () => void;
}>;

function FigureItem({ icon, label, value }: DayFigure) {
  return (
    <View style={[look.row, styles.figure]}>
      {icon}
      <View style={styles.shrinking}>
        <Typography variant="caption_2" style={look.label}>
          {label}
        </Typography>
        {value != null && (
          <Typography variant="body_text_2" style={look.strong}>
            {value}
          </Typography>
        )}
      </View>
    </View>
  );
}

/** The frame of a day's deliveries or returns. Children stand above the figures. */
export function DayCard(props: Props) {
  const { title, isUnderWay, badge, note, footer, onPress } = props;
  return (
    <PressableCard onPress={onPress}>
      <View style={[look.row, styles.band, isUnderWay && styles.greenBand]}>
        {props.icon}
        <Typography
          variant="body_text_2"
          style={[look.filling, isUnderWay ? look.green : look.label]}
        >
          {title}
        </Typography>
        {!!badge && (
          <Typography variant="caption_1" style={[styles.badge, look.white]}>
            {badge}
          </Typography>
        )}
      </View>
      {props.children}
      {!!note && (
        <Typography variant="body_text_3" style={[styles.note, look.red]}>
          {note}
        </Typography>
      )}
      <View style={[look.row, styles.figures]}>
        {props.figures.map((figure, index) => (
          <Fragment key={index}>
            {index > 0 && <View style={look.upright} />}
            <FigureItem {...figure} />
          </Fragment>
        ))}
      </View>
      <Touchable
        aria-label={`${title}: ${footer}`}
        onPress={onPress}
        style={[look.row, styles.footer]}
      >
        <Typography variant="body_text_4" style={[look.filling, look.label]}>
          {footer}
        </Typography>
        <ChevronRightIcon strokeColor={colors.extraLightBlack} />
      </Touchable>
    </PressableCard>
  );
}

/**
 * Figures share the row's spare width, and both they and their text columns may shrink, so a long
 * label wraps instead of pushing its neighbour out of the card.
 */
const styles = StyleSheet.create({
  band: { minHeight: 40, paddingHorizontal: 12, backgroundColor: colors.placeholderBg },
  greenBand: { backgroundColor: colors.veryLightGreen },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: colors.plain_green,
  },
  note: {
    marginTop: 12,
    marginHorizontal: 12,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: LIGHT_RED,
  },
  figures: { paddingHorizontal: 12, paddingVertical: 14 },
  figure: { flexGrow: 1, flexShrink: 1 },
  shrinking: { flexShrink: 1 },
  footer: { minHeight: 44, paddingHorizontal: 12, borderTopWidth: 1, borderColor: colors.shadow },
});
