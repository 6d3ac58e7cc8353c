import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';

export const cardStyles = StyleSheet.create({
  card: { padding: 16, backgroundColor: colors.white },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: {
    flex: 1,
    minHeight: 44,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.color_D9D9D9,
  },
});
