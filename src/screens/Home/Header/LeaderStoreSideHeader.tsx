import { StyleSheet, View } from 'react-native';

import { CONTROL_HEIGHT } from '@/components/homeHeader/headerSizes';
import { useShareShop } from '@/components/sharing/useShareShop';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { AppText } from '@/components/ui/text/AppText';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { colors } from '@/theme/colors';
import { isSmallScreen, metrics } from '@/theme/metrics';

import { selectFirstName } from '../firstName';

/** The leader's shop by name, and the button that shares it. */
export function LeaderStoreSideHeader() {
  const t = useT();
  const leaderName = useAppSelector(selectFirstName);
  const [shareShop] = useShareShop();

  return (
    <View style={styles.row}>
      <View style={styles.emblem}>
        <Icon name="shop" size={20} color={colors.primary} />
      </View>
      <View style={styles.sign}>
        <Typography variant="body_text_2" numberOfLines={1} style={styles.owner}>
          {t('components/LeaderStoreHeader/leadersStore', { leaderName })}
        </Typography>
        <View style={styles.store}>
          <Icon name="checkCircle" size={13} strokeWidth={2.4} color={colors.plain_green} />
          <Typography variant="caption_2" style={styles.storeLabel}>
            {t('components/LeaderStoreHeader/store')}
          </Typography>
        </View>
      </View>
      <Pressable
        role="button"
        onPress={() => shareShop()}
        style={({ pressed }) => [styles.share, pressed && styles.pressed]}
      >
        <Icon name="whatsApp" size={18} color={colors.white} />
        <AppText bold fontType={isSmallScreen ? 'content2' : 'content1'} style={styles.shareLabel}>
          {t('components/LeaderStoreHeader/shareShop')}
        </AppText>
        <Icon name="chevronRight" size={14} strokeWidth={2.6} color={colors.white} />
      </Pressable>
    </View>
  );
}

const inARow = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = StyleSheet.create({
  row: { ...inARow, height: CONTROL_HEIGHT, gap: 8 },
  emblem: {
    ...inARow,
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: `${colors.primary}14`,
  },
  sign: { flex: 1 },
  owner: { maxWidth: metrics.screenWidth - 210, color: colors.mediumBlack },
  store: { ...inARow, gap: 4 },
  storeLabel: { lineHeight: 18, color: colors.lightBlack },
  share: {
    ...inARow,
    height: 40,
    gap: 5,
    paddingLeft: 12,
    paddingRight: 8,
    borderRadius: 27,
    backgroundColor: colors.whatsAppGreen,
  },
  pressed: { backgroundColor: colors.whatsAppGreenPressed },
  shareLabel: { color: colors.white },
});
