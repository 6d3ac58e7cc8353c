/*
 * Offers CmsPage as a widget table of one entry, keyed by its name.
 */
import { CmsPage } from './CmsPage';
import type { WidgetTable } from './types';

export const coreWidgets: WidgetTable = { CmsPage };
