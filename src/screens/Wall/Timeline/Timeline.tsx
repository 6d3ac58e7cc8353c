/*
 * Puts the community feed on the screen: the header, then either the notice of a disabled wall or
 * the paged list with the button for a new post. useFeed supplies the pages and the news that
 * comes with them, and the post actions write their changes back through its paging.update. The
 * list reports the posts in view twice over, by separate rules: once for impressions and once to
 * stop a playing video that has left the screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { debounce } from '@/behaviour/debounce';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Icon } from '@/components/ui/icons/Icon';
import { type ListHandle, PagedList } from '@/components/ui/lists/PagedList';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { kindOfCard, WallItem } from '../components/WallItem';
import { wallStyles } from '../components/wallStyles';
import { FEED_GROUP, useOwnMember } from '../member';
import { MaintenancePicture } from '../pictures';
import { uuidOf } from '../post';
import { ANY_PART_SHOWS, usePlayingVideo } from '../usePlayingVideo';
import { usePostActions } from '../usePostActions';
import { FeedHeader } from './FeedHeader';
import { useFeed } from './useFeed';
import { useImpressions } from './useImpressions';

/**
 * Taps that follow each other within this time count as one, and the last of them wins, even
 * across different posts.
 */
const LIKE_PAUSE_MS = 200;

function WallDisabledNotice() {
  const t = useT();
  return (
    <EmptyView picture={<MaintenancePicture />} title={t('screens/Wall/index/wallDisabled')} />
  );
}

function WritePostButton() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { id } = useOwnMember();

  function write() {
    trackEvent(TIMELINE_EVENTS.NEW_POST_CLICKED, {});
    navigate('NayaPost', { userId: id, feedGroup: FEED_GROUP });
  }

  return (
    <Touchable onPress={write} style={styles.write}>
      <Icon name="plus" size={20} strokeWidth={2.6} color={colors.white} />
      <Typography variant="subtitle_16" style={styles.writeText}>
        {t('screens/Wall/index/writePost')}
      </Typography>
    </Touchable>
  );
}

/** A picture that the wall is opened with goes on to the composer. */
function usePictureForComposer() {
  const { postImageUri } = useRouteParams<'Timeline'>();
  const { navigate } = useAppNavigation();
  // Reads the current picture and navigate without making them dependencies, so a new navigate
  // function alone does not open the composer again.
  const handOn = useEffectEvent(() =>
    navigate('NayaPost', { postImageUri, createdFromTemplate: true }),
  );

  useEffect(() => {
    if (!postImageUri) return;
    // At a cold start the navigator is ready only after its first screen's effects.
    const timer = setTimeout(() => handOn());
    // Cancels the step when the screen goes away or another picture arrives before the timer
    // fires.
    return () => clearTimeout(timer);
  }, [postImageUri]);
}

export function Timeline() {
  const { paging, isDisabled, unread, refreshes } = useFeed();
  const isFocused = useIsFocused();
  const list = useRef<ListHandle>(null);
  const video = usePlayingVideo();
  const { viewabilityConfig, reportSeen } = useImpressions();
  const atOnce = usePostActions(paging.update);
  // Kept in state so that one debounced function lasts through all renders. A new one at each
  // render would have its own timer and let quick taps through. It holds on to the first render's
  // handler, which therefore must not rely on values from later renders.
  const [onToggleReaction] = useState(() => debounce(atOnce.onToggleReaction, LIKE_PAUSE_MS));
  const actions = { ...atOnce, onToggleReaction };

  usePictureForComposer();
  // An enabled feed is left as it is on return, with its posts and place in the list. A disabled
  // one is asked for again, in case the wall is back.
  useOnReturn(() => {
    if (isDisabled) paging.startOver();
  });
  // Counts one landing for each mount; coming back from another screen adds none.
  useEffect(() => trackEvent(TIMELINE_EVENTS.WALL_LANDING, {}), []);
  // After a refresh or a change of focus, the posts on view may need reporting although nothing
  // was scrolled. The list is absent while the wall is disabled, hence the optional call.
  useEffect(() => list.current?.tellInView(), [refreshes, isFocused]);

  return (
    <View style={wallStyles.screen}>
      <FeedHeader unread={unread} isDisabled={isDisabled} />
      {isDisabled ? (
        <WallDisabledNotice />
      ) : (
        <>
          <PagedList
            ref={list}
            paging={paging}
            keyExtractor={uuidOf}
            getItemType={kindOfCard}
            renderItem={({ item }) => <WallItem item={item} video={video} actions={actions} />}
            viewabilityConfigCallbackPairs={[
              {
                viewabilityConfig,
                // Posts behind another screen do not count as seen. They are told again once the
                // focus is back.
                onViewableItemsChanged: (inView) => isFocused && reportSeen(inView),
              },
              {
                viewabilityConfig: ANY_PART_SHOWS,
                onViewableItemsChanged: video.stopUnlessInView,
              },
            ]}
            contentContainerStyle={styles.roomForButton}
            onEndReachedThreshold={2}
            pullsToRefresh
          />
          <WritePostButton />
        </>
      )}
    </View>
  );
}

/**
 * The button is 44 high and sits 16 above the edge, 60 in all, so a bottom padding of 64 lets the
 * last card scroll clear of it.
 */
const styles = StyleSheet.create({
  roomForButton: { paddingBottom: 64 },
  write: {
    position: 'absolute',
    bottom: 16,
    alignSelf: 'center',
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 16,
    paddingRight: 20,
    borderRadius: 22,
    backgroundColor: colors.primary,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
  writeText: { color: colors.white },
});
