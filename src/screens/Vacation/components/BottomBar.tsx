import { StyleSheet, View, type ViewProps } from 'react-native';

import { colors } from '@/theme/colors';

export function BottomBar(props: Pick<ViewProps, 'children' | 'onLayout'>) {
  return <View {...props} style={styles.bar} />;
}

const styles = StyleSheet.create({
  bar: {
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: colors.white,
    boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.1)',
  },
});
