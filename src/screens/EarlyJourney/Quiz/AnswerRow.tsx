import { StyleSheet, View } from 'react-native';

import type { EarlyJourneyAnswerOption } from '@/api/records/questions';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

const RIGHT = {
  name: 'right',
  icon: 'check',
  color: colors.plain_green,
  tint: { backgroundColor: colors.rightAnswerTint, borderColor: colors.rightAnswerBorder },
} as const;

const WRONG = {
  name: 'wrong',
  icon: 'close',
  color: colors.plain_red,
  tint: { backgroundColor: colors.wrongAnswerTint, borderColor: colors.wrongAnswerBorder },
} as const;

function verdictOn({ is_right, is_wrong }: EarlyJourneyAnswerOption) {
  if (is_right) return RIGHT;
  return is_wrong ? WRONG : undefined;
}

type Props = {
  option: EarlyJourneyAnswerOption;
  isChosen: boolean;
  disabled: boolean;
  onPress: () => void;
};

export function AnswerRow({ option, isChosen, disabled, onPress }: Props) {
  const verdict = isChosen ? verdictOn(option) : undefined;
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, verdict?.tint]}
    >
      <View
        testID={verdict && `${verdict.name}-answer`}
        style={[styles.marker, isChosen ? { backgroundColor: verdict?.color } : styles.ring]}
      >
        {verdict && <Icon name={verdict.icon} size={16} strokeWidth={3} color={colors.white} />}
      </View>
      <Typography variant="body_text_1" style={styles.text}>
        {option.text}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 13,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.mercury,
  },
  marker: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: { borderWidth: 1.5, borderColor: colors.silver },
  text: { flex: 1, color: colors.mediumBlack },
});
