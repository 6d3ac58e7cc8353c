import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';

import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';

type Props = {
  icon?: ReactNode;
  waText?: string;
  textColor?: string;
  textStyles?: StyleProp<TextStyle>;
  buttonStyles?: StyleProp<ViewStyle>;
};

/** The icon and label inside a share button. Its owner makes it pressable. */
export function ShareButton({ icon, waText, textColor, textStyles, buttonStyles }: Props) {
  const color = textColor || colors.lima;
  return (
    <View style={[styles.row, buttonStyles]}>
      {icon ?? <Icon name="share" size={18} color={color} />}
      <Typography variant="body_text_2" style={[styles.label, { color }, textStyles]}>
        {waText || 'शेयर करें'}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  label: { flexShrink: 1 },
});
