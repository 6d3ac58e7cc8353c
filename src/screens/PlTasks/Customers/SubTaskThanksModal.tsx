import { StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_TASKS_EVENTS } from '@/analytics/eventGroups';
import { ABANDONED_CART, type CustomerTaskType } from '@/api/records/task';
import { Button } from '@/components/ui/buttons/Button';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Celebration } from '@/components/ui/motion/Celebration';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { dailyTaskActions, selectPlTask } from '@/store/slices/plTask';
import { colors } from '@/theme/colors';

import { KINDS } from '../kinds';
import { SUB_TASK_PAGE } from '../marking';
import { taskStyles } from '../taskStyles';

/** Its button is the only way out. */
export function SubTaskThanksModal({ subtype }: { subtype: CustomerTaskType }) {
  const t = useT();
  const dispatch = useDispatch();
  const { snackbar, name, customer_id = '' } = useAppSelector(selectPlTask);

  function goOn() {
    dispatch(dailyTaskActions.showSnackbarPlTask({ snackbar: false, name: '', customer_id: '' }));
    trackEvent(PL_TASKS_EVENTS.PL_Continue_Button_Clicked, {
      task_type: subtype === ABANDONED_CART ? 'Abandoned Cart' : subtype,
      sub_task_id: subtype,
      screen: SUB_TASK_PAGE,
      customer_id,
    });
    dispatch(KINDS[subtype].tips.request.pending());
    dispatch(KINDS[subtype].data.request.pending({ showConfetti: true }));
  }

  return (
    <BottomSheet visible={snackbar} style={styles.sheet} contentStyle={styles.content}>
      <Celebration autoPlay size={48}>
        <GreenTickIcon width={40} height={40} />
      </Celebration>
      <Typography role="heading" variant="title_20" style={taskStyles.green}>
        {t('components/PlSubTask/verygood')}
      </Typography>
      <Typography variant="subtitle_16" style={[taskStyles.green, styles.thanks]}>
        {t('components/PlSubTask/snackbarMessage', { name })}
      </Typography>
      <Button
        btnText={t('components/PlSubTask/continue')}
        buttonColor={colors.plain_green}
        buttonWidth={165}
        height={40}
        borderRadius={8}
        fontSize={14}
        onPress={goOn}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: '#CCEEDE' },
  content: { alignItems: 'center', gap: 6, paddingVertical: 28 },
  thanks: { marginBottom: 12, textAlign: 'center' },
});
