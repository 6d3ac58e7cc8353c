import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

/** So far the wheel turns for one level of zoom. */
const WHEEL_PER_LEVEL = 300;

function takeGestures(element: HTMLElement, onTurn: (delta: number) => void) {
  Object.assign(element.style, { touchAction: 'none', userSelect: 'none', cursor: 'grab' });
  function turn(event: WheelEvent) {
    event.preventDefault();
    onTurn(event.deltaY);
  }
  element.addEventListener('wheel', turn, { passive: false });
  return () => element.removeEventListener('wheel', turn);
}

/** Zooms by the wheel, and keeps the browser from scrolling or zooming the page over the map. */
export function useMapWheel(map: RefObject<View | null>, onZoom: (factor: number) => void) {
  const zoom = useEffectEvent((delta: number) => onZoom(2 ** (-delta / WHEEL_PER_LEVEL)));
  useEffect(() => takeGestures(map.current as unknown as HTMLElement, (by) => zoom(by)), [map]);
}
