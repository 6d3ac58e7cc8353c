import type { Ref } from 'react';
import type { Modal as SystemModal, ModalProps as SystemModalProps } from 'react-native';

import { ModalWindow } from './ModalWindow';
import { TopLayer } from './topLayer';

export type ModalProps = SystemModalProps & {
  /** Names the modal for analytics. Opening and closing are not reported. */
  eventName?: string;
  eventPayload?: object;
  ref?: Ref<SystemModal>;
};

/** The modal that all of the app's stand on. The back key (Escape) calls `onRequestClose`. */
export function Modal({ eventName: _name, eventPayload: _payload, ...props }: ModalProps) {
  return (
    <ModalWindow {...props}>
      {props.children}
      <TopLayer />
    </ModalWindow>
  );
}

Modal.displayName = 'WithTracking(Modal)';
