import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';

export const contestStyles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: `0 2px 8px ${colors.lighterBlack}, 0 0 1px ${colors.extraLightBlack}`,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** Takes what its neighbours in a row leave. */
  wide: { flex: 1 },
  dark: { color: colors.mediumBlack },
  dim: { color: colors.lightBlack },
});
