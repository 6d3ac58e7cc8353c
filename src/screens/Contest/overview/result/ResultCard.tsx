import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { rupeesAsSent } from '@/api/records/money';
import { type Capturable, CapturableView } from '@/components/ui/pictures/CapturableView';
import { Gradient } from '@/components/ui/pictures/Gradient';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import type { ContestItems } from '@/store/slices/contestViews';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { contestStyles } from '../../contestStyles';
import { DottedDivider, Rosette } from './resultDrawings';

/** A longer amount would touch the rosette's rim. */
const LONGEST_LARGE = '₹9999'.length;

export type Result = ContestItems['MY_PERFORMANCE'];

type Props = { ref: Ref<Capturable>; result: Result; onFullPage?: boolean; corner?: ReactNode };

function ResultFigure({ label, value }: { label: string; value: number }) {
  return (
    <View style={styles.figure}>
      <Typography variant="body_text_3" numberOfLines={1} style={styles.ink}>
        {label}
      </Typography>
      <Typography variant="heading_24" numberOfLines={1} style={styles.ink}>
        {value}
      </Typography>
    </View>
  );
}

export function ResultCard({ ref, result, onFullPage, corner }: Props) {
  const t = useT();
  const reward = rupeesAsSent(result.rewards_earned);
  const foot = onFullPage ? colors.prizeGold : colors.veryLightOrange;

  return (
    <View style={[contestStyles.card, styles.frame]}>
      <CapturableView ref={ref} style={[styles.card, onFullPage && styles.tall]}>
        <Gradient stops={[{ color: colors.lightOrange }, { color: foot }]} />
        <View style={styles.titleLine}>
          <Typography variant="title_20" numberOfLines={1} style={[styles.ink, styles.title]}>
            {t('screens/Contest/contestDetails/rewardsEarned')}
          </Typography>
          <View style={styles.corner}>{corner}</View>
        </View>
        <View>
          <DottedDivider />
        </View>
        <View style={styles.reward}>
          <View style={styles.rosette}>
            <Rosette size={normalize(onFullPage ? 140 : 160)} />
          </View>
          <Typography
            variant={reward.length > LONGEST_LARGE ? 'title_18' : 'heading_24'}
            style={styles.amount}
          >
            {reward}
          </Typography>
        </View>
        <View style={styles.figures}>
          <ResultFigure
            label={t('screens/Contest/contestDetails/customersMade')}
            value={result.customers_made}
          />
          <ResultFigure
            label={t('screens/Contest/contestDetails/levelReached')}
            value={result.level_reached}
          />
        </View>
      </CapturableView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: normalize(10) },
  card: { paddingBottom: 16, backgroundColor: colors.lightOrange },
  tall: { minHeight: normalize(350) },
  ink: { color: colors.light_text_yellow },
  titleLine: { height: 56, alignItems: 'center', justifyContent: 'center' },
  title: { maxWidth: '80%' },
  corner: { position: 'absolute', right: 8 },
  reward: {
    width: normalize(140),
    height: normalize(140),
    marginVertical: 16,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  rosette: { position: 'absolute' },
  amount: { color: colors.white },
  figures: { flexDirection: 'row', justifyContent: 'space-evenly' },
  figure: { alignItems: 'center' },
});
