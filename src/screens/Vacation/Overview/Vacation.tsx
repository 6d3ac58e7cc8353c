import { ScrollView, StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { VACATION_EVENTS } from '@/analytics/eventGroups';
import { useLoad } from '@/behaviour/useLoad';
import { LoaderButton } from '@/components/ui/buttons/LoaderButton';
import { Icon } from '@/components/ui/icons/Icon';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { BottomBar } from '../components/BottomBar';
import { isNewToLeave } from '../components/history';
import { LeaveBalanceCard } from '../components/LeaveBalanceCard';
import { type LeaveProps, LeaveScreen } from '../components/LeaveScreen';
import { HorizontalOrdersList } from '../VacationOrdersList/HorizontalOrdersList';
import { askLeaveOrders } from '../VacationOrdersList/leaveOrders';
import { PreviousLeaves } from './PreviousLeaves';
import { RulesPreviewCard, SeeRulesButton } from './rules';
import { UpcomingLeaves } from './UpcomingLeaves';

/** The leave that is left, ahead and behind, and the orders that came in meanwhile. */
export function Vacation() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const strip = useLoad(async () => ({ data: (await askLeaveOrders(0)).orders }), [], {
    follows: ['orders', 'leave'],
  });

  function draw({ details, hint }: LeaveProps) {
    const Rules = isNewToLeave(details) ? RulesPreviewCard : SeeRulesButton;

    function openCalendar() {
      hint.closeSoon();
      navigate('VacationCalendar');
      trackEvent(VACATION_EVENTS.LEAVE_SELECT);
    }

    return (
      <>
        <ScrollView contentContainerStyle={styles.body}>
          <LeaveBalanceCard details={details} hint={hint} />
          <Rules rules={details.terms_and_conditions} />
          <UpcomingLeaves details={details} hint={hint} />
          <PreviousLeaves details={details} />
          <HorizontalOrdersList orders={strip.data ?? []} onEndReached={strip.reload} />
        </ScrollView>
        <BottomBar>
          <LoaderButton
            text={t('screens/Vacation/index/markLeave')}
            icon={<Icon name="calendar" size={20} color={colors.white} />}
            onPress={openCalendar}
          />
        </BottomBar>
      </>
    );
  }

  return <LeaveScreen opensAfresh>{draw}</LeaveScreen>;
}

const styles = StyleSheet.create({ body: { paddingBottom: 16 } });
