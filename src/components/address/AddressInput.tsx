/*
 * Adapts FloatingLabelInput to a form that keeps its values by key. Each change goes back with the
 * field's label, so one handler can serve several rows.
 */
import { colors } from '@/theme/colors';

import { FloatingLabelInput, type FloatingLabelInputProps } from './FloatingLabelInput';

type Props<Field> = Omit<FloatingLabelInputProps, 'onChangeText' | 'placeholder' | 'testID'> & {
  /** The field's key, handed back with every change. */
  label: Field;
  onChangeText: (label: Field, text: string) => void;
  placeholderHi?: string;
  testid?: string;
};

/** One row of an address form. */
export function AddressInput<Field extends string>({
  label,
  onChangeText,
  placeholderHi = '',
  testid,
  ...field
}: Props<Field>) {
  // Callers can replace the return key and the focus colour, which stand before the spread.
  return (
    <FloatingLabelInput
      returnKeyType="send"
      focusColor={colors.extraLightBlack}
      {...field}
      testID={testid}
      placeholder={placeholderHi}
      onChangeText={(text) => onChangeText(label, text)}
    />
  );
}
