import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { taskStyles } from '../taskStyles';

const LOOKS = {
  open: {
    fill: colors.plain_green,
    border: colors.plain_green,
    icon: 'comment',
    iconColor: colors.white,
    ink: colors.white,
  },
  done: {
    fill: colors.shadowLighter,
    border: colors.lighterBlack,
    icon: 'checkCircle',
    iconColor: colors.plain_green,
    ink: colors.mediumBlack,
  },
  left: {
    fill: colors.wrongAnswerTint,
    border: colors.wrongAnswerBorder,
    icon: 'closeCircle',
    iconColor: colors.plain_red,
    ink: colors.plain_red,
  },
  doneAndLeft: {
    fill: colors.wrongAnswerTint,
    border: colors.lighterBlack,
    icon: 'closeCircle',
    iconColor: colors.plain_red,
    ink: colors.mediumBlack,
  },
} as const;

type Props = {
  isActive: boolean;
  isDone: boolean;
  isBusy: boolean;
  reason: string | undefined;
  onPress: () => void;
};

export function FeedbackRow({ isActive, isDone, isBusy, reason, onPress }: Props) {
  const t = useT();
  const [whenOpen, whenDone] = isActive
    ? [LOOKS.open, LOOKS.done]
    : [LOOKS.left, LOOKS.doneAndLeft];
  const { fill, border, icon, iconColor, ink } = isDone ? whenDone : whenOpen;
  const text = isDone
    ? reason
    : t(`components/PlSubTask/${isActive ? 'didyoutalk' : 'nolongercustomer'}`);

  return (
    <Touchable
      aria-label={text || t('components/PlSubTask/feedback')}
      aria-busy={isBusy}
      disabled={!isActive || isBusy}
      onPress={onPress}
      style={[taskStyles.row, styles.row, { backgroundColor: fill, borderColor: border }]}
    >
      {isBusy ? (
        <Spinner size="small" color={iconColor} />
      ) : (
        <Icon name={icon} size={20} color={iconColor} />
      )}
      <Typography
        variant="body_text_4"
        numberOfLines={isDone ? 1 : undefined}
        style={[taskStyles.filling, { color: ink }]}
      >
        {text}
      </Typography>
      {isActive && <Icon name={isDone ? 'edit' : 'forward'} size={18} color={ink} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 8,
    borderWidth: 1,
  },
});
