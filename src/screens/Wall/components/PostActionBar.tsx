import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { type Count, countOf, type WallPost } from '@/api/records/wall';
import { listOf } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { defaultMemberPicture } from '@/platform/settings';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors, designationColors } from '@/theme/colors';

import { WallTexts } from '../hindi';
import { useMayComment, useOwnMember } from '../member';
import { eventFieldsOf, standingOf } from '../post';
import type { PostActions } from '../usePostActions';
import { InitialsAvatar } from './InitialsAvatar';
import { SIDE_MARGIN, wallStyles } from './wallStyles';

const { liked, notLiked } = designationColors.like;

type CounterProps = {
  of: 'likes' | 'comments' | 'shares';
  count: Count | undefined;
  isChosen?: boolean;
  disabled?: boolean;
  onPress: () => void;
  children: ReactNode;
};

function Counter({ of, isChosen, disabled, onPress, children, ...props }: CounterProps) {
  const t = useT();
  const count = countOf(props.count);
  return (
    <Touchable
      aria-label={t(`screens/Wall/labels/${of}`, { count })}
      {...(of === 'likes' && { role: 'checkbox', 'aria-checked': isChosen })}
      disabled={disabled}
      onPress={onPress}
      style={styles.counter}
    >
      {children}
      <Typography variant="body_text_4" style={{ color: isChosen ? liked : notLiked }}>
        {count}
      </Typography>
    </Touchable>
  );
}

type Props = { activity: WallPost; actions: PostActions; disableShare?: boolean };

export function PostActionBar({ activity, actions, disableShare }: Props) {
  const { navigate } = useAppNavigation();
  const me = useOwnMember();
  const mayComment = useMayComment();
  const isLiked = Boolean(activity.has_user_liked);
  const isOpen = standingOf(activity) === 'open';
  const fields = eventFieldsOf(activity);
  const counterFields = { screen: '', ...fields };

  function like() {
    actions.onToggleReaction(isLiked ? 'unlike' : 'like', activity.uuid);
    if (listOf(activity.own_reactions?.like).length === 0)
      trackEvent(TIMELINE_EVENTS.POST_LIKE, counterFields);
  }

  function openComments(eventFields: typeof fields) {
    trackEvent(TIMELINE_EVENTS.POST_COMMENT_CLICKED, eventFields);
    navigate('CommentsScreen', { activity });
  }

  function share() {
    actions.onWhatsappShare(activity);
    trackEvent(TIMELINE_EVENTS.POST_SHARE, counterFields);
  }

  return (
    <>
      <View style={[styles.counters, { paddingHorizontal: disableShare ? 80 : 40 }]}>
        <Counter of="likes" count={activity.no_of_likes} isChosen={isLiked} onPress={like}>
          <Icon name="heart" size={25} filled={isLiked} color={isLiked ? liked : notLiked} />
        </Counter>
        <Counter
          of="comments"
          count={activity.no_of_comments}
          onPress={() => openComments(counterFields)}
        >
          <Icon name="comment" size={25} color={notLiked} />
        </Counter>
        {!disableShare && (
          <Counter of="shares" count={activity.no_of_shares} disabled={!isOpen} onPress={share}>
            <Icon name="whatsApp" size={28} color={colors.wallShareGreen} />
          </Counter>
        )}
      </View>
      {mayComment && isOpen && activity.is_reviewed === true && (
        <Touchable onPress={() => openComments(fields)} style={[wallStyles.row, styles.prompt]}>
          <InitialsAvatar
            username={me.name}
            user_image={me.image || defaultMemberPicture}
            size={30}
          />
          <Typography
            variant="body_text_3"
            style={[styles.words, wallStyles.grey, wallStyles.ruled]}
          >
            {WallTexts.writeComment}
          </Typography>
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  counters: { flexDirection: 'row', justifyContent: 'space-between' },
  counter: { minWidth: 48, height: 48, flexDirection: 'row', alignItems: 'center', gap: 6 },
  prompt: { paddingTop: 0 },
  words: { flex: 1, paddingVertical: 5, marginRight: SIDE_MARGIN },
});
