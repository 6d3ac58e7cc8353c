import type { WidgetTable } from '@/components/CMS/types';

import { PlTaskHomeBanner } from './Banner/PlTaskHomeBanner';

export const taskWidgets = { PlTaskHomeBanner } satisfies WidgetTable;
