import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone has no wheel. */
export function useMapWheel(_map: RefObject<View | null>, _onZoom: (factor: number) => void) {}
