/*
 * Draws the day's task card with a button across its lower edge. The counts of the day and of two
 * customer subtypes choose one of three bodies: all done, customers waiting with nothing done yet,
 * or work under way. Until all is done, both the body and the button open the task list.
 * Afterwards the title opens the list, and the button turns the card into a picture for a new
 * post.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_TASKS_EVENTS } from '@/analytics/eventGroups';
import { ABANDONED_CART, type TodayDailyTasks, WALLET_BALANCE_EXPIRY } from '@/api/records/task';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { type Capturable, CapturableView } from '@/components/ui/pictures/CapturableView';
import { Gradient } from '@/components/ui/pictures/Gradient';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { readCounts } from '../counts';
import { taskStyles } from '../taskStyles';
import { AllDone, UnderWay, WaitingCustomers } from './dayBodies';

const GREEN = [{ color: colors.darkGreen }, { color: colors.lightGreen }];
/**
 * The button is pulled up by half its height, 22, over the card. The body's bottom padding is 22 +
 * 14 = 36, so the button covers padding and 14 stay free above it. Keep all three tied to this
 * value.
 */
const BUTTON_HEIGHT = 44;

export function DayCard({ today }: { today: TodayDailyTasks }) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const card = useRef<Capturable>(null);
  const counts = readCounts(today);
  const { done, total, progress, isAllDone } = counts;
  // These two totals matter only before the first task is done: they choose the body and fill it.
  const carts = readCounts(today[ABANDONED_CART]).total;
  const cashbacks = readCounts(today[WALLET_BALANCE_EXPIRY]).total;
  // With 5 tasks, none done and 2 abandoned carts this is true, and the card names the waiting
  // customers. With 3 tasks, none done and no such customers it is false, and the card shows
  // progress at zero instead.
  const isUntouched = done === 0 && carts + cashbacks > 0;

  function openList() {
    trackEvent(PL_TASKS_EVENTS.PL_TASKS_ENTRY_POINT, {
      sub_task_completed: done,
      total_sub_task: total,
      todayTaskProgress: progress,
    });
    navigate('PlTasks');
  }

  // Captures what lies inside CapturableView, so the button below it is not in the picture. If the
  // card is not mounted or the capture fails, the address is undefined and no post is opened.
  async function postResult() {
    const postImageUri = await card.current?.capture().catch(() => undefined);
    if (postImageUri) navigate('NayaPost', { postImageUri, createdFromTemplate: true });
  }

  // The two names are spelled out as a type, so that the translation key built from them stays a
  // known one.
  const title = (name: 'allTodayTasksCompleted' | 'doYourDailyTask') => (
    <Typography variant="subtitle_16" style={[taskStyles.white, taskStyles.filling]}>
      {t(`components/PlTaskHomeBanner/${name}`)}
    </Typography>
  );
  // Read only while tasks remain; once all are done the button has a label of its own.
  const wayOn = isUntouched ? 'viewCustomersList' : 'continueCompletingTask';

  return (
    <View style={styles.place}>
      <CapturableView ref={card} style={styles.card}>
        <Gradient stops={GREEN} diagonal />
        {isAllDone ? (
          <>
            <Touchable onPress={openList} style={[taskStyles.row, styles.title]}>
              {title('allTodayTasksCompleted')}
              <Icon name="forward" color={colors.white} />
            </Touchable>
            <View style={styles.body}>
              <AllDone counts={counts} />
            </View>
          </>
        ) : (
          <>
            <View style={[taskStyles.row, styles.title]}>{title('doYourDailyTask')}</View>
            <Pressable role="button" onPress={openList} style={styles.body}>
              {isUntouched ? (
                <WaitingCustomers carts={carts} cashbacks={cashbacks} />
              ) : (
                <UnderWay counts={counts} />
              )}
            </Pressable>
          </>
        )}
      </CapturableView>
      <Touchable
        onPress={isAllDone ? postResult : openList}
        style={[taskStyles.row, styles.button]}
      >
        <Typography variant="body_text_2" numberOfLines={1} style={styles.buttonText}>
          {t(`components/PlTaskHomeBanner/${isAllDone ? 'seeTodayCompletedTask' : wayOn}`)}
        </Typography>
        <Icon name="forward" size={18} strokeWidth={2.4} color={colors.darkGreen} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { margin: 16 },
  card: { borderRadius: 12, overflow: 'hidden' },
  title: { padding: 16, paddingBottom: 12 },
  body: { paddingHorizontal: 16, paddingBottom: BUTTON_HEIGHT / 2 + 14 },
  button: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: '83%',
    height: BUTTON_HEIGHT,
    marginTop: -BUTTON_HEIGHT / 2,
    paddingHorizontal: 12,
    borderRadius: BUTTON_HEIGHT / 2,
    backgroundColor: colors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
  buttonText: { flexShrink: 1, color: colors.darkGreen },
});
