/*
 * Offers RRDInfoCard as a widget table of one; `satisfies` checks the shape yet keeps the exact
 * key.
 */
import type { WidgetTable } from '../CMS/types';
import { RRDInfoCard } from './RRDInfoCard';

export const rrdWidgets = { RRDInfoCard } satisfies WidgetTable;
