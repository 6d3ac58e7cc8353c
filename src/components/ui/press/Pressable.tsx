import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable as SystemPressable,
  type PressableProps as SystemPressableProps,
  type View,
} from 'react-native';

import { noteGoingOn } from './lastTouch';
import { useStanding } from './useStanding';

export type PressableProps = SystemPressableProps & {
  ref?: Ref<View>;
  /** She taps on through it: whatever it brings under her finger takes the next press at once. */
  goesOn?: boolean;
  /** It looks disabled, though its presses say why. */
  isGrey?: boolean;
};

/** What all the app's controls stand on: a press on it means what she saw there. */
export function Pressable({ ref, goesOn, isGrey, onPress, ...props }: PressableProps) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => view.current as View);
  // One that is busy with her own press is not new when it has ended.
  const glass = useStanding(view, !!props['aria-busy'] || !(isGrey ?? props.disabled));

  function press(event: GestureResponderEvent) {
    if (goesOn) noteGoingOn();
    return onPress?.(event);
  }

  return (
    <>
      <SystemPressable {...props} ref={view} onPress={onPress && press} />
      {glass}
    </>
  );
}
