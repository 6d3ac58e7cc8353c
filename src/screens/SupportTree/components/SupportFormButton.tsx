/*
 * Wraps Button at full width and a height of 56, with a text colour that follows `disabled`. These
 * fixed props come after the spread, so they win.
 */
import { Button, type ButtonProps } from '@/components/ui/buttons/Button';
import { colors } from '@/theme/colors';

type Props = Pick<ButtonProps, 'onPress' | 'disabled' | 'isSubmitting' | 'containerStyle'> & {
  label: string;
};

export function SupportFormButton({ label, ...button }: Props) {
  return (
    <Button
      {...button}
      btnText={label}
      buttonWidth="100%"
      height={56}
      borderRadius={8}
      textColor={button.disabled ? colors.lightMediumBlack : colors.white}
    />
  );
}
