import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

export const MARGIN = normalize(16);

/** The look that the pages of catalogue products and of custom products share. */
export const pageStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  filling: { flexGrow: 1 },
  block: { paddingHorizontal: MARGIN, paddingVertical: 12 },
  banded: { borderTopWidth: 6, borderTopColor: colors.primaryBg },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  ink: { color: colors.mediumBlack },
  grey: { color: colors.lightBlack },
});
