/*
 * Offers the card under its own name, checked against the widget table.
 */
import type { WidgetTable } from '@/components/cms/types';

import { RRDInfoCard } from './RRDInfoCard';

export const rrdWidgets = { RRDInfoCard } satisfies WidgetTable;
