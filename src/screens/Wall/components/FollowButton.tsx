import { StyleSheet } from 'react-native';

import type { Id } from '@/api/reply';
import { followUser, unfollowUser } from '@/api/wall';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useAppSelector } from '@/store/hooks';
import { selectIsFollowing } from '@/store/slices/wall';
import { colors } from '@/theme/colors';

import { notePress } from '../following';
import { WallTexts } from '../hindi';
import { useIsOwn } from '../member';

type Props = {
  userId: Id;
  /** The flag of the record shown. It counts only while the store knows none. */
  is_follow?: boolean;
  button_type?: 'Filled';
  onClickCallback?: (change: { is_follow: boolean }) => void;
};

const LOOKS = {
  following: { ink: '#00000086', borderColor: '#0002', backgroundColor: 'transparent' },
  plain: { ink: colors.primary, borderColor: colors.primary, backgroundColor: 'transparent' },
  Filled: { ink: colors.white, borderColor: colors.primary, backgroundColor: colors.primary },
};

/** In a recycled row it takes the row's key, so that it starts afresh with it. */
export function FollowButton({ userId, is_follow, button_type, onClickCallback }: Props) {
  const isOwn = useIsOwn(userId);
  const isFollowing = useAppSelector((state) => selectIsFollowing(state, userId)) ?? !!is_follow;
  const { run, isBusy } = useOneAtATime();
  if (isOwn) return null;

  async function toggle() {
    if (!(await ifAccepted(isFollowing ? unfollowUser(userId) : followUser(userId)))) return;
    notePress(userId, !isFollowing);
    onClickCallback?.({ is_follow: !isFollowing });
  }

  const { ink, ...frame } = LOOKS[isFollowing ? 'following' : (button_type ?? 'plain')];
  return (
    <Touchable
      // Once she follows, it means the opposite: that is another button.
      key={String(isFollowing)}
      aria-busy={isBusy}
      hitSlop={8}
      onPress={() => run(toggle)}
      style={[styles.button, frame, isBusy && styles.busy]}
    >
      <Icon name={isFollowing ? 'check' : 'plus'} size={14} strokeWidth={3} color={ink} />
      <Typography variant="body_text_4" style={{ color: ink }}>
        {isFollowing ? WallTexts.isFollowed : WallTexts.follow}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 81,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderWidth: 1,
    borderRadius: 8,
  },
  busy: { opacity: 0.5 },
});
