import { bannerWidgets } from '@/components/cms/bannerWidgets';
import { cardWidgets } from '@/components/cms/cardWidgets';
import { catalogueWidgets } from '@/components/cms/catalogueWidgets';
import { coreWidgets } from '@/components/cms/coreWidgets';
import { storyWidgets } from '@/components/cms/storyWidgets';
import type { WidgetTable } from '@/components/cms/types';
import { rrdWidgets } from '@/components/rrdInfoCard/widgets';
import { trainingWidgets } from '@/screens/LeaderTraining/widgets';
import { taskWidgets } from '@/screens/PlTasks/widgets';
import { pzoCxWidgets } from '@/screens/PzoCx/widgets';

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
