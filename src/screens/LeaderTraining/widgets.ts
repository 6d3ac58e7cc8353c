import type { WidgetTable } from '@/components/cms/types';

import { VideoListingItem } from './VideoListingItem';

export const trainingWidgets = { VideoListingItem } satisfies WidgetTable;
