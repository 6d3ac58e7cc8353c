/*
 * Wraps `Button` with the shared step look and an arrow after the label. Label and arrow take one
 * colour, worked out here.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

import { Button, type ButtonProps } from './Button';
import { stepButtonLook as look } from './stepButtonLook';

/** The full-width button that leads to the next step. */
export function ArrowButton(props: ButtonProps) {
  const textColor = props.disabled ? look.disabledTextColor : (props.textColor ?? colors.white);
  const arrow = (
    <Svg aria-hidden width={14} height={11} viewBox="0 0 14 11" style={styles.arrow}>
      <Path
        d="M1 5.5h12M8.5 1L13 5.5L8.5 10"
        fill="none"
        stroke={textColor}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
  // The defaults stand before the spread, so a caller's props replace them, `buttonStyle` with its
  // disabled background included. `textColor` stands after it, so the disabled colour holds.
  return (
    <Button
      buttonWidth="100%"
      height={look.height}
      borderRadius={look.borderRadius}
      fontSize={look.fontSize}
      buttonStyle={props.disabled && styles.disabled}
      IconRight={arrow}
      {...props}
      textColor={textColor}
    />
  );
}

const styles = StyleSheet.create({
  arrow: { flexShrink: 0, marginLeft: 10 },
  disabled: { backgroundColor: look.disabledColor },
});
