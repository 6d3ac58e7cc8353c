import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { OrdersTexts } from './hindi';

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
        {waText || OrdersTexts.share}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  label: { flexShrink: 1 },
});
