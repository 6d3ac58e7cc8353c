import type { WidgetTable } from '@/components/cms/types';

import { PlTaskHomeBanner } from './Banner/PlTaskHomeBanner';

export const taskWidgets = { PlTaskHomeBanner } satisfies WidgetTable;
