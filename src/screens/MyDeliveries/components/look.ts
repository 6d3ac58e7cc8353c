/*
 * Collects the colours and base styles that components here can share: rows, cards, a thin divider
 * and text colours. The card hides its overflow so that children are cut at its rounded corners,
 * and the divider needs its fixed height to be visible.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

export const CALL_BLUE = '#2195F2';
export const LIGHT_RED = '#FFEAEA';

export const look = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  filling: { flex: 1 },
  card: {
    marginHorizontal: 16,
    marginVertical: 8,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.18)',
  },
  upright: { width: 1, height: 28, backgroundColor: colors.lighterBlack },
  label: { color: colors.lightBlack },
  strong: { fontFamily: fontFamily.bold, color: colors.mediumBlack },
  white: { color: colors.white },
  green: { color: colors.plain_green },
  red: { color: colors.plain_red },
});
