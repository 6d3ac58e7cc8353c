import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CONTEST_EVENTS } from '@/analytics/eventGroups';
import { setContestResultViewed } from '@/api/contests';
import { useIsInView } from '@/behaviour/useIsInView';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { useTurnToOpen } from '@/components/ui/modals/modalHold';
import type { Capturable } from '@/components/ui/pictures/CapturableView';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { contestActions } from '@/store/slices/contest';
import { colors } from '@/theme/colors';

import { trackContestEvent } from '../../events';
import { Block } from '../Block';
import type { ContestWidgetProps } from '../widgetProps';
import { ResultCard } from './ResultCard';
import { ResultFullPage } from './ResultFullPage';

const OPENS_AFTER_MS = 200;
const FULL_PAGE = 'Result Full page';

export function MyPerformance(props: ContestWidgetProps<'MY_PERFORMANCE'>) {
  const { item, contest_id, hasShownResult, onResultShown } = props;
  const t = useT();
  const dispatch = useDispatch();
  const { navigate, isFocused } = useAppNavigation();
  const { run, isBusy } = useOneAtATime();
  const ask = useLatestQuestion();
  const card = useRef<Capturable>(null);
  const [visible, setVisible] = useState(false);
  const isInView = useIsInView();
  const isDue = useTurnToOpen(isInView && !item.contest_result_viewed && !hasShownResult);

  const report = (event: string, screen: string) =>
    trackContestEvent(event, {
      screen,
      level: item.level_reached,
      reward: item.rewards_earned,
      metric_name: 'Customers made',
      metric: item.customers_made,
    });

  const open = useEffectEvent(() => {
    setVisible(true);
    onResultShown();
    // If the service misses it, the page comes once more on the next visit.
    setContestResultViewed({ contestId: contest_id }).catch(() => {});
    report(CONTEST_EVENTS.RESULT_FULL_PAGE_LANDED, FULL_PAGE);
  });

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => open(), OPENS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isDue]);

  function close() {
    dispatch(contestActions.getContestDetailsContest.pending({ contest_id }));
    setVisible(false);
  }

  const share = (view: Capturable | null, screen: string) =>
    void run(async () => {
      const isWanted = ask();
      const postImageUri = await view?.capture();
      if (!postImageUri || !isWanted() || !isFocused()) return;
      report(CONTEST_EVENTS.RESULT_SHARED, screen);
      setVisible(false);
      navigate('NayaPost', { postImageUri, createdFromTemplate: true });
    });

  const shareButton = (
    <IconButton
      name="share"
      color={colors.light_text_yellow}
      label={t('screens/Contest/contestDetails/shareYourResult')}
      onPress={() => share(card.current, 'Contest details page')}
      style={styles.share}
    />
  );

  return (
    <Block title={t('screens/Contest/contestDetails/myPerformance')}>
      <ResultCard ref={card} result={item} corner={shareButton} />
      {visible && (
        <ResultFullPage
          result={item}
          isSharing={isBusy}
          onShare={(view) => share(view, FULL_PAGE)}
          onClose={close}
        />
      )}
    </Block>
  );
}

const styles = StyleSheet.create({ share: { width: 40, height: 40 } });
