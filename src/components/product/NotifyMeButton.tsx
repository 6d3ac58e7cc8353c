import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { CONTROL_REACH, controlStyles } from './controlStyles';
import { ProductTexts } from './hindi';

type Props = { width?: DimensionValue; onPress?: () => void; style?: StyleProp<ViewStyle> };

export function NotifyMeButton({ width, onPress, style }: Props) {
  return (
    <Pressable
      role="button"
      hitSlop={CONTROL_REACH}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        controlStyles.row,
        { width },
        style,
        pressed && controlStyles.pressed,
      ]}
    >
      <Icon name="bell" size={16} color={colors.primary} />
      <Typography style={[controlStyles.label, styles.ask]}>{ProductTexts.notifyMe}</Typography>
    </Pressable>
  );
}

type NoteProps = Omit<Props, 'onPress'> & { text?: string };

/** Stands in the button's place once the leader has asked. */
export function NotifiedNote({ width, style, text = ProductTexts.willNotify }: NoteProps) {
  return (
    <View style={[controlStyles.row, styles.note, { minWidth: width }, style]}>
      <Icon name="bell" size={14} color={colors.lightBlack} />
      <Typography numberOfLines={1} style={[controlStyles.label, styles.promise]}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  ask: { marginLeft: 5, color: colors.primary },
  note: { paddingHorizontal: 5, borderWidth: 0, backgroundColor: colors.shadowLighter },
  promise: { flexShrink: 1, marginLeft: 2, color: colors.lightBlack },
});
