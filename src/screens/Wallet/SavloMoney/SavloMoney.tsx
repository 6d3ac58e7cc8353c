import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { savloCms } from '@/api/wallet';
import { useLoad } from '@/behaviour/useLoad';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { Typography } from '@/components/ui/text/Typography';
import { display } from '@/platform/display';
import { useAppSelector } from '@/store/hooks';
import { selectWallet } from '@/store/slices/wallet';
import { colors } from '@/theme/colors';

import { cardStyles } from '../cards/cardStyles';
import { currentSummary, hasSummary } from '../period';
import { BANNER_BAND, FadingHeader } from './FadingHeader';
import { RecentTransaction } from './RecentTransaction';
import { TnC } from './TnC';
import { TotalFund } from './TotalFund';
import { WalletSummaryCards } from './WalletSummaryCards';

/** One line each. */
const TITLES_HEIGHT = 56;

function Money() {
  const { terms } = useAppSelector(selectWallet);
  return (
    <>
      <TotalFund />
      <RecentTransaction />
      <WalletSummaryCards />
      <TnC terms={terms} />
    </>
  );
}

/** Opened by a link, the page finds nothing stored. No balance is shown before it is known. */
function MoneyOnceLoaded() {
  const load = useLoad(async () => ({ data: await currentSummary() }));
  return (
    <Loaded compact load={load}>
      {() => <Money />}
    </Loaded>
  );
}

export function SavloMoney() {
  const { data: content, isLoading } = useLoad(savloCms);
  const [isStored] = useState(hasSummary);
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
        {isStored ? <Money /> : <MoneyOnceLoaded />}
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
