/*
 * Holds the styles that the update card and its parts share: the card's frame, rows, pills and
 * text colours.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';

/**
 * The pill's radius is half its height of 20, which rounds its ends fully; change the two
 * together.
 */
export const shopStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  card: {
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.lighterBlack}`,
  },
  newTint: { backgroundColor: 'rgba(0, 171, 89, 0.1)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rest: { flex: 1 },
  pill: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.lighterBlack,
  },
  pillText: { fontSize: 11, lineHeight: 18 },
  ink: { color: colors.mediumBlack },
  grey: { color: colors.lightBlack },
  green: { color: colors.plain_green },
  red: { color: colors.plain_red },
});
