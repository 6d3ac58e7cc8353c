import Svg, { Circle, G, Path } from 'react-native-svg';

import { useAppSelector } from '@/store/hooks';
import { selectHasNewPosts } from '@/store/slices/wall';
import { colors } from '@/theme/colors';

export type TabIconProps = { active?: boolean };

type Drawing = TabIconProps & {
  /** Outlined at rest, filled on the focused tab. */
  body: string;
  /** Lines inside the body, white once it is filled. */
  details?: string;
  /** Lines beside the body. */
  lines?: string;
  dot?: string;
  restColor?: string;
};

function TabPicture({
  active,
  body,
  details,
  lines,
  dot,
  restColor = colors.color_808080,
}: Drawing) {
  const color = active ? colors.primary : restColor;
  return (
    <Svg aria-hidden width={24} height={24} viewBox="0 0 24 24">
      <G fill="none" stroke={color} strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round">
        <Path d={body} fill={active ? color : 'none'} />
        {lines && <Path d={lines} />}
        {details && <Path d={details} stroke={active ? colors.white : color} />}
      </G>
      {dot && (
        <Circle
          testID="tab-dot"
          cx={20}
          cy={4}
          r={3.2}
          fill={dot}
          stroke={colors.white}
          strokeWidth={1.5}
        />
      )}
    </Svg>
  );
}

export function HomeTabIcon({ active }: TabIconProps) {
  return (
    <TabPicture
      active={active}
      body="M3.5 10.5 12 3l8.5 7.5V20a1 1 0 0 1-1 1h-4.7v-6a1 1 0 0 0-1-1h-3.6a1 1 0 0 0-1 1v6H4.5a1 1 0 0 1-1-1z"
    />
  );
}

export function CommunityTabIcon({ active }: TabIconProps) {
  const hasNewPosts = useAppSelector(selectHasNewPosts);
  return (
    <TabPicture
      dot={hasNewPosts ? colors.primary : undefined}
      active={active}
      body="M5.5 4h13a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H11l-4.5 3.5V18h-1a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z"
      details="M12 14.5c-2.4-1.6-3.8-2.9-3.8-4.5a2 2 0 0 1 3.8-.8 2 2 0 0 1 3.8.8c0 1.6-1.4 2.9-3.8 4.5z"
    />
  );
}

export function ShopTabIcon({ active }: TabIconProps) {
  return (
    <TabPicture
      active={active}
      body="M5 3.5h14l2.5 5.5a3 3 0 0 1-1.5 2.6V20a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1v-8.4A3 3 0 0 1 2.5 9z"
      details="M2.5 9a3.17 3 0 0 0 6.33 0 3.17 3 0 0 0 6.34 0 3.17 3 0 0 0 6.33 0M8.5 15h7v3h-7z"
      dot={active ? colors.primary : colors.color_808080}
    />
  );
}

export function DeliveriesTabIcon({ active }: TabIconProps) {
  return (
    <TabPicture
      active={active}
      restColor="#616161"
      body="M8 2.5h11v9H8zM2 15.5h3v6H2zm3 1 3-1.5h5a1.5 1.5 0 0 1 1.4 2l5.6-2a1.5 1.5 0 0 1 1.4 2.6L14 21.5l-9-1z"
      details="M12 3v3.5h3V3M10.5 18h2.7l1.2-1"
    />
  );
}

export function CustomersTabIcon({ active }: TabIconProps) {
  return (
    <TabPicture
      active={active}
      body="M9 4a3.7 3.7 0 1 1 0 7.4A3.7 3.7 0 0 1 9 4zM2 20.5c0-3.8 2.8-6 7-6s7 2.2 7 6z"
      lines="M15.8 4.5a3.5 3.5 0 0 1 0 6.5m2.2 3.9c2.5.8 4 2.7 4 5.6h-3"
    />
  );
}
