/*
 * Draws a button with a label and optional icons, or a round one with just an icon. `Button` joins
 * the caller's `isSubmitting` with the busy state of its own `onPress`, and that one flag drives
 * the spinner, `aria-busy` and `useSendsForm`. A press is checked against `disabled` first, then
 * against submitting, and then goes to `run`. `Content` draws the inside and holds no state.
 */
import type { ReactNode } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { colors } from '@/theme/colors';

import { Spinner } from '../feedback/Spinner';
import { useSendsForm } from '../forms/Form';
import { Pressable } from '../press/Pressable';
import { AppText } from '../text/AppText';

type ContentProps = {
  btnText?: string;
  /** Shows a spinner. Presses still pass, unless `disallowClickWhileSubmitting` is set. */
  isSubmitting?: boolean;
  textColor?: string;
  loaderColor?: string;
  fontSize?: number;
  fontFamily?: string;
  shouldBoldText?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** At the left end. */
  iconForStdBtn?: ReactNode;
  /** At the right end. */
  iconForStdBtnRight?: ReactNode;
  iconRightStyles?: StyleProp<ViewStyle>;
  /** Right after the label. */
  IconRight?: ReactNode;
};

export type ButtonProps = ContentProps & {
  /** While it works, the button shows as `isSubmitting` and takes no other press. */
  onPress?: () => unknown;
  /** Grey, but still pressable: presses go to `onDisablePress`, which can say why. */
  disabled?: boolean;
  onDisablePress?: () => void;
  disallowClickWhileSubmitting?: boolean;
  /**
   * Gives way to silver while the button is disabled.
   */
  buttonColor?: string;
  borderColor?: string;
  buttonWidth?: DimensionValue;
  height?: number;
  borderRadius?: number;
  /**
   * Draws `iconForCircleBtn` in place of the whole `Content`, so a circle shows neither label nor
   * spinner, though `aria-busy` is still set.
   */
  circleBtn?: boolean;
  iconForCircleBtn?: ReactNode;
  /**
   * Applied after the colours, sizes and circle shape, so it wins over them; just the pressed
   * opacity comes later.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  'aria-label'?: string;
};

function Content(props: ContentProps) {
  const { iconForStdBtn, iconForStdBtnRight, fontFamily, fontSize = 16 } = props;
  const look = { color: props.textColor || colors.white, fontSize };
  // An icon at one end adds a small gap on that side of the label area.
  const margins = { marginLeft: iconForStdBtn ? 2 : 0, marginRight: iconForStdBtnRight ? 2 : 0 };

  return (
    <>
      {!!iconForStdBtn && <View>{iconForStdBtn}</View>}
      <View style={[styles.labelArea, margins]}>
        {props.isSubmitting ? (
          <Spinner size="small" color={props.loaderColor ?? colors.white} />
        ) : (
          <>
            <AppText
              center
              bold={props.shouldBoldText ?? true}
              style={[styles.label, look, !!fontFamily && { fontFamily }, props.textStyle]}
            >
              {props.btnText}
            </AppText>
            {props.IconRight}
          </>
        )}
      </View>
      {!!iconForStdBtnRight && <View style={props.iconRightStyles}>{iconForStdBtnRight}</View>}
    </>
  );
}

export function Button({ onPress, ...props }: ButtonProps) {
  const { disabled, circleBtn } = props;
  const { run, isBusy } = useOneAtATime();
  // True from either source, so a caller whose `onPress` returns a promise need not track the work
  // itself.
  const isSubmitting = props.isSubmitting || isBusy;
  useSendsForm(isSubmitting);
  // `||` makes 0 and an empty string count as not given: a `borderRadius` of 0 becomes 18 and a
  // `height` of 0 becomes 50. Square corners have to come through `buttonStyle`.
  const look = {
    backgroundColor: disabled ? colors.silver : (props.buttonColor ?? colors.primary),
    borderColor: props.borderColor || 'transparent',
    width: props.buttonWidth || 180,
    minHeight: props.height || 50,
    borderRadius: props.borderRadius || 18,
  };

  // `disabled` wins over submitting, so a grey button can explain itself even while a spinner
  // shows. Without `disallowClickWhileSubmitting`, a press during the caller's `isSubmitting`
  // still runs `onPress`, but one during the button's own unfinished work is dropped by `run`.
  function press() {
    if (disabled) props.onDisablePress?.();
    else if (!(isSubmitting && props.disallowClickWhileSubmitting)) void run(() => onPress?.());
  }

  // A spinner or a circle leaves no label text to read, so `btnText` becomes the accessible name
  // then. Otherwise the drawn label names the button.
  return (
    <View style={props.containerStyle}>
      <Pressable
        role="button"
        aria-label={props['aria-label'] ?? (isSubmitting || circleBtn ? props.btnText : undefined)}
        aria-busy={isSubmitting}
        // A grey button that can say why stays within a screen reader's reach.
        disabled={disabled && !props.onDisablePress}
        testID={props.testID ?? ''}
        isGrey={disabled}
        onPress={press}
        style={({ pressed }) => [
          styles.button,
          look,
          circleBtn && styles.circle,
          props.buttonStyle,
          pressed && styles.pressed,
        ]}
      >
        {circleBtn ? props.iconForCircleBtn : <Content {...props} isSubmitting={isSubmitting} />}
      </Pressable>
    </View>
  );
}

const centredRow = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
} as const;

const styles = StyleSheet.create({
  button: { ...centredRow, borderWidth: 1 },
  pressed: { opacity: 0.6 },
  circle: { width: 80, minHeight: 80, borderRadius: 50 },
  labelArea: {
    ...centredRow,
    flexGrow: 1,
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
  label: { flexShrink: 1 },
});
