import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { brownLogisticsEvents } from '@/analytics/eventGroups';
import type { BrownLogisticsConfig } from '@/api/records/brownLogistics';
import { useFollow } from '@/behaviour/useFollow';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { Icon } from '@/components/ui/icons/Icon';
import { Pulse } from '@/components/ui/motion/Pulse';
import { type TopTab, TopTabs } from '@/components/ui/pagers/TopTabs';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { getBrownLogisticsType, selectBrownConfig } from '@/store/slices/brown';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { AcceptedRequestsTab } from './AcceptedRequestsTab';
import { AllRequestsTab } from './AllRequestsTab';
import { LogisticsInfoModal } from './LogisticsInfoModal';
import { LogisticsInfoVideo } from './LogisticsInfoVideo';
import { AddressWarningPopup } from './popups';
import { BrownLogisticsTabs, type TabName } from './programme';

/** An accepted offer adds to the earnings, a delivered one takes off. */
const EARNINGS = ['deliveries'] as const;

const { ALL_REQUEST, ACCEPTED_REQUEST } = BrownLogisticsTabs;

function BrownLogisticsLoader() {
  const t = useT();
  return (
    <View aria-busy style={[styles.screen, styles.loader]}>
      <Pulse size={250}>
        <Icon name="truck" size={48} color={colors.white} />
      </Pulse>
      <Typography variant="body_text_3" style={styles.wait}>
        {t('screens/BrownLogistics/pleaseWait')}
      </Typography>
    </View>
  );
}

type Notice = 'info' | 'warning';

function noticesIn(config: BrownLogisticsConfig) {
  const notices: Notice[] = [];
  if (config.show_brown_logistics_info) notices.push('info');
  if (config.show_address_warning) notices.push('warning');
  return notices;
}

/**
 * Each comes once a visit, the second when the first has been closed. The configuration loads again
 * after each offer, and must open none over the list.
 */
function useNotices(config: BrownLogisticsConfig) {
  const [open, setOpen] = useState<Notice>();
  const [seen, setSeen] = useState<readonly Notice[]>([]);
  const next = noticesIn(config).find((notice) => !seen.includes(notice));

  function showNext() {
    setOpen(next);
    if (next) setSeen([...seen, next]);
  }
  if (next && seen.length === 0) showNext();

  const hasShownInfo = seen.includes('info');
  useEffect(() => {
    if (hasShownInfo) trackEvent(brownLogisticsEvents.info_page_default, {});
  }, [hasShownInfo]);

  const showing = (notice: Notice) => ({
    visible: open === notice,
    setVisible(isVisible: boolean) {
      if (isVisible) setOpen(notice);
      // A second tap on its way out must not close the next one.
      else if (open === notice) showNext();
    },
  });
  return { info: showing('info'), warning: showing('warning') };
}

type ProgrammeProps = {
  config: BrownLogisticsConfig;
  /** Given while the configuration has not come: its figures are unknown then. */
  onRetry?: () => void;
};

function Programme({ config, onRetry }: ProgrammeProps) {
  const t = useT();
  const [tab, setTab] = useState<TabName>(ALL_REQUEST);
  const notices = useNotices(config);
  const info = config.metadata?.logistics_info;

  const named = (name: TabName): Omit<TopTab<TabName>, 'content'> => ({
    name,
    label: (isShown) => (
      <Typography
        variant={isShown ? 'subtitle_16' : 'body_text_1'}
        style={[styles.tab, isShown && styles.shownTab]}
      >
        {t(`screens/BrownLogistics/${name}`)}
      </Typography>
    ),
  });

  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle={t('screens/BrownLogistics/title')} numberOfLines={1} />
      <LogisticsInfoVideo
        videoInfo={tab === ALL_REQUEST ? info?.video1 : info?.video2}
        enableLogisticsInfoModal={() => notices.info.setVisible(true)}
      />
      <TopTabs
        tabs={[
          { ...named(ALL_REQUEST), content: <AllRequestsTab config={config} onRetry={onRetry} /> },
          { ...named(ACCEPTED_REQUEST), content: <AcceptedRequestsTab /> },
        ]}
        indicatorStyle={styles.indicator}
        onChange={setTab}
      />
      <AddressWarningPopup {...notices.warning} warning={info?.warning_popup} />
      <LogisticsInfoModal {...notices.info} currentTabName={tab} modalInfo={info?.modal} />
    </View>
  );
}

/** The partner programme: orders that are offered to the leader for delivery. */
export function BrownLogistics() {
  const dispatch = useDispatch();
  const { data, api } = useAppSelector(selectBrownConfig);
  const ask = () => void dispatch(getBrownLogisticsType.pending());
  useEffect(() => void dispatch(getBrownLogisticsType.pending()), [dispatch]);
  useFollow(EARNINGS, ask, {
    askedAt: api.askedAt,
    asksOnOpening: true,
    // Before it has come, asking again would put the loader over the offers that she is answering.
    enabled: !!api.fetched,
  });

  if (api.pending && !api.fetched) return <BrownLogisticsLoader />;
  return <Programme config={data} onRetry={api.fetched ? undefined : ask} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  loader: { alignItems: 'center', justifyContent: 'center', padding: 24 },
  wait: { marginTop: -20, textAlign: 'center', color: colors.lightBlack },
  tab: { textAlign: 'center', color: colors.mediumBlack },
  shownTab: { fontFamily: fontFamily.bold, color: colors.plain_green },
  indicator: { backgroundColor: colors.plain_green },
});
