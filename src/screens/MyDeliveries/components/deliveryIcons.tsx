/*
 * Draws the small icons of the deliveries screens and the Canvas that they and the larger drawings
 * stand on. Canvas fixes the size, the coordinates and the stroke defaults; Dot and Seal build on
 * it, and the status icons choose between these two. Cash and Savlo give way to a Tick once their
 * status is done. The icons keep no state, so a changed status prop is enough to change the
 * picture.
 */
import type { PropsWithChildren } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { Tick } from '@/components/deliveries/Tick';
import { Icon } from '@/components/ui/icons/Icon';
import { colors } from '@/theme/colors';

const GREEN = colors.plain_green;
const GREY = '#666666';

type Status = { status?: string | null };

/**
 * A height left out equals the width. A viewBox left out makes one drawing unit equal one layout
 * unit.
 */
type CanvasProps = PropsWithChildren<{ width: number; height?: number; viewBox?: string }>;

/** Its shapes are unfilled, with round ends, unless they say otherwise. */
export function Canvas({ width, height = width, viewBox, children }: CanvasProps) {
  // The svg is hidden from screen readers, so the meaning of an icon has to be told by text beside
  // it. Without flexShrink 0, a crowded row could squeeze the icon.
  return (
    <Svg
      aria-hidden
      width={width}
      height={height}
      viewBox={viewBox ?? `0 0 ${width} ${height}`}
      style={{ flexShrink: 0 }}
    >
      <G fill="none" strokeLinecap="round" strokeLinejoin="round">
        {children}
      </G>
    </Svg>
  );
}

/**
 * The comparison is exact: null, undefined and differently cased words count as not done.
 */
const isDone = (status: Status['status']) => status === 'Delivered' || status === 'Returned';

/**
 * The 20 by 13 note sits in a 20 by 20 square. SVG keeps the proportions and centres it, leaving
 * 3.5 units above and below.
 */
export function Cash({ status }: Status) {
  if (isDone(status)) return <Tick visible />;
  return (
    <Canvas width={20} viewBox="0 0 20 13">
      <Rect width={20} height={13} rx={2} fill="#04BF66" />
      <Rect x={2} y={2} width={16} height={9} rx={3} fill={GREEN} />
      <Circle cx={10} cy={6.5} r={2.6} fill={colors.white} />
      <Path d="M4.5 6.5h.1m10.8 0h.1" stroke={colors.white} strokeWidth={1.6} />
    </Canvas>
  );
}

export function Savlo({ status }: Status) {
  if (isDone(status)) return <Tick visible />;
  // The outline's 1.4 stroke lies half outside its rectangle: 0.7 + 15.6 + 0.7 gives 17, exactly
  // the canvas width.
  return (
    <Canvas width={17} height={19}>
      <Path d="M3 6l9-5 2 5z" fill={GREEN} />
      <G stroke={GREY} strokeWidth={1.4} fill={colors.white}>
        <Rect x={0.7} y={5.7} width={15.6} height={12.6} rx={2} />
        <Path d="M16.3 10H12a2 2 0 0 0 0 4h4.3z" />
      </G>
    </Canvas>
  );
}

function Dot() {
  return (
    <Canvas width={8}>
      <Circle cx={4} cy={4} r={4} fill={GREEN} />
    </Canvas>
  );
}

/**
 * The sign is path data in a 20 by 20 space, drawn as a white line after the disc so that it stays
 * visible.
 */
function Seal({ sign, color = GREEN }: { sign: string; color?: string }) {
  return (
    <Canvas width={20}>
      <Circle cx={10} cy={10} r={9} fill={color} />
      <Path d={sign} stroke={colors.white} strokeWidth={1.6} />
    </Canvas>
  );
}

const CHECK = 'M6 10.3l2.7 2.7L14 7.5';

/**
 * Only 'Delivery' gives the dot; any other status, also a missing one, gives the check seal.
 */
export const Delivered = ({ status }: Status) =>
  status === 'Delivery' ? <Dot /> : <Seal sign={CHECK} />;

/**
 * The same rule with 'Return' as the open status.
 */
export const Returned = ({ status }: Status) =>
  status === 'Return' ? <Dot /> : <Seal sign="M8 5.5L5.5 8 8 10.5M6 8h5.5a3 3 0 0 1 0 6H9" />;

export const OrderReturnStatus = ({ isMissed }: { isMissed: boolean }) =>
  isMissed ? <Seal sign="M7 7l6 6m0-6l-6 6" color={colors.plain_red} /> : <Seal sign={CHECK} />;

export function Order() {
  return (
    <Canvas width={17}>
      <G stroke={GREY} strokeWidth={1.3}>
        <Rect x={2} y={1} width={13} height={15} rx={2} />
        <Path d="M5.5 5.5h6m-6 3h6m-6 3H9" />
      </G>
    </Canvas>
  );
}

export function Packets() {
  return (
    <Canvas width={14} height={18}>
      <Path d="M3 1h8v3l2 3v10H1V7l2-3zM3 4h8M5 10h4v3H5z" stroke={GREY} strokeWidth={1.3} />
    </Canvas>
  );
}

/**
 * The white disc hides the box's corner, so the arrow drawn after it stays legible.
 */
export function ReturnOrder() {
  return (
    <Canvas width={20}>
      <Path d="M3.5 2h10L16 6v11H1V6zM1 6h15M8.5 2v4" stroke={GREY} strokeWidth={1.3} />
      <Circle cx={15.5} cy={13.5} r={4.5} fill={colors.white} />
      <Path
        d="M14.5 10.5l-1.7 1.7 1.7 1.7M13 12.2h3.7a2 2 0 0 1 0 4H15.5"
        stroke={GREY}
        strokeWidth={1.2}
      />
    </Canvas>
  );
}

export const Help = () => <Icon name="help" size={16} color="#242424" strokeWidth={2} />;

/**
 * Drawn in a 48-unit space and scaled to the given size: at size 24 each unit takes half a layout
 * unit.
 */
export function DeliveryPartner({ size }: { size: number }) {
  return (
    <Canvas width={size} viewBox="0 0 48 48">
      <Circle cx={24} cy={24} r={24} fill={colors.veryLightGreen} />
      <Path d="M9 42.7C11 35 17 33 24 33s13 2 15 9.7a24 24 0 0 1-30 0z" fill={GREEN} />
      <Circle cx={24} cy={22} r={9} fill={colors.skin} />
      <Path d="M15 19a9 9 0 0 1 18 0h4v2H15z" fill={colors.primary} />
    </Canvas>
  );
}
