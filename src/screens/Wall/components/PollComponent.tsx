import { StyleSheet, View } from 'react-native';

import type { WallPost } from '@/api/records/wall';
import type { Id } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { Avatar } from '@/components/profile/Avatar';
import { Shimmer } from '@/components/ui/feedback/Shimmer';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { readDate } from '@/i18n/dates';
import { useAppSelector } from '@/store/hooks';
import { selectConfig } from '@/store/slices/configReducer';
import { selectPoll } from '@/store/slices/wall';

import { useIsRunning } from '../clock';
import { textOf } from '../post';
import type { PostActions } from '../usePostActions';
import { PollBody } from './PollBody';
import { PostActionBar } from './PostActionBar';
import { loadPoll } from './usePollVote';
import { SIDE_MARGIN, wallStyles } from './wallStyles';

/** Without `actions` the card has no bar of counters. */
type Props = { activity: WallPost; actions?: PostActions };

function PollSkeleton() {
  return (
    <View testID="poll_skeleton" style={wallStyles.card}>
      <View style={wallStyles.row}>
        <Shimmer width={48} height={48} round />
        <View style={styles.lines}>
          <Shimmer width={140} height={14} />
          <Shimmer width={200} height={10} />
        </View>
      </View>
      <View style={[styles.lines, styles.skeletonBody]}>
        <Shimmer width="80%" height={18} />
        <Shimmer width="100%" height={40} />
        <Shimmer width="100%" height={40} />
        <Shimmer width={100} height={12} />
      </View>
    </View>
  );
}

function PollHeader({ author, created_at, poll }: WallPost) {
  const t = useT();
  const end = readDate(poll?.end_time)?.toLocaleDateString('en', {
    day: '2-digit',
    month: 'short',
  });
  const details = [author?.city, end && t('screens/Wall/components/PollComponent/endTime') + end];

  return (
    <View style={wallStyles.row}>
      <Avatar address={author?.image} size={48} />
      <View style={styles.words}>
        <Typography variant="subtitle_16" numberOfLines={1}>
          {author?.name ?? 'Pelorin'}
        </Typography>
        {!!(author?.city || created_at) && (
          <Typography variant="caption_2" style={wallStyles.grey}>
            {details.filter(Boolean).join('  •  ')}
          </Typography>
        )}
      </View>
    </View>
  );
}

function PollCard({ activity, actions, pollId }: Props & { pollId: Id }) {
  const { isLoading } = useLoad(() => loadPoll(pollId), [], { outlastsDay: true });
  const stored = useAppSelector((state) => selectPoll(state, pollId));
  const text = textOf(activity);

  if (isLoading) return <PollSkeleton />;
  if (!stored?.poll) return null;
  return (
    <View role="article" style={wallStyles.card}>
      <PollHeader {...activity} />
      {!!text && (
        <Typography variant="body_text_1" style={wallStyles.text}>
          {text}
        </Typography>
      )}
      <PollBody pollId={pollId} stored={stored} />
      {actions && <PostActionBar activity={activity} actions={actions} disableShare />}
    </View>
  );
}

/** A poll while it runs, and while the service has polls switched on. */
export function PollComponent(props: Props) {
  const { poll } = props.activity;
  const isEnabled = useAppSelector((state) => selectConfig(state).enableWallPolls);
  const isRunning = useIsRunning(poll);
  if (!isEnabled || !isRunning || !poll?.id) return null;
  return <PollCard {...props} pollId={poll.id} />;
}

const styles = StyleSheet.create({
  words: { flex: 1 },
  lines: { gap: 10 },
  skeletonBody: { padding: SIDE_MARGIN },
});
