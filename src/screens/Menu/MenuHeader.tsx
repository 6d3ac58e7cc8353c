/*
 * Draws the head of the menu on a gradient: the leader's photo, name and number, a rating and a
 * referral button. The data comes from the store, so the header follows the user record and the
 * rating as they change. The profile and the referral open through useOpenDrawerItem, while a
 * press on the rating is left to the parent.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { ratingText } from '@/components/plRating/rating';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { WhatsappIcon } from '@/components/ui/icons/WhatsappIcon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { selectPlRating } from '@/store/slices/delayedDataReducer';
import { colors } from '@/theme/colors';

import { useOpenDrawerItem } from './useOpenDrawerItem';

export function MenuHeader({ onRatingPress }: { onRatingPress: () => void }) {
  const t = useT();
  // phone_number may be missing, and then the line shows just the prefix '+91 '.
  const { name, phone_number, user_image, director_at } = useAppSelector(selectUser);
  // The rating may not be in the store yet, so ratingText has to cope with undefined. Its result
  // is used both on screen and in the spoken label.
  const rating = ratingText(useAppSelector(selectPlRating)?.overall_rating);
  const openDrawerItem = useOpenDrawerItem();

  // The loose != hides the rating for both null and undefined director_at. Its label adds words to
  // the figure, as the visible part is only the rating text and two icons. The row is at least 28
  // high, and a hitSlop of 8 on each side brings the touch area to 44.
  return (
    <LinearGradient colors={[colors.profileGrad1, colors.profileGrad2]} style={styles.block}>
      <Touchable
        testID={TestIds.profile_tab}
        onPress={() => openDrawerItem('ProfileInfo')}
        style={styles.profile}
      >
        <CachedImage source={{ uri: user_image }} style={styles.photo} />
        <View style={styles.who}>
          <Typography variant="title_18" numberOfLines={1} style={[styles.white, styles.name]}>
            {name}
          </Typography>
          <Typography variant="body_text_3" style={styles.white}>
            {`+91 ${phone_number ?? ''}`}
          </Typography>
        </View>
      </Touchable>
      {director_at != null && (
        <Touchable
          aria-label={`${t('components/PlRating/yourRating')} ${rating}`}
          hitSlop={8}
          onPress={onRatingPress}
          style={styles.rating}
        >
          <Typography variant="body_text_2" style={styles.white}>
            {rating}
          </Typography>
          <Icon name="star" filled size={14} color={colors.yellow} />
          <Icon name="chevronRight" size={14} strokeWidth={2.6} color={colors.white} />
        </Touchable>
      )}
      <Touchable
        testID={TestIds.refer_tab}
        onPress={() => openDrawerItem('ReferEarnScreen')}
        style={styles.refer}
      >
        <WhatsappIcon />
        <Typography variant="body_text_2">
          {t('screens/Wallet/WalletDrawer/referFriend')}
        </Typography>
      </Touchable>
    </LinearGradient>
  );
}

/**
 * Spread into three styles below. Without as const, 'row' and 'center' would widen to string and
 * no longer fit the style types.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

/**
 * The rating's left margin of 72 is the photo's 60 plus the gap of 12, so it starts below the
 * name; the three change together. alignSelf keeps it as wide as its content. The radii are half
 * the heights, 30 of 60, 14 of 28 and 22 of 44, which makes the photo a circle and rounds the ends
 * of the other two.
 */
const styles = StyleSheet.create({
  block: { padding: 16, paddingTop: 20 },
  profile: { ...row, gap: 12 },
  photo: { width: 60, height: 60, borderRadius: 30, backgroundColor: colors.searchBg },
  who: { flex: 1 },
  name: { maxWidth: 170 },
  white: { color: colors.white },
  rating: {
    ...row,
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 28,
    marginLeft: 72,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 14,
    backgroundColor: colors.extraLightBlack,
  },
  refer: {
    ...row,
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    marginTop: 14,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
});
