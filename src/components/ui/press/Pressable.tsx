import { type Ref, use, useLayoutEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable as SystemPressable,
  type PressableProps as SystemPressableProps,
  type View,
} from 'react-native';

import { type Control, takePress } from './lastPress';
import { RowSlide } from './rows';

export type PressableProps = SystemPressableProps & {
  ref?: Ref<View>;
  /** She taps on through it: whatever it brings under her finger takes the next press, too. */
  goesOn?: boolean;
  /** It looks disabled, though its presses say why. */
  isGrey?: boolean;
};

/** What all the app's controls stand on: a press on it means what she saw there. */
export function Pressable({ goesOn, isGrey, onPress, ...props }: PressableProps) {
  const control = useRef<Control>({ since: -Infinity });
  const slide = use(RowSlide);
  // One that is busy with her own press is not new when it has ended.
  const isOn = !!props['aria-busy'] || !(isGrey ?? props.disabled);

  useLayoutEffect(() => {
    if (isOn) control.current.since = performance.now();
  }, [isOn]);

  function press(event: GestureResponderEvent) {
    if (!slide.isUnderWay() && takePress(event, control.current, goesOn)) onPress?.(event);
  }

  return <SystemPressable {...props} onPress={onPress && press} />;
}
