import { View } from 'react-native';

import type { WallPost } from '@/api/records/wall';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { firstAttachment } from '../post';
import type { PlayingVideo } from '../usePlayingVideo';
import type { PostActions } from '../usePostActions';
import { PollComponent } from './PollComponent';
import { PostActionBar } from './PostActionBar';
import { PostHeader } from './PostHeader';
import { PostMedia } from './PostMedia';
import { wallStyles } from './wallStyles';

type Props = { item: WallPost; video: PlayingVideo; actions: PostActions };

/** Cards of one kind are recycled among themselves. */
export const kindOfCard = (post: WallPost) => firstAttachment(post)?.type ?? post.type;

export function PostCard(props: Props & { isProfileScreen?: boolean }) {
  const { item, video, actions, isProfileScreen } = props;
  const { navigate } = useAppNavigation();

  return (
    <View role="article" style={wallStyles.card}>
      <PostHeader activity={item} isProfileScreen={isProfileScreen} />
      <PostMedia
        activity={item}
        video={video}
        onPressText={() => navigate('CommentsScreen', { activity: item })}
      />
      <PostActionBar
        activity={item}
        actions={actions}
        disableShare={firstAttachment(item)?.type === 'video'}
      />
    </View>
  );
}

export function WallItem(props: Props) {
  const { item, actions } = props;
  // A recycled row starts afresh with another poll.
  if (item.type === 'poll')
    return <PollComponent key={item.uuid} activity={item} actions={actions} />;
  return item.type === 'post' ? <PostCard {...props} /> : null;
}
