/*
 * Shows the page for a wall that has failed, with a picture, a message and a button that navigates
 * to the feed. It loads nothing itself, so it needs no data from the service to appear.
 */
import { useEffect } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { Button } from '@/components/ui/buttons/Button';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { wallStyles } from './components/wallStyles';
import { BrokenWallPicture } from './pictures';

export function TimelineCrash() {
  const t = useT();
  const { navigate } = useAppNavigation();
  // The empty dependency list reports the crash once per mount, not at each render.
  useEffect(() => trackEvent(TIMELINE_EVENTS.WALL_CRASH, {}), []);

  return (
    <EmptyView
      picture={<BrokenWallPicture />}
      title={t('screens/TimelineCrash/somethingWentWrong')}
      style={wallStyles.screen}
    >
      <Button
        btnText={t('screens/TimelineCrash/tryAgain')}
        buttonWidth={200}
        height={55}
        onPress={() => navigate('Timeline')}
      />
    </EmptyView>
  );
}
