/*
 * Offers a link to the training playlist and opens it in the video app where the device has it, or
 * else at its web address. A press is tracked before the device is asked anything, so it counts
 * even if opening fails.
 */
import { StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { reportError } from '@/analytics/crashReports';
import { CAROUSEL_WALKTHROUGH } from '@/analytics/eventGroups';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { links } from '@/platform/links';
import { trainingPlaylistAppLink, trainingPlaylistWebLink } from '@/platform/settings';
import { colors } from '@/theme/colors';

const VIDEO_ICON =
  'M6 5h12a4 4 0 0 1 4 4v6a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4V9a4 4 0 0 1 4-4zm4 4v6l5-3z';

async function openPlaylist() {
  trackEvent(CAROUSEL_WALKTHROUGH.YOUTUBE_LINK_CLICKED);
  // A failed check counts as "no app", so the web address is still tried.
  const hasApp = await links.canOpenURL(trainingPlaylistAppLink).catch(() => false);
  // Nothing waits on the press handler, so a failure is caught here and reported instead of being
  // left as an unhandled rejection.
  await links
    .openURL(hasApp ? trainingPlaylistAppLink : trainingPlaylistWebLink)
    .catch(reportError);
}

export function PlaylistLink() {
  const t = useT();
  return (
    <Pressable role="link" onPress={openPlaylist} style={styles.link}>
      <Icon path={VIDEO_ICON} color={colors.primary} />
      <Typography variant="subtitle_16" style={styles.label}>
        {t('components/onBoarding/WalkThrough/clickOnYouTube')}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  label: { flexShrink: 1, color: colors.primary },
});
