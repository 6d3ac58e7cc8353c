import { put } from 'typed-redux-saga';

import type { BootParams } from '@/api/records/boot';
import { sideTask } from '@/effects/handlers';
import { writeDay } from '@/i18n/dates';
import { getText, SHOW_IJ_FLOW } from '@/platform/storage';
import { updateVacationModalData } from '@/store/slices/auth';
import { gegetAllPrimaryCategoriesWithProductTypesSuccess } from '@/store/slices/categories';
import { successSyncUser, syncedFieldsOf } from '@/store/slices/configReducer';
import { dailyTaskActions } from '@/store/slices/plTask';
import { setDelayDuration } from '@/store/slices/refresh';

import { filterOffers } from './filterOffers';
import { warmUpPaymentGateway } from './warmUpPaymentGateway';

/** The phone may turn the questionnaire off, never on. */
export async function withQuestionnaireChoice(boot: BootParams): Promise<BootParams> {
  const isTurnedOff = boot.earlyJourney?.enableIJ && (await getText(SHOW_IJ_FLOW)) === 'false';
  return isTurnedOff ? { ...boot, earlyJourney: { ...boot.earlyJourney, enableIJ: false } } : boot;
}

export function* spreadBootParams(boot: BootParams) {
  const { showVacationModal, vacationDetails, categoryList = {}, feedStaleDelayMs } = boot;

  if (showVacationModal) {
    const vacationModalDay = writeDay(new Date());
    yield* put(updateVacationModalData({ showVacationModal, vacationDetails, vacationModalDay }));
  }
  yield* put(dailyTaskActions.getTodayDailyTasks.success(boot.todayDailyTasks ?? {}));
  if (categoryList) yield* put(gegetAllPrimaryCategoriesWithProductTypesSuccess(categoryList));
  yield* put(
    successSyncUser({
      ...syncedFieldsOf(boot),
      customerOffers: filterOffers(boot.allOffers, 'customer'),
      tlOffers: filterOffers(boot.allOffers, 'tl'),
      homeOffers: filterOffers(boot.allOffers, 'home-offers'),
      categories: boot.fullCategoryList?.result ?? [],
      enableWallPolls: boot.enableWallPolls,
    }),
  );
  yield* sideTask(warmUpPaymentGateway, boot);
  if (feedStaleDelayMs) yield* put(setDelayDuration(feedStaleDelayMs));
}
