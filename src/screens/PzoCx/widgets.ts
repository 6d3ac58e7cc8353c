import type { WidgetTable } from '@/components/CMS/types';

import { PzoCxWidget } from './Widget/PzoCxWidget';

export const pzoCxWidgets = { PzoCxWidget } satisfies WidgetTable;
