/*
 * Shows the training landing page, a CMS page set in the frame that TrainingPage draws.
 */
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectPageEntityId } from '@/store/slices/configReducer';

import { TrainingPage } from './TrainingPage';

export function LeaderTraining() {
  const t = useT();
  // The id comes from the store. While there is none, the title stands alone, and the loader is
  // mounted as soon as the selector gives one.
  const id = useAppSelector((state) => selectPageEntityId(state, 'TRAINING_VIDEOS_PAGE'));
  return (
    <TrainingPage
      title={t('screens/LeaderTraining/index/trainingAcademy')}
      testID={TestIds.leader_training_container}
    >
      {!!id && <CmsEntityLoader id={id} type="PAGE" fromVideoTraining fillsScreen underHeader />}
    </TrainingPage>
  );
}
