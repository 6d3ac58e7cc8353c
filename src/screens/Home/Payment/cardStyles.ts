/*
 * Holds the look that the payment cards share. The card's own values follow the spread of
 * entityContainer, so they win wherever both set a property.
 */
import { StyleSheet } from 'react-native';

import { cmsStyles } from '@/components/cms/cmsStyles';
import { colors } from '@/theme/colors';

export const cardStyles = StyleSheet.create({
  card: {
    ...cmsStyles.entityContainer,
    marginBottom: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.mercury,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rest: { flex: 1 },
  words: { color: colors.mediumBlack },
});
