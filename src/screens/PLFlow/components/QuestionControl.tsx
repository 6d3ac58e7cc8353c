import { CustomDropDownBox } from './CustomDropDownBox';
import { CustomTextInputBox } from './CustomTextInputBox';
import { CustomWheelPicker } from './CustomWheelPicker';
import type { ControlProps, ReportAnswer } from './types';

type Props = ControlProps & { onAnswer: ReportAnswer; onSkip: () => void };

export function QuestionControl({ onAnswer, onSkip, ...question }: Props) {
  switch (question.item.component) {
    case 'CustomDropDownInput':
      return <CustomDropDownBox {...question} onSelect={onAnswer} />;
    case 'CustomTextInput':
      return <CustomTextInputBox {...question} onSubmit={onAnswer} onSkip={onSkip} />;
    case 'CustomWheelPicker':
      return <CustomWheelPicker {...question} onSubmit={onAnswer} />;
    default:
      return null;
  }
}
