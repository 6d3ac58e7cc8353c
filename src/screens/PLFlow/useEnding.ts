import { trackEvent } from '@/analytics/AnalyticsTracker';
import { IJ_EVENTS } from '@/analytics/eventGroups';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { useT } from '@/i18n';
import { PAYMENT_PENDING_MODAL, setText, SHOW_IJ_FLOW } from '@/platform/storage';
import { showLongToast } from '@/platform/toast';
import { useDispatch } from '@/store/hooks';
import { disableInitialJourneyWhenComplete } from '@/store/slices/auth';

async function rememberEnd() {
  await setText(SHOW_IJ_FLOW, 'false');
  // The reminder to pay the fee waits until tomorrow.
  await setText(PAYMENT_PENDING_MODAL, JSON.stringify((new Date().getDay() + 1) % 7));
}

/** The two ways out of the questionnaire. After either, the root gate moves on by itself. */
export function useEnding() {
  const t = useT();
  const dispatch = useDispatch();
  const { run } = useOneAtATime();

  const end = (announce: () => void) =>
    run(async () => {
      await rememberEnd();
      announce();
      dispatch(disableInitialJourneyWhenComplete());
    });

  return {
    finish: () =>
      end(() => {
        trackEvent(IJ_EVENTS.IJ_COMPLETED);
        showLongToast(t('screens/PLFlow/components/MessageBox/formSubmitted'));
      }),
    skip: (question: string) =>
      end(() => trackEvent(IJ_EVENTS.IJ_SKIPPED, { source: 'skip_btn', question })),
  };
}
