import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHOP_PERFORMANCE_EVENTS } from '@/analytics/eventGroups';
import { PlRatingTipsModal } from '@/components/plRating/PlRatingTipsModal';
import { ratingText } from '@/components/plRating/rating';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectPlRating } from '@/store/slices/delayedDataReducer';
import { colors } from '@/theme/colors';

export function StoreRating() {
  const t = useT();
  const rating = useAppSelector((state) => selectPlRating(state)?.overall_rating);
  const [showsTips, setShowsTips] = useState(false);

  function showTips() {
    setShowsTips(true);
    trackEvent(SHOP_PERFORMANCE_EVENTS.RATING_VIEWED, { screen: 'Homepage Pl Rating' });
  }

  return (
    <>
      <Touchable onPress={showTips} style={styles.block}>
        <View style={styles.row}>
          <Typography variant="title_18" style={styles.figure}>
            {ratingText(rating)}
          </Typography>
          <Icon name="star" size={18} filled color={colors.starGold} />
        </View>
        <View style={styles.row}>
          <Typography variant="caption_2" style={styles.link}>
            {t('components/ShareLeaderStore/someTips')}
          </Typography>
          <ChevronRightIcon strokeColor={colors.lightBlack} strokeWidth={0} />
        </View>
      </Touchable>
      <PlRatingTipsModal visible={showsTips} setVisible={setShowsTips} rating={rating} />
    </>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'center' },
  row: { minHeight: 24, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  figure: { minHeight: 28, marginRight: 4, color: colors.mediumBlack },
  link: { color: colors.lightBlack },
});
