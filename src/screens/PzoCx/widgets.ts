import type { WidgetTable } from '@/components/cms/types';

import { PzoCxWidget } from './Widget/PzoCxWidget';

export const pzoCxWidgets = { PzoCxWidget } satisfies WidgetTable;
