import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import type { TodayTaskRow } from '@/api/records/task';
import { Icon } from '@/components/ui/icons/Icon';
import { colors } from '@/theme/colors';

const MEGAPHONE = 'M3 10v4h3l9 5V5l-9 5zM7 14.5 8.5 20h2.5l-1-3.5M18.5 9.5a3.5 3.5 0 0 1 0 5';

const LOOKS = {
  interestedCustomer: { icon: { name: 'cart' }, color: colors.internationalOrange },
  wallet: { icon: { name: 'wallet' }, color: colors.ceruleanBlue },
  promotion: { icon: { path: MEGAPHONE }, color: colors.darkGreen },
} as const;

type Props = { name: TodayTaskRow['iconName']; size?: number; onWhite?: boolean };

/** The sign of a kind of task on a disc. */
export function TaskIcon({ name, size = 40, onWhite }: Props) {
  const { icon, color } = LOOKS[name];
  const backgroundColor = onWhite ? colors.white : `${color}1F`;
  return (
    <View
      style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}
    >
      <Icon {...icon} size={size * 0.58} color={color} />
    </View>
  );
}

export function Trophy({ size }: { size: number }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 120 120">
      <Path
        d="M30 22H12c0 22 8 32 24 35M90 22h18c0 22-8 32-24 35"
        fill="none"
        stroke={colors.yellow}
        strokeWidth={7}
        strokeLinejoin="round"
      />
      <Path d="M53 74h14v18l10 8H43l10-8z" fill={colors.yellow} />
      <Path d="M28 12h64v32a32 34 0 0 1-64 0z" fill={colors.plain_amber} />
      <Rect x={24} y={7} width={72} height={9} rx={4.5} fill={colors.yellow} />
      <Rect x={34} y={99} width={52} height={14} rx={4} fill={colors.hair} />
    </Svg>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
