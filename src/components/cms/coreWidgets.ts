/*
 * Tables the plain banner, the page and the video banner by name.
 */
import { Banner } from './Banner/Banner';
import { CmsPage } from './CmsPage';
import type { WidgetTable } from './types';
import { VideoBanner } from './VideoBanner';

export const coreWidgets = { Banner, CmsPage, VideoBanner } satisfies WidgetTable;
