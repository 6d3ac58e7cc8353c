import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

export const CONTROL_HEIGHT = normalize(30);
export const BAND_BELOW = normalize(15);

/** The controls are lower than a finger is wide. */
export const CONTROL_REACH = { top: 7, bottom: 7 };

/** The look that the small controls of all product cards share. */
export const controlStyles = StyleSheet.create({
  row: {
    height: CONTROL_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: normalize(6),
    borderColor: colors.primary,
    overflow: 'hidden',
  },
  square: {
    width: CONTROL_HEIGHT,
    height: CONTROL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  label: { fontSize: normalize(14), lineHeight: normalize(22) },
  pressed: { backgroundColor: colors.shadowLighter },
});
