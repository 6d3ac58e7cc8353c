/*
 * Draws a bordered row around its children, with the label breaking the top border. The border is
 * kept apart from the row's layout.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors, designColors } from '@/theme/colors';

/** A bordered row whose label sits on its top border. */
export function FieldFrame({ label, children, testID }: ViewProps & { label: string }) {
  return (
    <View testID={testID} style={styles.frame}>
      <Typography variant="caption_2" style={styles.label}>
        {label}
      </Typography>
      {children}
    </View>
  );
}

export const framed = {
  borderWidth: 1,
  borderColor: designColors.gray4,
  borderRadius: 10,
} as const;

/**
 * The label is lifted by 9 to straddle the border, and its white background hides the line behind
 * it.
 */
const styles = StyleSheet.create({
  frame: { ...framed, flexDirection: 'row', alignItems: 'center', minHeight: 54, paddingLeft: 16 },
  label: {
    position: 'absolute',
    top: -9,
    left: 12,
    paddingHorizontal: 4,
    color: colors.lightBlack,
    backgroundColor: colors.white,
  },
});
