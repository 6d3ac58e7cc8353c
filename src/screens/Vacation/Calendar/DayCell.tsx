import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Touchable } from '@/components/ui/buttons/Touchable';
import type { CalendarDay } from '@/components/ui/forms/MonthCalendar';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import type { DayMark, LeaveDayStatus } from './dayMarks';

const { white, mediumBlack: dark, lightMediumBlack: faint } = colors;

const LOOKS: Record<LeaveDayStatus, { ground: string; ink: string; captionInk?: string }> = {
  no_leave: { ground: white, ink: dark },
  today: { ground: white, ink: dark, captionInk: colors.plain_green },
  already_taken: { ground: colors.lineColor, ink: faint },
  not_allowed: { ground: white, ink: faint },
  cancelled_by_admin: { ground: colors.plain_red, ink: white },
  paid: { ground: colors.plain_green, ink: white },
  unpaid: { ground: colors.plain_amber, ink: white },
};

function DottedCross() {
  return (
    <Svg aria-hidden width={30} height={30} viewBox="0 0 30 30" style={styles.cross}>
      <Path d="M1 1l28 28M29 1L1 29" stroke={faint} strokeDasharray="2 2.5" />
    </Svg>
  );
}

type Props = CalendarDay & {
  /** The day in words. */
  name: string;
  mark: DayMark;
  isInReach: boolean;
  onPress: () => void;
};

export function DayCell({ day, dayOfMonth, name, mark, isInReach, onPress }: Props) {
  const t = useT();
  const { status } = mark;
  const { ground, ink, captionInk = ink } = LOOKS[status];
  const caption = mark.caption && t(`screens/Vacation/index/${mark.caption}`);
  const color = status === 'no_leave' && !isInReach ? faint : ink;

  return (
    <Touchable
      role="checkbox"
      aria-checked={status === 'paid' || status === 'unpaid'}
      aria-label={[name, caption, mark.occasion].filter(Boolean).join(', ')}
      testID={`day-${day}`}
      disabled={!isInReach}
      style={[styles.cell, { backgroundColor: ground }]}
      onPress={onPress}
    >
      {status === 'not_allowed' && <DottedCross />}
      {!!caption && (
        <Typography variant="caption_3" style={[styles.caption, { color: captionInk }]}>
          {caption}
        </Typography>
      )}
      <Typography variant="body_text_1" style={{ color }}>
        {dayOfMonth}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 1,
    paddingTop: 6,
    borderRadius: 6,
  },
  caption: { position: 'absolute', top: 2, fontSize: 9 },
  cross: { position: 'absolute', top: 11 },
});
