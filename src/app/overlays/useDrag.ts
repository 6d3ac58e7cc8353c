import { useState } from 'react';
import { Animated, PanResponder } from 'react-native';

type Point = { x: number; y: number };
type Way = { dx: number; dy: number };
type Room = { start: Point; min: Point; max: Point };

/** A finger that moves less than this is pressing. */
const SLOP = 8;

/** Keeps a browser from taking the finger for scrolling. Android knows no such style. */
const ownsTheFinger: object = { touchAction: 'none' };

function createDrag({ start, min, max }: Room) {
  const position = new Animated.ValueXY(start);
  let resting = start;
  let hasMoved = false;
  // A drag counts from zero once it is granted: the way up to there would be lost.
  let headStart = { dx: 0, dy: 0 };

  const placeAfter = ({ dx, dy }: Way) => ({
    x: Math.min(Math.max(resting.x + headStart.dx + dx, min.x), max.x),
    y: Math.min(Math.max(resting.y + headStart.dy + dy, min.y), max.y),
  });
  const rest = (_: unknown, way: Way) => {
    resting = placeAfter(way);
    position.setValue(resting);
  };

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture(_, { dx, dy }) {
      headStart = { dx, dy };
      return Math.hypot(dx, dy) > SLOP;
    },
    onPanResponderGrant: () => (hasMoved = true),
    onPanResponderMove: (_, way) => position.setValue(placeAfter(way)),
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: rest,
    onPanResponderTerminate: rest,
  });

  return {
    handlers: panHandlers,
    style: [ownsTheFinger, { transform: position.getTranslateTransform() }],
    beginTouch: () => void (hasMoved = false),
    /** A mouse sends a click after a drag too. */
    hasMoved: () => hasMoved,
  };
}

/** Lets an element be dragged about its room. It stays where it was left. */
export const useDrag = (room: Room) => useState(() => createDrag(room))[0];
