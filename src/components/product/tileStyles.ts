import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { width } from '@/theme/windowMetrics';

/** The look that the two cards of sideways lists share. */
export const tileStyles = StyleSheet.create({
  tile: {
    width: width * 0.5,
    marginTop: 10,
    padding: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.tileBorder,
    backgroundColor: colors.white,
  },
  picture: { alignItems: 'center', marginVertical: 8 },
  name: { color: colors.mediumBlack },
  foot: { marginTop: 'auto', alignSelf: 'center' },
});
