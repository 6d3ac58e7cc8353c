import { colors } from '@/theme/colors';

/** The button that ends a step looks the same from the phone number to Home. */
export const stepButtonLook = {
  height: 54,
  borderRadius: 12,
  fontSize: 18,
  disabledColor: colors.lighterBlack,
  disabledTextColor: colors.lightMediumBlack,
};
