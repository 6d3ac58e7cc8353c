/*
 * Draws four fixed illustrations as vector shapes on the shared Canvas, which supplies the
 * coordinate system and the unfilled, round-ended defaults. Each drawing passes a width alone, so
 * its canvas is square and one drawing unit equals one layout unit. Later shapes cover earlier
 * ones, so the order of the elements is part of each picture.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { colors } from '@/theme/colors';

import { Canvas } from './deliveryIcons';

/**
 * The round badge has the same green as the sheet it overlaps, so its white outline is what keeps
 * the two apart.
 */
export function Rescheduled() {
  return (
    <Canvas width={100}>
      <Circle cx={50} cy={50} r={50} fill={colors.rightAnswerTint} />
      <Rect x={24} y={28} width={48} height={44} rx={6} fill={colors.plain_green} opacity={0.8} />
      <Path d="M36 23v10m24-10v10" stroke={colors.plain_green} strokeWidth={4} />
      <Path d="M25 42h46M34 52h4m8 0h4M34 62h4" stroke={colors.white} strokeWidth={3} />
      <Circle
        cx={68}
        cy={68}
        r={14}
        fill={colors.plain_green}
        stroke={colors.white}
        strokeWidth={3}
      />
      <Path d="M68 61v7l5 3" stroke={colors.white} strokeWidth={2.5} />
    </Canvas>
  );
}

/**
 * The lid reaches down to y 14 while the box starts at 13, an overlap that leaves no gap between
 * them.
 */
export function ReturnedOrder() {
  return (
    <Canvas width={40}>
      <Rect x={4} y={13} width={32} height={24} rx={3} fill="#FF5B37" />
      <Path d="M9 4h22l5 10H4z" fill={colors.plain_red} />
      <Path
        d="M20 5v8M17 19l-4 4 4 4m-3-4h9a4.5 4.5 0 0 1 0 9h-4"
        stroke={colors.white}
        strokeWidth={2}
      />
    </Canvas>
  );
}

/** A day off: a deckchair under a parasol. */
export function NoUpdatesIllustration() {
  // The ground's lower edge is an arc of radius 56 that follows the backdrop, so both shapes end
  // flush.
  return (
    <Canvas width={120}>
      <Circle cx={60} cy={60} r={56} fill={colors.placeholderBg} />
      <Circle cx={92} cy={34} r={9} fill="#E0E0E0" />
      <Path d="M14 92q46-14 92 0a56 56 0 0 1-92 0z" fill="#EBEBEB" />
      <Path d="M46 48v48" stroke={colors.silver} strokeWidth={3} />
      <Path d="M16 52a30 28 0 0 1 60 0z" fill={colors.primary} />
      <Path d="M46 24q-12 10-11 28h22q1-18-11-28z" fill={colors.fadedWhite} />
      <Path d="M64 96l8-12m22 12l-8-12" stroke={colors.extraLightBlack} strokeWidth={2.5} />
      <Path d="M58 84h28l13-18" stroke={colors.primary} strokeWidth={5} />
    </Canvas>
  );
}

/**
 * Both flaps meet at x 40, the middle, and end on the box's upper corners at 22 and 58.
 */
export function NoDeliveryDrawing() {
  return (
    <Canvas width={80}>
      <Circle cx={40} cy={40} r={40} fill={colors.placeholderBg} />
      <Path d="M22 36h36v24H22z" fill={colors.mercury} />
      <Path d="M22 36l-7-9h19l6 9 6-9h19l-7 9z" fill={colors.silver} />
      <Path d="M35 46h10" stroke={colors.white} strokeWidth={3} />
    </Canvas>
  );
}
