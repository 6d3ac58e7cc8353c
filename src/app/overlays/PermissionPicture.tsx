import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { iconPaths } from '@/components/ui/icons/iconPaths';
import { colors } from '@/theme/colors';

type RowProps = { y: number; icon: string; isOn?: boolean };

function PermissionRow({ y, icon, isOn }: RowProps) {
  const ink = isOn ? colors.primary : colors.silver;
  return (
    <G transform={`translate(74 ${y})`}>
      <Path d={icon} fill="none" stroke={ink} strokeWidth={1.8} strokeLinejoin="round" />
      <Rect x={36} y={8} width={66} height={8} rx={4} fill={isOn ? ink : colors.mercury} />
      <Rect x={118} y={3} width={34} height={18} rx={9} fill={isOn ? colors.plain_green : ink} />
      <Circle cx={isOn ? 143 : 127} cy={12} r={7} fill={colors.white} />
    </G>
  );
}

/** A phone's list of permissions, with the location's switch turned on. */
export function PermissionPicture() {
  const card = { fill: colors.white, strokeWidth: 2 };
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 300 200">
      <Rect width={300} height={200} fill={colors.askLocationBg} />
      <Rect x={58} y={18} width={184} height={210} rx={20} {...card} stroke={colors.silver} />
      <Rect x={130} y={28} width={40} height={5} rx={2.5} fill={colors.mercury} />
      <Rect x={44} y={92} width={212} height={50} rx={12} {...card} stroke={colors.primary} />
      <PermissionRow y={52} icon={iconPaths.camera} />
      <PermissionRow y={105} icon={iconPaths.location} isOn />
      <PermissionRow y={158} icon={iconPaths.user} />
    </Svg>
  );
}
