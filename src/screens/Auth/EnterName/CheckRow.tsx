import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/colors';

type Props = { label: string; checked: boolean; disabled: boolean; onToggle: () => void };

export function CheckRow({ label, checked, disabled, onToggle }: Props) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      disabled={disabled}
      onPress={onToggle}
      style={styles.row}
    >
      <View style={[styles.box, checked && styles.ticked]}>
        {checked && <Icon name="check" size={16} strokeWidth={3} color={colors.white} />}
      </View>
      <Typography variant="body_text_3" style={styles.label}>
        {label}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 6,
    borderColor: colors.lightMediumBlack,
  },
  ticked: { borderColor: colors.primary, backgroundColor: colors.primary },
  label: { flex: 1, color: colors.mediumBlack },
});
