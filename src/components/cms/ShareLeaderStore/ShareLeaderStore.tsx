import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/profile/Avatar';
import { useShareShop } from '@/components/sharing/useShareShop';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors, designColors } from '@/theme/colors';

import { cmsStyles } from '../cmsStyles';
import { MonthHeader } from './MonthHeader';
import { StoreRating } from './StoreRating';

const FRAME = 84;

/** The leader's own shop: this month's figures, the rating, and the way to share it. */
export function ShareLeaderStore() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { user_image, director_at } = useAppSelector(selectUser);
  const [shareShop] = useShareShop({ onlyWhenComplete: true });

  return (
    <View style={styles.card} testID="store-card">
      <MonthHeader />
      <Touchable
        aria-label={t('components/Cards/myProfile')}
        onPress={() => navigate('ProfileInfo')}
        style={styles.frame}
      >
        <Avatar address={user_image} size={66} />
      </Touchable>
      <View style={styles.sign}>
        <Typography variant="title_20" style={styles.name}>
          {t('components/ShareLeaderStore/your')}
        </Typography>
        <Icon name="shop" color={colors.primary} strokeWidth={2} />
        <Typography variant="title_20" style={styles.name}>
          {t('components/ShareLeaderStore/store')}
        </Typography>
      </View>
      {director_at !== null && director_at !== undefined && <StoreRating />}
      <View style={styles.invitation}>
        <Icon name="users" color={colors.plain_green} />
        <Typography variant="caption_1" style={styles.reason}>
          {t('components/ShareLeaderStore/shopShareMessage')}
        </Typography>
        <Touchable onPress={shareShop} style={styles.share}>
          <Icon name="whatsApp" size={22} color={colors.plain_green} />
          <Typography variant="body_text_2" style={styles.shareLabel}>
            {t('components/ShareLeaderStore/shareShop')}
          </Typography>
        </Touchable>
      </View>
    </View>
  );
}

const inARow = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;

const styles = StyleSheet.create({
  card: {
    ...cmsStyles.entityContainer,
    marginBottom: 8,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: `0 2px 8px ${colors.lighterBlack}, 0 0 1px ${colors.lighterBlack}`,
  },
  frame: {
    width: FRAME,
    height: FRAME,
    marginTop: -FRAME / 2,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: FRAME / 2,
    backgroundColor: colors.white,
  },
  sign: { ...inARow, alignSelf: 'center', marginTop: -4 },
  name: { color: colors.mediumBlack },
  invitation: {
    ...inARow,
    marginTop: 8,
    marginHorizontal: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: designColors.gray7,
  },
  reason: { flex: 1, lineHeight: 18, color: colors.lightBlack },
  share: {
    ...inARow,
    gap: 6,
    height: 40,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.plain_green,
  },
  shareLabel: { color: colors.plain_green },
});
