/*
 * Draws pull-to-refresh in the browser. `followPull` reports the distance of a pull on the list;
 * that distance moves the disc, and at the release it decides whether `onRefresh` is called. While
 * `refreshing` is set, the disc waits at the trigger distance with a spinner, whatever the pull.
 */
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';

import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { colors } from '@/theme/colors';

import { followPull } from './followPull';
import type { RefreshControlProps } from './types';

const DISC = 40;
const TRIGGER_DISTANCE = 64;
const FURTHEST = 100;

/** Android's disc, hung from an anchor without height so that the list's layout stays as it is. */
export function RefreshControl(props: RefreshControlProps) {
  const { refreshing, onRefresh, enabled = true, progressViewOffset = 0, children } = props;
  const anchor = useRef<HTMLDivElement>(null);
  const [pulled, setPulled] = useState(0);

  // An effect event sees the current `refreshing` and `onRefresh` without a new subscription. A
  // pull of 64 refreshes and one of 63 doesn't, nor does any pull during a refresh.
  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance >= TRIGGER_DISTANCE && !refreshing) onRefresh?.();
  });

  useEffect(() => {
    // The list is found as the element right after the anchor, so nothing may be rendered between
    // the two.
    const scroller = anchor.current?.nextElementSibling;
    if (!enabled || !(scroller instanceof HTMLElement)) return;
    return followPull(scroller, { onMove: setPulled, onRelease: (distance) => release(distance) });
  }, [enabled]);

  // A pull of 150 moves the disc by only 100.
  const distance = refreshing ? TRIGGER_DISTANCE : Math.min(pulled, FURTHEST);
  // The disc follows a pull without delay and glides only once it is let go.
  const movement = {
    transform: `translateY(${distance}px)`,
    transition: pulled ? 'none' : 'transform 200ms ease-out',
  };
  const arrow = {
    opacity: pulled >= TRIGGER_DISTANCE ? 1 : 0.4,
    transform: [{ rotate: `${distance * 4}deg` }],
  };

  return (
    <>
      <div ref={anchor} style={{ position: 'relative', zIndex: 1, top: progressViewOffset }}>
        <div style={track}>
          <div style={{ ...disc, ...movement }}>
            {refreshing ? (
              <Spinner size="small" />
            ) : (
              <Icon
                name="refresh"
                size={22}
                strokeWidth={2.4}
                color={colors.primary}
                style={arrow}
              />
            )}
          </div>
        </div>
      </div>
      {children}
    </>
  );
}

/**
 * Clips the disc while it rests above the anchor, and lets presses through to the list.
 */
const track: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: FURTHEST + DISC,
  overflow: 'hidden',
  pointerEvents: 'none',
};

/**
 * The negative margin hides the disc 48 above the anchor, so at the trigger distance its top is 16
 * below it.
 */
const disc: CSSProperties = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: DISC,
  height: DISC,
  margin: `${-DISC - 8}px auto 0`,
  borderRadius: '50%',
  background: colors.white,
  boxShadow: `0 1px 4px ${colors.extraLightBlack}`,
};
