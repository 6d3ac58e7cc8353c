import { display } from '@/platform/display';

import { scaleTo } from './scaling';

export const { width, height } = display.window;

/** Scaling by the window's width. */
export const normalize = scaleTo(width);
