import Svg, { Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

type Props = { visible?: boolean; fill?: string };

/** The check mark of everything that is done or paid. Unless `visible`, it takes no room. */
export function Tick({ visible, fill = colors.plain_green }: Props) {
  if (!visible) return null;
  return (
    <Svg aria-hidden width={20} height={20} viewBox="0 0 20 20" style={{ flexShrink: 0 }}>
      <Path
        d="M8.4 12.7L5.7 10l-.7.7l3.4 3.4L15 7.1l-.7-.7z"
        fill={fill}
        stroke={fill}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
