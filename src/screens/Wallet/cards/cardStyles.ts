import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';

export const cardStyles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginTop: 10,
    borderWidth: 1,
    borderColor: colors.tileBorder,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  raised: { boxShadow: `0 1px 3px ${colors.shadow}` },
  body: { padding: 12, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flex: 1, color: colors.mediumBlack },
  end: { alignItems: 'flex-end' },
  dark: { color: colors.mediumBlack },
  grey: { color: colors.lightBlack },
  link: { color: colors.primary },
});
