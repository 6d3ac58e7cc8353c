import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WallComment, WallPost } from '@/api/records/wall';
import { setNotificationStatus } from '@/api/wall';
import { useLoad } from '@/behaviour/useLoad';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { type ListHandle, PagedList } from '@/components/ui/lists/PagedList';
import { Typography } from '@/components/ui/text/Typography';
import { unlessText } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';

import { MemberLine } from '../components/MemberLine';
import { PollComponent } from '../components/PollComponent';
import { PostHeader } from '../components/PostHeader';
import { PostMedia } from '../components/PostMedia';
import { TitleBar } from '../components/TitleBar';
import { SIDE_MARGIN, wallStyles } from '../components/wallStyles';
import { WallTexts } from '../hindi';
import { loadPost } from '../loads';
import { useMayComment } from '../member';
import { standingOf } from '../post';
import { usePlayingVideo } from '../usePlayingVideo';
import { CommentBar } from './CommentBar';
import { useComments } from './useComments';

function CommentRow({ comment, created_at, of_user }: WallComment) {
  return (
    <View style={wallStyles.ruled}>
      <View style={[wallStyles.row, styles.writer]}>
        <MemberLine member={of_user} time={created_at} />
      </View>
      <Typography variant="body_text_3" style={[wallStyles.text, styles.comment]}>
        {comment}
      </Typography>
    </View>
  );
}

function ShownPost({ post }: { post: WallPost }) {
  const video = usePlayingVideo();
  return (
    <>
      {post.type === 'poll' && <PollComponent activity={post} />}
      {post.type === 'post' && (
        <View style={wallStyles.card}>
          <PostHeader activity={post} />
          <PostMedia activity={post} video={video} />
        </View>
      )}
      <Typography role="heading" variant="title_18" style={styles.heading}>
        {WallTexts.comments}
      </Typography>
    </>
  );
}

function PostWithComments({ post }: { post: WallPost }) {
  const { comments, arrived, send } = useComments(post);
  const mayComment = useMayComment();
  const list = useRef<ListHandle>(null);

  // Below a tall picture, nobody would see that the comment has arrived.
  useEffect(() => {
    if (arrived > 0) list.current?.showFirstRow();
  }, [arrived]);

  return (
    <>
      <PagedList
        ref={list}
        paging={{ rows: comments }}
        // Counted from the oldest, a comment keeps its key when a new one comes.
        keyExtractor={(_comment, index) => String(comments.length - index)}
        renderItem={({ item }) => <CommentRow {...item} />}
        ListHeaderComponent={<ShownPost post={post} />}
        empty={<EmptyView compact message="No comments to show" />}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      />
      {mayComment && standingOf(post) === 'open' && <CommentBar postId={post.uuid} onSend={send} />}
    </>
  );
}

export function CommentsScreen() {
  const { activity, postId = '', sender, notificationId } = useRouteParams<'CommentsScreen'>();
  const given = unlessText(activity);
  const load = useLoad(() => loadPost(postId), [postId], { enabled: !given });
  const draw = (post: WallPost) => <PostWithComments key={post.uuid} post={post} />;

  useEffect(() => {
    if (sender === 'NOTIFICATION_SCREEN' && notificationId)
      setNotificationStatus(notificationId).catch(() => {});
  }, [sender, notificationId]);

  return (
    <AboveKeyboard style={wallStyles.screen}>
      <TitleBar title={WallTexts.post} />
      {given ? draw(given) : <Loaded load={load}>{draw}</Loaded>}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: SIDE_MARGIN, paddingTop: SIDE_MARGIN },
  writer: { paddingBottom: 4 },
  comment: { paddingLeft: 63 },
});
