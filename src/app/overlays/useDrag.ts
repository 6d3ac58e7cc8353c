import { useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

type Point = { x: number; y: number };
type Way = { dx: number; dy: number };
type Room = { start: Point; min: Point; max: Point };

/** A finger that moves less than this is pressing. */
const SLOP = 8;

/** Keeps a browser from taking the finger for scrolling. Android knows no such style. */
const ownsTheFinger: object = { touchAction: 'none' };

const inside = ({ min, max }: Room, { x, y }: Point) => ({
  x: Math.min(Math.max(x, min.x), max.x),
  y: Math.min(Math.max(y, min.y), max.y),
});

function createDrag(room: Room) {
  const position = new Animated.ValueXY(room.start);
  let leftAt: Point | undefined;
  const resting = () => inside(room, leftAt ?? room.start);
  let hasMoved = false;
  // Once the drag is granted, `dx` and `dy` start at 0 again: this is how far the finger had come.
  let headStart = { dx: 0, dy: 0 };

  const placeAfter = ({ dx, dy }: Way) =>
    inside(room, { x: resting().x + headStart.dx + dx, y: resting().y + headStart.dy + dy });
  const rest = (_: unknown, way: Way) => {
    leftAt = placeAfter(way);
    position.setValue(leftAt);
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
    fitInto(changed: Room) {
      room = changed;
      position.setValue(resting());
    },
    beginTouch: () => void (hasMoved = false),
    /** A mouse sends a click after a drag too. */
    hasMoved: () => hasMoved,
  };
}

/** Lets an element be dragged about its room. It stays where it was left, as far as the room reaches. */
export function useDrag(room: Room) {
  const [drag] = useState(() => createDrag(room));
  useEffect(() => drag.fitInto(room), [drag, room]);
  return drag;
}
