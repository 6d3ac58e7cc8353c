import type { GestureResponderEvent } from 'react-native';

import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectIsSuspended, showSuspensionModal } from '@/store/slices/auth';

export type OnPress = (event: GestureResponderEvent) => void;

/** Wraps a press that buys: a suspended leader gets the suspension modal instead. */
export function useUnlessSuspended() {
  const dispatch = useDispatch();
  const isSuspended = useAppSelector(selectIsSuspended);
  return (onPress?: OnPress): OnPress =>
    (event) => {
      if (isSuspended) dispatch(showSuspensionModal(true));
      else onPress?.(event);
    };
}
