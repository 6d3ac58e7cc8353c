import { type Ref, useState } from 'react';
import {
  type Modal as SystemModal,
  type ModalProps as SystemModalProps,
  StyleSheet,
  View,
} from 'react-native';

import { useIsInView } from '@/behaviour/useIsInView';

import { hearTouches, useNewView } from '../press/lastPress';
import { useTurnToOpen } from './modalHold';
import { ModalWindow } from './ModalWindow';
import { TopLayer } from './topLayer';

export type ModalProps = SystemModalProps & {
  /** Names the modal for analytics. Opening and closing are not reported. */
  eventName?: string;
  eventPayload?: object;
  /** It only lets her wait: nothing in it can be pressed, and the screen shows through. */
  isVeil?: boolean;
  ref?: Ref<SystemModal>;
};

/**
 * When another screen covers its own, Android closes a modal's window for good. So the modal is taken
 * away with its screen, and made anew on the return. One that opens on a covered screen is shown.
 */
function OpenModal({
  children,
  isVeil = false,
  ...props
}: Omit<ModalProps, 'eventName' | 'eventPayload'>) {
  const isInView = useIsInView();
  const [wasInView, setWasInView] = useState(isInView);
  if (isInView && !wasInView) setWasInView(true);
  const isShown = useTurnToOpen(isInView || !wasInView);
  // Behind a veil the screen stays in sight, so nothing is new to her when it goes.
  useNewView(isShown && !isVeil);

  if (!isShown) return null;
  return (
    <ModalWindow key={String(isInView)} {...props}>
      <View style={styles.window} {...hearTouches}>
        {children}
      </View>
      <TopLayer />
    </ModalWindow>
  );
}

/** The modal that all of the app's stand on. The back key (Escape) calls `onRequestClose`. */
export function Modal({ eventName: _name, eventPayload: _payload, ...props }: ModalProps) {
  return (props.visible ?? true) ? <OpenModal {...props} /> : null;
}

Modal.displayName = 'WithTracking(Modal)';

const styles = StyleSheet.create({ window: { flex: 1 } });
