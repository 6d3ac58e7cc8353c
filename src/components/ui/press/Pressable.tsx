import { type Ref, use, useLayoutEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable as SystemPressable,
  type PressableProps as SystemPressableProps,
  StyleSheet,
  type View,
} from 'react-native';

import { type Control, type GoesOn, noteGone, noteIdleTap, takePress } from './lastPress';
import { RowSlide } from './rows';

export type PressableProps = SystemPressableProps & {
  ref?: Ref<View>;
  goesOn?: GoesOn;
  /** It looks disabled, though its presses say why. */
  isGrey?: boolean;
};

// In the browser, taps fall through what is disabled.
const styles = StyleSheet.create({ hearsTaps: { pointerEvents: 'auto' } });

/** The base of all the app's controls. It drops a press that was meant for what stood there before. */
export function Pressable({ goesOn = false, isGrey, onPress, ...props }: PressableProps) {
  const control = useRef<Control>({ since: -Infinity });
  const slide = use(RowSlide);
  const { style } = props;
  const isChecked = props['aria-checked'];
  // A busy button counts as on: else it would be taken for a new control when its work has ended.
  const isOn = !!props['aria-busy'] || !(isGrey ?? props.disabled);

  // Once ticked, a press does the opposite, so the box counts as a new control.
  useLayoutEffect(() => {
    const present = { since: performance.now() };
    control.current = present;
    return () => noteGone(present);
  }, [isChecked]);

  useLayoutEffect(() => {
    if (isOn) control.current.since = performance.now();
  }, [isOn]);

  function press(event: GestureResponderEvent) {
    const isSliding = slide.isUnderWay();
    if (takePress(event, control.current, { goesOn, isSliding })) onPress?.(event);
  }

  const hearsIdleTaps: SystemPressableProps | false = !!props['aria-busy'] &&
    !!props.disabled && {
      onTouchStart: (event) => noteIdleTap(event, control.current),
      style: (state) => [typeof style === 'function' ? style(state) : style, styles.hearsTaps],
    };
  return <SystemPressable {...props} {...hearsIdleTaps} onPress={onPress && press} />;
}
