/*
 * Draws minus, count and plus in one frame and reports the presses; the count itself is kept by
 * the caller. `step` builds both ends and wraps their handlers with useUnlessSuspended, so a
 * suspended leader's press raises the suspension modal instead of reaching the caller. The
 * pressable areas stick out of the frame, which decides several of the styles.
 */
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';
import { normalize } from '@/theme/windowMetrics';

import { BAND_BELOW, CONTROL_HEIGHT, CONTROL_REACH, controlStyles } from './controlStyles';
import { type OnPress, useUnlessSuspended } from './useUnlessSuspended';

export type QuantityStepperProps = {
  count?: number;
  /**
   * Missing or 0 gives NATURAL_WIDTH.
   */
  width?: number;
  /** A spinner stands in for the count; presses still pass. */
  isCartValueLoading?: boolean;
  /**
   * Blocks both ends together.
   */
  disabled?: boolean;
  onPressMinus?: OnPress;
  onPressPlus?: OnPress;
};

export function QuantityStepper(props: QuantityStepperProps) {
  const t = useT();
  const unlessSuspended = useUnlessSuspended();

  // `name` picks the icon, the translated label, the side and the rounded corners, so the two
  // calls differ by it and the handler alone.
  const step = (name: 'minus' | 'plus', onPress?: OnPress) => (
    <Pressable
      role="button"
      // After the last minus, "add" stands there.
      goesOn={name === 'plus'}
      aria-label={t(`components/QuantityStepper/${name}`)}
      disabled={props.disabled}
      onPress={unlessSuspended(onPress)}
      style={({ pressed }) => [styles.column, styles.step, styles[name], pressed && styles.pressed]}
    >
      <View style={[controlStyles.square, corners[name]]}>
        <Icon name={name} size={16} color={colors.white} strokeWidth={3} />
      </View>
    </Pressable>
  );

  return (
    <View style={[controlStyles.row, styles.stepper, { width: props.width || NATURAL_WIDTH }]}>
      {step('minus', props.onPressMinus)}
      <View aria-live="polite" style={styles.column}>
        {props.isCartValueLoading ? (
          <Spinner size="small" />
        ) : (
          <Typography style={[controlStyles.label, styles.count]}>{props.count}</Typography>
        )}
      </View>
      {step('plus', props.onPressPlus)}
    </View>
  );
}

const REACH = CONTROL_REACH.top;
/**
 * Three squares, plus the frame's border of 1 on the left and on the right.
 */
const NATURAL_WIDTH = 3 * CONTROL_HEIGHT + 2;

/**
 * overflow is visible because controlStyles.row hides it, which would cut off the reach. The
 * negative margins are paired with equal paddings: the touch area grows by 7 while the square
 * stays in place.
 */
const styles = StyleSheet.create({
  stepper: { marginBottom: BAND_BELOW, overflow: 'visible' },
  column: { flex: 1, alignItems: 'center' },
  // They reach beyond their squares, so that a finger finds them.
  step: { marginVertical: -REACH, paddingVertical: REACH },
  minus: { alignItems: 'flex-start', marginLeft: -REACH, paddingLeft: REACH },
  plus: { alignItems: 'flex-end', marginRight: -REACH, paddingRight: REACH },
  pressed: { opacity: 0.7 },
  count: { fontFamily: fontFamily.bold, color: colors.black },
});

/**
 * A little less than the frame's normalize(6), as the squares lie inside its border.
 */
const ROUND = normalize(5);

/**
 * With overflow visible the frame doesn't clip the coloured squares, so their outer corners are
 * rounded here.
 */
const corners = StyleSheet.create({
  minus: { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND },
  plus: { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND },
});
