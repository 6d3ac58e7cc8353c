import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { savloCms } from '@/api/wallet';
import { useLoad } from '@/behaviour/useLoad';
import { type Figures, useWalletFigures } from '@/components/payout/useWalletFigures';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { Typography } from '@/components/ui/text/Typography';
import { display } from '@/platform/display';
import { useAppSelector } from '@/store/hooks';
import { selectPeriodSummary, selectWallet, selectWalletSummary } from '@/store/slices/wallet';
import { colors } from '@/theme/colors';

import { cardStyles } from '../cards/cardStyles';
import { BANNER_BAND, FadingHeader } from './FadingHeader';
import { RecentTransaction } from './RecentTransaction';
import { TnC } from './TnC';
import { TotalFund } from './TotalFund';
import { WalletSummaryCards } from './WalletSummaryCards';

/** One line each. */
const TITLES_HEIGHT = 56;

/** Drawn once the balance is known: after a link the page finds nothing stored. */
function Money({ figures }: { figures: Figures }) {
  const { terms } = useAppSelector(selectWallet);
  return (
    <>
      <TotalFund />
      <RecentTransaction />
      <WalletSummaryCards figures={figures} />
      <TnC terms={terms} />
    </>
  );
}

export function SavloMoney() {
  const { data: content, isLoading } = useLoad(savloCms);
  const hasBalance = !!useAppSelector(selectWalletSummary);
  const figures = useWalletFigures(useAppSelector(selectPeriodSummary));
  const [offset] = useState(() => new Animated.Value(0));
  const follow = Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
    useNativeDriver: display.hasNativeDriver,
  });

  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        onScroll={follow}
        scrollEventThrottle={16}
        contentContainerStyle={styles.page}
      >
        {(isLoading || !!content) && (
          <View style={styles.titles}>
            <Typography variant="title_20" style={[styles.centred, cardStyles.dark]}>
              {content?.title}
            </Typography>
            <Typography variant="body_text_3" style={[styles.centred, cardStyles.grey]}>
              {content?.subTitle}
            </Typography>
          </View>
        )}
        {hasBalance ? (
          <Money figures={figures} />
        ) : (
          <Loaded compact load={figures}>
            {() => null}
          </Loaded>
        )}
      </Animated.ScrollView>
      <FadingHeader offset={offset} content={content} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primaryBg },
  page: { paddingTop: BANNER_BAND },
  // The room of both titles: when they come, no button may move from under the finger.
  titles: { minHeight: TITLES_HEIGHT, paddingHorizontal: 16, paddingBottom: 6 },
  centred: { textAlign: 'center' },
});
