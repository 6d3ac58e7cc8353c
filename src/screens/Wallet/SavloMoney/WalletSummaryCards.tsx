import { StyleSheet, View } from 'react-native';

import { rupeesAsSent } from '@/api/records/money';
import type { WalletSummaryRow } from '@/api/records/wallet';
import { recordsIn } from '@/api/reply';
import type { Figures } from '@/components/payout/useWalletFigures';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { setCurrentScreen } from '@/store/slices/wallet';
import { colors } from '@/theme/colors';

import { cardStyles } from '../cards/cardStyles';
import { figuresOf } from '../cards/figures';
import { WalletFilterBar } from '../filter/WalletFilterBar';
import { WalletTexts } from '../hindi';

function SummaryCard({ row: { key, label, value, count, data } }: { row: WalletSummaryRow }) {
  const dispatch = useDispatch();
  const { navigate } = useAppNavigation();
  const title = label ?? '';
  const [figure] = figuresOf(data);
  const secondaryStats = key !== 'commission-credit' && Array.isArray(data);

  function seeAll() {
    dispatch(setCurrentScreen({ title, type: key ?? '' }));
    navigate('WalletDynamicScreen');
  }

  return (
    <View style={[cardStyles.card, cardStyles.body]}>
      <View style={cardStyles.row}>
        <Typography variant="body_text_3" style={cardStyles.words}>
          {figure ? `${title} (${figure.title} : ${figure.value})` : title}
        </Typography>
        {!!Number(count) && (
          <Touchable
            aria-label={`${title}: ${WalletTexts.seeAll}`}
            onPress={seeAll}
            style={styles.seeAll}
          >
            <Typography variant="caption_1" style={cardStyles.link}>
              {WalletTexts.seeAll}
            </Typography>
            <ChevronRightIcon strokeColor={colors.primary} />
          </Touchable>
        )}
      </View>
      {!secondaryStats && (
        <Typography variant="title_20" style={cardStyles.link}>
          {rupeesAsSent(value)}
        </Typography>
      )}
    </View>
  );
}

/** What each type of transaction comes to in the applied period. */
export function WalletSummaryCards({ figures }: { figures: Figures }) {
  return (
    <View style={styles.section}>
      <WalletFilterBar figures={figures} />
      <Loaded compact load={figures}>
        {({ summary }) => (
          <View style={styles.cards}>
            {recordsIn(summary).map((row, index) => (
              <SummaryCard key={row.key ?? index} row={row} />
            ))}
          </View>
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 16, paddingBottom: 16, backgroundColor: colors.white },
  cards: { marginTop: -10, pointerEvents: 'box-none' },
  seeAll: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginVertical: -12 },
});
