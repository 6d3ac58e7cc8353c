import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = { text?: string | null; /** Of text and icon; grey without it. */ color?: string };

export function LeaveInfo({ text, color }: Props) {
  if (!text) return null;
  return (
    <View style={styles.line}>
      <Icon name="info" size={16} color={color ?? colors.lightMediumBlack} />
      <Typography variant="caption_2" style={[styles.text, { color: color ?? colors.lightBlack }]}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 6 },
  text: { flexShrink: 1 },
});
