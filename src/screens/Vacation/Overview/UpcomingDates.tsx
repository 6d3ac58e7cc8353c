import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useDates } from '@/i18n/useDates';
import { colors } from '@/theme/colors';

const tinted = (color: string, rgb: string) => ({
  color,
  backgroundColor: `rgba(${rgb}, 0.05)`,
  borderColor: `rgba(${rgb}, 0.2)`,
});

const SCHEMES = {
  paid: tinted(colors.plain_green, '0, 171, 89'),
  unpaid: tinted(colors.plain_amber, '255, 122, 0'),
  cancelled: tinted(colors.plain_red, '255, 46, 0'),
  previous: { ...tinted(colors.lightMediumBlack, '0, 0, 0'), borderColor: colors.blank_grey },
};

type Props = { day?: string | null; scheme: keyof typeof SCHEMES; onEdit?: () => void };

/** One leave day as a chip. */
export function UpcomingDates({ day, scheme, onEdit }: Props) {
  const { getHardDayMonth } = useDates();
  const { color, ...ground } = SCHEMES[scheme];
  const text = (
    <Typography variant="body_text_4" style={{ color }}>
      {getHardDayMonth(day)}
    </Typography>
  );

  if (!onEdit) return <View style={[styles.chip, ground]}>{text}</View>;
  return (
    <Touchable hitSlop={4} style={[styles.chip, ground]} onPress={onEdit}>
      {text}
      <Icon name="edit" size={12} strokeWidth={2.4} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 18,
  },
});
