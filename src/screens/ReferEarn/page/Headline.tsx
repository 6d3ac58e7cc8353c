/*
 * Draws the top of the referral page: a back row holding a round menu button, the heading and the
 * reward beneath it. It keeps no state, and a press on the dots goes straight to `onMenu`. The
 * words and icons are white, so the caller has to lay something dark behind them.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { type Amount, rupeesAsSent } from '@/api/records/money';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { BackRow } from '../BackRow';

/**
 * The circles have a radius of 2 and centres at 2, 10 and 18, so the outer ones just touch the top
 * and bottom of the 4 by 20 box.
 */
function VerticalDotsIcon() {
  return (
    <Svg aria-hidden width={4} height={20} viewBox="0 0 4 20">
      {[2, 10, 18].map((y) => (
        <Circle key={y} cx={2} cy={y} r={2} fill={colors.white} />
      ))}
    </Svg>
  );
}

/** The way back, the menu and the reward, in white. */
export function Headline({ amount, onMenu }: { amount?: Amount | null; onMenu: () => void }) {
  // The loose comparison with null below leaves out a null or undefined amount but lets 0 through,
  // so a reward of 0 is still shown.
  const t = useT();
  return (
    <View>
      <BackRow tintColor={colors.white}>
        <Touchable
          aria-label={t('screens/ReferEarn/inviteFriends')}
          onPress={onMenu}
          style={styles.menu}
        >
          <VerticalDotsIcon />
        </Touchable>
      </BackRow>
      <Typography role="heading" variant="title_20" style={styles.words}>
        {t('screens/ReferEarn/earnThroughReferal')}
      </Typography>
      {amount != null && (
        <Typography variant="display2" style={[styles.words, styles.amount]}>
          {rupeesAsSent(amount)}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  words: { paddingHorizontal: 16, textAlign: 'center', color: colors.white },
  amount: { marginTop: 8, fontSize: 50 },
});
