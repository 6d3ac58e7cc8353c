import { StyleSheet, View } from 'react-native';

import { type Count, countOf, type UserFollowStat } from '@/api/records/wall';
import type { Id } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors, titleColor } from '@/theme/colors';

import { FollowButton } from '../components/FollowButton';
import { InitialsAvatar } from '../components/InitialsAvatar';
import { wallStyles } from '../components/wallStyles';
import { WallTexts } from '../hindi';

type Props = {
  userId: Id;
  profile: UserFollowStat;
  onPressPicture: () => void;
  onFollow: (change: { is_follow: boolean }) => void;
};

export function MemberProfileHeader({ userId, profile, onPressPicture, onFollow }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { name, image, city, user_title } = profile.user ?? {};

  const listLink = (type: string, count: Count | undefined, word: string) => (
    <Touchable
      aria-label={`${countOf(count)} ${word}`}
      onPress={() => navigate('UserListScreen', { type, userId })}
      style={styles.link}
    >
      <Typography variant="title_18">{countOf(count)}</Typography>
      <Typography variant="body_text_3" style={wallStyles.grey}>
        {word}
      </Typography>
    </Touchable>
  );

  return (
    <View style={wallStyles.card}>
      <View style={[wallStyles.row, styles.member]}>
        <Touchable
          aria-label={t('screens/Wall/labels/profilePicture')}
          onPress={onPressPicture}
          style={styles.ring}
        >
          <InitialsAvatar username={name} user_image={image} size={72} />
        </Touchable>
        <View style={styles.words}>
          <Typography variant="title_18" numberOfLines={2}>{`${name ?? ''} `}</Typography>
          {!!city && (
            <Typography variant="caption_2" style={wallStyles.grey}>
              {city}
            </Typography>
          )}
          {!!user_title && (
            <Typography variant="body_text_3" style={{ color: titleColor(user_title) }}>
              {user_title}
            </Typography>
          )}
          <Typography variant="body_text_4">
            {`${countOf(profile.post_count)}${WallTexts.posts}`}
          </Typography>
        </View>
        <FollowButton
          userId={userId}
          is_follow={profile.login_user_has_followed}
          button_type="Filled"
          onClickCallback={onFollow}
        />
      </View>
      <View style={styles.links}>
        {listLink('Follower', profile.follower_count, WallTexts.followers)}
        {listLink('Following', profile.following_count, WallTexts.followings)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  member: { gap: 12 },
  ring: { padding: 2, borderWidth: 2, borderRadius: 40, borderColor: colors.plain_amber },
  words: { flex: 1, gap: 1 },
  links: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.shadow },
  link: {
    flex: 1,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
});
