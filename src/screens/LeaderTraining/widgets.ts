import type { WidgetTable } from '@/components/CMS/types';

import { VideoListingItem } from './VideoListingItem';

export const trainingWidgets = { VideoListingItem } satisfies WidgetTable;
