import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

type ArrowProps = { color?: string };

function Arrow({ outline, color = colors.black }: ArrowProps & { outline: string }) {
  return (
    <Svg aria-hidden width={8} height={10} viewBox="0 0 8 10" style={{ flexShrink: 0 }}>
      <Path d={outline} fill={color} />
    </Svg>
  );
}

export const ArrowUpIcon = (props: ArrowProps) => (
  <Arrow {...props} outline="M4 0l4 4.5H5V10H3V4.5H0z" />
);

export const ArrowDownIcon = (props: ArrowProps) => (
  <Arrow {...props} outline="M4 10l4-4.5H5V0H3v5.5H0z" />
);

export function DeliveryVanIcon() {
  return (
    <Svg aria-hidden width={24} height={16} viewBox="0 0 24 16" style={{ flexShrink: 0 }}>
      <Path d="M1 1h14v11H1zM16 4h4l3 4v4h-7z" fill={colors.primary} />
      <Circle cx={6} cy={13} r={2.5} fill={colors.mediumBlack} stroke={colors.white} />
      <Circle cx={18} cy={13} r={2.5} fill={colors.mediumBlack} stroke={colors.white} />
    </Svg>
  );
}
