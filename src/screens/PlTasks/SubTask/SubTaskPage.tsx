import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  ABANDONED_CART,
  PROMOTION,
  type TaskCounts,
  type TaskType,
  WALLET_BALANCE_EXPIRY,
} from '@/api/records/task';
import { BackButton } from '@/components/ui/buttons/BackButton';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { RingSpinner } from '@/components/ui/feedback/RingSpinner';
import { Gradient } from '@/components/ui/pictures/Gradient';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { loadedRecord } from '@/store/entities';
import { useAppSelector } from '@/store/hooks';
import { selectPlTask } from '@/store/slices/plTask';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';

import { CountBar } from '../gauges';
import { KINDS } from '../kinds';
import { TaskIcon } from '../pictures';
import { taskStyles } from '../taskStyles';
import { useTaskLoad } from '../useTaskLoad';
import { TipCaraousel } from './TipCaraousel';

const THE_SHEET_TOP = [1];

const LOOKS = {
  [ABANDONED_CART]: { heading: 'cartScreenMessage', icon: 'interestedCustomer', tint: '#F2E8E1' },
  [WALLET_BALANCE_EXPIRY]: { heading: 'walletScreen', icon: 'wallet', tint: '#F2E8E1' },
  [PROMOTION]: { heading: 'promotionScreen', icon: 'promotion', tint: '#E1F1EB' },
} as const;

function loadPage(subtype: TaskType) {
  const { tips, data, reasons } = KINDS[subtype];
  for (const entry of [tips, data, reasons]) if (entry) store.dispatch(entry.request.pending());
}

function TopBar({ counts }: { counts: TaskCounts | null | undefined }) {
  const { goBack } = useAppNavigation();
  return (
    <View style={[taskStyles.row, styles.topBar]}>
      <BackButton onPress={goBack} />
      <View style={taskStyles.filling}>
        <CountBar counts={counts} />
      </View>
    </View>
  );
}

/** The page of one kind of task: it loads that kind's entries, and its children are the cards. */
export function SubTaskPage({ subtype, children }: PropsWithChildren<{ subtype: TaskType }>) {
  const t = useT();
  const { heading, icon, tint } = LOOKS[subtype];
  const status = loadedRecord(useAppSelector(KINDS[subtype].tips.select));
  const { pending, fetched, error, askedAt } = useAppSelector(
    (state) => KINDS[subtype].data.select(state).api,
  );
  const lacksPart = useAppSelector((state) =>
    Object.values(KINDS[subtype]).some((entry) => entry?.select(state).api.error),
  );
  const isThanking = useAppSelector((state) => Boolean(selectPlTask(state).snackbar));
  const load = useTaskLoad(() => loadPage(subtype), {
    hasFailed: fetched && lacksPart,
    alsoAskedAt: askedAt,
    // What has just been marked is loaded by the button of the thanks.
    isPaused: isThanking,
  });

  return (
    <View style={taskStyles.screen}>
      <TopBar counts={status?.data} />
      <ScrollView showsVerticalScrollIndicator={false} stickyHeaderIndices={THE_SHEET_TOP}>
        <View style={styles.header}>
          <Gradient stops={[{ color: colors.white }, { color: tint }]} />
          <View style={[taskStyles.row, styles.heading]}>
            <Typography role="heading" variant="title_20" style={taskStyles.filling}>
              {t(`components/PlSubTask/${heading}`)}
            </Typography>
            <TaskIcon name={icon} size={64} />
          </View>
          <TipCaraousel subtype={subtype} status={status} />
        </View>
        <View style={taskStyles.sheet}>
          <View style={taskStyles.handle} />
        </View>
        <View style={styles.cards}>
          {children}
          {!fetched && pending && (
            <View style={styles.spinner}>
              <RingSpinner />
            </View>
          )}
          {!fetched && error && <FailedLoad compact onRetry={load} />}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  topBar: { height: 56, paddingRight: 16 },
  header: { marginBottom: -12, paddingBottom: 24 },
  heading: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
  cards: { paddingTop: 4 },
  spinner: { height: 200, alignItems: 'center' },
});
