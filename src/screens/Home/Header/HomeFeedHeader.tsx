import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { TrackEvent } from '@/analytics/AnalyticsTracker';
import { useOnView } from '@/behaviour/useOnView';
import { HomeSearch } from '@/components/homeHeader/HomeSearch';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { handleAppLink } from '@/store/slices/deepLink';

import { LeaderStoreHeader } from './LeaderStoreHeader';

/** A link that came before sign-in, or before Home stood, opens at the first focus. */
function useWaitingAppLink() {
  const dispatch = useDispatch();
  const wasOpened = useRef(false);

  useOnView(() => {
    if (wasOpened.current) return;
    wasOpened.current = true;
    dispatch(handleAppLink());
  });
}

type Props = { showOtherSections: boolean; trackEvent: TrackEvent };

export function HomeFeedHeader({ showOtherSections, trackEvent }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  useWaitingAppLink();

  return (
    <>
      <HomeSearch
        showOtherSections={showOtherSections}
        rightIcon={
          <IconButton
            name="wallet"
            size={26}
            label={t('screens/Home/HomeSearch/wallet')}
            style={styles.wallet}
            onPress={() => navigate('Savlo')}
          />
        }
      />
      <LeaderStoreHeader showOtherSections={showOtherSections} trackEvent={trackEvent} />
    </>
  );
}

const styles = StyleSheet.create({ wallet: { width: '15%' } });
