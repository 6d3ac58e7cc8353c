/*
 * Holds the styles that the ladder's cards and screens share, and the grey of a locked level's
 * texts.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';

export const LOCKED_GREY = '#B3B3B3';

/**
 * A card brings its own top margin, so cards can follow one another without spacing from the
 * caller.
 */
export const ladderStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.darkBackground },
  section: { paddingHorizontal: 15 },
  card: {
    marginTop: 15,
    padding: 15,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.shadow}`,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  rowText: { flex: 1, color: colors.mediumBlack },
  note: { color: colors.lightBlack },
  bullet: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
});
