import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { countOf, type WallPost } from '@/api/records/wall';
import { getUserPost } from '@/api/wall';
import { useLoad } from '@/behaviour/useLoad';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { usePaging } from '@/behaviour/usePaging';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { defaultMemberPicture } from '@/platform/settings';
import { unlessText } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';

import { TitleBar } from '../components/TitleBar';
import { kindOfCard, PostCard } from '../components/WallItem';
import { wallStyles } from '../components/wallStyles';
import { WallTexts } from '../hindi';
import { loadPosts, loadProfile } from '../loads';
import { useIsOwn, useOwnMember } from '../member';
import { NoPostPicture } from '../pictures';
import { uuidOf } from '../post';
import { ANY_PART_SHOWS, usePlayingVideo } from '../usePlayingVideo';
import { usePostActions } from '../usePostActions';
import { MemberProfileHeader } from './MemberProfileHeader';
import { PictureViewer } from './PictureViewer';

function useMemberPosts(userId: string) {
  const paging = usePaging<WallPost>({
    askPage: async (_offset, held) =>
      (await loadPosts(getUserPost(userId, held.at(-1)?.updated_at_ts))).posts,
    keyOf: uuidOf,
    isLast: () => false,
    outlastsEmptyReload: true,
    outlastsDay: true,
  });
  return { paging, actions: usePostActions(paging.update, { shareIndent: '  ' }) };
}

function MemberProfile({ userId, picture }: { userId: string; picture?: string | null }) {
  const isFocused = useIsFocused();
  const isOwn = useIsOwn(userId);
  const me = useOwnMember();
  const load = useLoad(() => loadProfile(userId));
  const { paging, actions } = useMemberPosts(userId);
  const video = usePlayingVideo();
  const [showsPicture, setShowsPicture] = useState(false);
  if (showsPicture && !isFocused) setShowsPicture(false);
  const largePicture = isOwn ? me.image : picture || load.data?.user.image;

  useOnReturn(() => {
    paging.reload();
    load.reload();
  });

  const countFollower = ({ is_follow }: { is_follow: boolean }) =>
    load.update((profile) => ({
      ...profile,
      follower_count: countOf(profile.follower_count) + (is_follow ? 1 : -1),
    }));

  return (
    <View style={wallStyles.screen}>
      <Loaded load={load}>
        {(profile) => (
          <PagedList
            paging={paging}
            keyExtractor={uuidOf}
            getItemType={kindOfCard}
            renderItem={({ item }) => (
              <PostCard item={item} video={video} actions={actions} isProfileScreen />
            )}
            ListHeaderComponent={
              <MemberProfileHeader
                userId={userId}
                profile={profile}
                onPressPicture={() => setShowsPicture(true)}
                onFollow={countFollower}
              />
            }
            empty={<EmptyView picture={<NoPostPicture />} title={WallTexts.noPosts} />}
            viewabilityConfig={ANY_PART_SHOWS}
            onViewableItemsChanged={video.stopUnlessInView}
            pullsToRefresh
          />
        )}
      </Loaded>
      {!isFocused && (
        <View style={[StyleSheet.absoluteFill, wallStyles.screen]}>
          <LoadingView />
        </View>
      )}
      {showsPicture && (
        <PictureViewer
          address={largePicture || defaultMemberPicture}
          onClose={() => setShowsPicture(false)}
        />
      )}
    </View>
  );
}

export function ProfileScreen() {
  const params = useRouteParams<'ProfileScreen'>();
  const userId = String(params.userId ?? '');
  const picture = unlessText(params.userData)?.data?.user_image;

  return (
    <View style={wallStyles.screen}>
      <TitleBar title={WallTexts.profile} />
      <MemberProfile key={userId} userId={userId} picture={picture} />
    </View>
  );
}
