import { colors } from '@/theme/colors';

/** The button that ends a step looks the same from the phone number to Home. */
export const stepButtonLook = {
  height: 54,
  borderRadius: 12,
  fontSize: 18,
  disabledColor: colors.lighterBlack,
  disabledTextColor: colors.lightMediumBlack,
};

/** The props that give a disabled `Button` that look, whatever its own colours. */
export const disabledStepButton = {
  disabled: true,
  borderColor: 'transparent',
  textColor: stepButtonLook.disabledTextColor,
  buttonStyle: { backgroundColor: stepButtonLook.disabledColor },
};
