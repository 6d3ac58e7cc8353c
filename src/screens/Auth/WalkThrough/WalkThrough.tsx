/*
 * Introduces the app in a pager of slides that come from the settings in the store, turning by
 * itself or by swipe. The pager reports its page, and that number decides which controls appear:
 * "Skip" before the last page, the playlist link on the first, and the start button on the last.
 * Both ways out ask for a user sync and send their own event; a failed sync is shown in a dialog
 * above the pages.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CAROUSEL_WALKTHROUGH } from '@/analytics/eventGroups';
import type { SlidePicture } from '@/api/records/boot';
import { SyncFailedDialog } from '@/components/sync/SyncFailedDialog';
import { useUserSync } from '@/components/sync/useUserSync';
import { Button } from '@/components/ui/buttons/Button';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Pager } from '@/components/ui/pagers/Pager';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { HeaderWordmark } from '@/components/ui/pictures/HeaderWordmark';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectAppSettings } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';
import { width as windowWidth } from '@/theme/windowMetrics';

import { PlaylistLink } from './PlaylistLink';

const TURN_EVERY_MS = 5000;
/**
 * Counted from zero, so this is the third page. It is fixed and doesn't follow the number of
 * slides in the settings.
 */
const LAST_PAGE = 2;

/**
 * The size comes with the picture from the settings. The styles cap it at the width of the page
 * and let it shrink, and "contain" keeps the proportions when that happens.
 */
function Picture({ image, width, height }: SlidePicture) {
  return (
    <CachedImage source={image} resizeMode="contain" style={[styles.picture, { width, height }]} />
  );
}

/** Leaving opens no screen: it asks for a user sync, and the gate picks what comes next. */
export function WalkThrough() {
  const t = useT();
  // Missing settings give an empty pager, and "Skip" still works because the page stays at 0.
  const slides = useAppSelector(selectAppSettings).WALKTHROUGH?.images ?? [];
  const { sync, isSyncing, syncFailure } = useUserSync();
  const [page, setPage] = useState(0);

  function skip() {
    sync();
    // Events count pages from one, so a skip on the first page sends 1.
    trackEvent(CAROUSEL_WALKTHROUGH.WALKTHORUGH_SKIPPED, { carousel_number: page + 1 });
  }

  function getStarted() {
    sync();
    trackEvent(CAROUSEL_WALKTHROUGH.GET_STARTED);
  }

  // Built out here because it needs the sync state, and placed further down on the slide that
  // holds several pictures. While the sync runs the button shows progress and refuses further
  // presses.
  const earnNow = (
    <Button
      btnText={t('components/onBoarding/WalkThrough/earnNow')}
      buttonWidth="100%"
      borderRadius={12}
      containerStyle={styles.earnNow}
      isSubmitting={isSyncing}
      disallowClickWhileSubmitting
      onPress={getStarted}
    />
  );

  // A slide is either one picture or an array of them, and flattening turns both into a list. The
  // same difference picks the control below: an array gets the start button, a single picture the
  // playlist link. Both also depend on the current page, so a control disappears from its slide
  // once another page is showing.
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <HeaderWordmark />
        {page < LAST_PAGE ? (
          <Pressable role="button" onPress={skip}>
            <Typography variant="entityHeading" style={styles.skip}>
              {t('components/onBoarding/WalkThrough/skip')}
            </Typography>
          </Pressable>
        ) : (
          isSyncing && <Spinner size="small" style={styles.spinner} />
        )}
      </View>
      <Pager
        testID="walkthrough"
        style={styles.pager}
        autoplayMs={TURN_EVERY_MS}
        onPageChange={setPage}
        dots={{ row: styles.bars, dot: styles.bar }}
      >
        {slides.map((slide, index) => (
          <View key={index} style={styles.page}>
            {[slide].flat().map((picture, place) => (
              <Picture key={place} {...picture} />
            ))}
            <View style={styles.action}>
              {Array.isArray(slide)
                ? page === LAST_PAGE && earnNow
                : page === 0 && <PlaylistLink />}
            </View>
          </View>
        ))}
      </Pager>
      <SyncFailedDialog {...syncFailure} />
    </View>
  );
}

/**
 * Three bars share the window: at a width of 360 each is 360 / 3 - 15 = 105, so together they take
 * 315, and the row's side padding adds 24. They may still shrink if the row gets tighter.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 20,
    paddingRight: 4,
  },
  skip: { marginTop: 10, color: colors.primary },
  spinner: { marginRight: 16 },
  pager: { flex: 1 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 20 },
  picture: { maxWidth: '100%', flexShrink: 1, borderRadius: 16 },
  // Keeps its room when empty, so that the pictures don't jump as the page turns.
  action: { alignSelf: 'stretch', alignItems: 'center', minHeight: 50 },
  earnNow: { alignSelf: 'stretch' },
  bars: { paddingVertical: 16, paddingHorizontal: 12 },
  bar: { width: windowWidth / 3 - 15, height: 4, flexShrink: 1 },
});
