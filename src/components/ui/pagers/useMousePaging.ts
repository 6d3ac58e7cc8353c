import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

import type { MousePaging } from './useMousePaging.types';

/** Android takes a mouse for a finger, so there is nothing to add. */
export function useMousePaging(_scroller: RefObject<ScrollView | null>, _paging: MousePaging) {}
