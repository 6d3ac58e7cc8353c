import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';

export const SIDE_MARGIN = 12;

export const wallStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  /** The band belongs to the card, so that an item that draws nothing leaves none. */
  card: { backgroundColor: colors.white, borderBottomWidth: 8, borderColor: colors.searchBg },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: SIDE_MARGIN },
  ruled: { borderBottomWidth: 1, borderColor: colors.shadow },
  text: { paddingHorizontal: SIDE_MARGIN, paddingBottom: SIDE_MARGIN, color: colors.mediumBlack },
  grey: { color: colors.lightBlack },
});
