/*
 * A centred link that opens the steps screen and hands it `wa`, the WhatsApp text and picture the
 * page already holds. Its label and disc are white, so it needs a dark ground.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { ReferralShare } from '@/api/referrals';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

/**
 * The line runs from (0.8, 1) to the tip at (4.2, 5) and back to (0.8, 9). Without `fill="none"`
 * it would be filled as a triangle.
 */
function LinkChevronIcon() {
  return (
    <Svg aria-hidden width={5} height={10} viewBox="0 0 5 10">
      <Path
        d="M.8 1l3.4 4L.8 9"
        fill="none"
        stroke={colors.black}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
    </Svg>
  );
}

export function KnowHowLink({ wa }: { wa: ReferralShare }) {
  const t = useT();
  const { navigate } = useAppNavigation();
  return (
    <Touchable onPress={() => navigate('ReferEarnStepsScreen', { wa })} style={styles.link}>
      <Typography variant="subtitle_16" style={styles.label}>
        {t('screens/ReferEarn/stepsToKnow')}
      </Typography>
      <View style={styles.disc}>
        <LinkChevronIcon />
      </View>
    </Touchable>
  );
}

/**
 * The disc's radius is half its side, which makes it a circle, and `minHeight` keeps the pressable
 * row taller than the disc.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 8, minHeight: 44 },
  label: { color: colors.white },
  disc: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
