import type { PropsWithChildren } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { type IconName, iconPaths } from '@/components/ui/icons/iconPaths';
import { colors } from '@/theme/colors';

type BadgeProps = PropsWithChildren<{ icon: IconName; height?: number }>;

/** A drawing on a pale disc, with a sign at its lower right that says what it is about. */
function Scene({ icon, height = 150, children }: BadgeProps) {
  return (
    <Svg aria-hidden width={150} height={height} viewBox="0 0 150 150">
      <Circle cx={75} cy={75} r={70} fill={colors.veryLightOrange} />
      {children}
      <Circle
        cx={116}
        cy={114}
        r={22}
        fill={colors.primary}
        stroke={colors.white}
        strokeWidth={4}
      />
      <Path
        d={iconPaths[icon]}
        transform="translate(104 102)"
        fill="none"
        stroke={colors.white}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

const POST_CARD = (
  <G>
    <Rect x={38} y={30} width={74} height={90} rx={8} fill={colors.white} />
    <Circle cx={53} cy={46} r={7} fill={colors.lightOrange} />
    <Path d="M66 43h34M66 51h20" stroke={colors.mercury} strokeWidth={4} strokeLinecap="round" />
    <Rect x={46} y={61} width={58} height={48} rx={4} fill={colors.veryLightSkyBlue} />
    <Path d="M46 105l18-24 13 16 9-9 18 17q0 4-4 4H50q-4 0-4-4z" fill={colors.darkSkyBlue} />
    <Circle cx={90} cy={73} r={5} fill={colors.orange} />
  </G>
);

const person = (x: number, y: number, shirt: string) => (
  <G transform={`translate(${x} ${y})`}>
    <Path d="M-21 48q0-30 21-30t21 30z" fill={shirt} />
    <Circle r={13} fill={colors.hair} />
    <Circle cy={4} r={10.5} fill={colors.skin} />
  </G>
);

export const NoPostPicture = () => (
  <Scene icon="edit" height={200}>
    {POST_CARD}
  </Scene>
);

export const MaintenancePicture = () => <Scene icon="clock">{POST_CARD}</Scene>;

export const BrokenWallPicture = () => <Scene icon="warning">{POST_CARD}</Scene>;

export const NoNotificationsPicture = () => (
  <Scene icon="check">
    <Circle cx={75} cy={108} r={10} fill={colors.plain_amber} />
    <Circle cx={75} cy={34} r={6} fill={colors.plain_amber} />
    <Path d="M38 106q-3-5 3-10t6-30a28 29 0 0 1 56 0q0 25 6 30t3 10z" fill={colors.orange} />
    <Path
      d="M58 68q0-17 14-20"
      fill="none"
      stroke={colors.white}
      strokeWidth={4}
      strokeLinecap="round"
    />
  </Scene>
);

export const NobodyPicture = () => (
  <Scene icon="plus">
    {person(44, 56, colors.darkSkyBlue)}
    {person(106, 56, colors.lightGreen)}
    {person(75, 66, colors.orange)}
  </Scene>
);
