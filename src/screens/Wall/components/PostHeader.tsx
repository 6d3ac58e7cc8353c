import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import type { WallPost } from '@/api/records/wall';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { profileParamsOf } from '../member';
import { standingOf } from '../post';
import { FollowButton } from './FollowButton';
import { MemberLine } from './MemberLine';
import { wallStyles } from './wallStyles';

const BANNERS = {
  reported: { text: 'This post is reported.', color: colors.primary },
  underReview: { text: 'This post is under review.', color: colors.underReview },
  open: undefined,
};

type Props = { activity: WallPost; isProfileScreen?: boolean };

export function PostHeader({ activity, isProfileScreen }: Props) {
  const { navigate } = useAppNavigation();
  const author = activity.author ?? {};
  const banner = BANNERS[standingOf(activity)];

  function openProfile() {
    navigate('ProfileScreen', profileParamsOf(author));
    trackEvent(TIMELINE_EVENTS.WALL_PROFILE_LANDING, { screen: '', leader_id: author.id });
  }

  return (
    <>
      {banner && (
        <Typography
          variant="body_text_3"
          style={[styles.banner, { backgroundColor: banner.color }]}
        >
          {banner.text}
        </Typography>
      )}
      <View style={wallStyles.row}>
        <MemberLine
          member={author}
          time={activity.created_at}
          onPress={author.id ? openProfile : undefined}
        />
        {!isProfileScreen && !!author.id && (
          <FollowButton
            key={activity.uuid}
            userId={author.id}
            is_follow={activity.login_user_has_followed}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  banner: { paddingVertical: 4, textAlign: 'center', color: colors.white },
});
