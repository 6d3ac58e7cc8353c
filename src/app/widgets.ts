import { bannerWidgets } from '@/components/CMS/bannerWidgets';
import { catalogueWidgets } from '@/components/CMS/catalogueWidgets';
import { coreWidgets } from '@/components/CMS/coreWidgets';
import type { WidgetTable } from '@/components/CMS/types';

/** Every family's page widgets. Only `connectWidgets` imports this, when the first page is drawn. */
export const widgets: WidgetTable = {
  ...coreWidgets,
  ...bannerWidgets,
  ...catalogueWidgets,
};
