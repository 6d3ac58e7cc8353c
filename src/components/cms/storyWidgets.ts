/*
 * Puts the stories widget into a table of its own.
 */
import { CmsStories } from './Stories/CmsStories';
import type { WidgetTable } from './types';

export const storyWidgets = { CmsStories } satisfies WidgetTable;
