import { showAlert } from '@/platform/alert';

import { BehaviourTexts } from './hindi';

export type AlertQuestion = {
  title?: string;
  subTitle?: string;
  cancelable?: boolean;
  okText?: string;
  onOkay?: () => void;
  cancelText?: string;
  onCancel?: () => void;
  showCancel?: boolean;
};

/** A yes-or-no question in the system's alert. */
export function askYesOrNo({
  title,
  subTitle = '',
  cancelable = true,
  okText = BehaviourTexts.yes,
  onOkay,
  cancelText = BehaviourTexts.no,
  onCancel,
  showCancel = true,
}: AlertQuestion = {}): void {
  const okay = { text: okText, onPress: onOkay };
  const cancel = { text: cancelText, onPress: onCancel };
  showAlert(title, subTitle, showCancel ? [cancel, okay] : [okay], { cancelable });
}

export function useAlert(question?: AlertQuestion): [show: () => void] {
  return [() => askYesOrNo(question)];
}
