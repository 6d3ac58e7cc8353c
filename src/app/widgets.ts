import { bannerWidgets } from '@/components/CMS/bannerWidgets';
import { cardWidgets } from '@/components/CMS/cardWidgets';
import { catalogueWidgets } from '@/components/CMS/catalogueWidgets';
import { coreWidgets } from '@/components/CMS/coreWidgets';
import { storyWidgets } from '@/components/CMS/storyWidgets';
import type { WidgetTable } from '@/components/CMS/types';
import { rrdWidgets } from '@/components/RRDInfoCard/widgets';
import { trainingWidgets } from '@/screens/LeaderTraining/widgets';
import { pzoCxWidgets } from '@/screens/PzoCx/widgets';
import { taskWidgets } from '@/screens/PlTasks/widgets';

/** Every family's page widgets. Only `connectWidgets` imports this, when the first page is drawn. */
export const widgets: Required<WidgetTable> = {
  ...coreWidgets,
  ...storyWidgets,
  ...trainingWidgets,
  ...taskWidgets,
  ...pzoCxWidgets,
  ...rrdWidgets,
  ...bannerWidgets,
  ...cardWidgets,
  ...catalogueWidgets,
};
