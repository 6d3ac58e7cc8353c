/*
 * Fills the page with one picture and lays two halves over it, the headline in the upper and the
 * example, the steps link and the share button in the lower. The upper gradient goes from black to
 * clear and the lower from clear to black.
 */
import { StyleSheet, View } from 'react-native';

import type { Amount } from '@/api/records/money';
import type { ReferralShare } from '@/api/referrals';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Gradient } from '@/components/ui/pictures/Gradient';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { ReferNowButton } from '../ReferNowButton';
import { Headline } from './Headline';
import { KnowHowLink } from './KnowHowLink';
import { FROM_BLACK, GROUND, TO_BLACK } from './shades';

/**
 * The same `wa` goes to the steps link and to the share button, which therefore shares it without
 * a request of its own.
 */
type Props = {
  amount?: Amount | null;
  backgroundImage?: string;
  wa: ReferralShare;
  onMenu: () => void;
};

/** The whole page, for a leader who has referred nobody yet. */
export function ReferBannerCard({ amount, backgroundImage, wa, onMenu }: Props) {
  // Later children are drawn over earlier ones, so the picture has to come first and each gradient
  // before the words of its half.
  const t = useT();
  return (
    <View style={styles.card}>
      <CachedImage source={backgroundImage} style={StyleSheet.absoluteFill} />
      <View style={styles.half}>
        <Gradient stops={FROM_BLACK} />
        <Headline amount={amount} onMenu={onMenu} />
      </View>
      <View style={[styles.half, styles.lower]}>
        <Gradient stops={TO_BLACK} />
        <Typography variant="body_text_1" style={styles.example}>
          {t('screens/ReferEarn/zenojiEarn')}
        </Typography>
        <KnowHowLink wa={wa} />
        <ReferNowButton on="mainPage" wa={wa} />
      </View>
    </View>
  );
}

/**
 * Equal `flex` values split the height evenly, and `lower` pushes its content down to the bottom
 * edge.
 */
const styles = StyleSheet.create({
  card: { flex: 1, backgroundColor: GROUND },
  half: { flex: 1 },
  lower: { justifyContent: 'flex-end' },
  example: { paddingHorizontal: 24, textAlign: 'center', color: colors.veryLightOrange },
});
