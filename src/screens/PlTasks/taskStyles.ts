import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';

export const taskStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  card: {
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.blank_grey,
    backgroundColor: colors.white,
    boxShadow: `0 2px 6px ${colors.shadow}`,
  },
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: colors.white },
  handle: {
    alignSelf: 'center',
    width: 32,
    height: 4,
    marginVertical: 8,
    borderRadius: 2,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  filling: { flex: 1 },
  faded: { color: colors.lightBlack },
  white: { color: colors.white },
  green: { color: colors.plain_green },
  red: { color: colors.plain_red },
});
