/*
 * Shows the month's sales and commission on a green panel in which the title and both sums are
 * separate buttons. All of them run the same function and differ only in the source they report.
 * The figures and the month come from one hook, so the month handed to the report is the one on
 * display.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHOP_PERFORMANCE_EVENTS } from '@/analytics/eventGroups';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { updateSelectedMonth } from '@/store/slices/shopPerformance';
import { colors } from '@/theme/colors';

import { useMonthFigures } from './useMonthFigures';

/**
 * The amount is printed as it comes, right after the rupee sign, so it has to be formatted already
 * and carry no sign of its own.
 */
type MonthSumProps = {
  label: string;
  amount: string;
  side: 'flex-start' | 'flex-end';
  onPress: () => void;
};

/**
 * The side aligns label and amount together, which sets the first sum against the left edge and
 * the second against the right.
 */
function MonthSum({ label, amount, side, onPress }: MonthSumProps) {
  return (
    <Touchable onPress={onPress} style={[styles.figure, { alignItems: side }]}>
      <Typography variant="body_text_4" style={styles.text}>
        {label}
      </Typography>
      <Typography variant="title_20" style={styles.text}>
        <Typography variant="title_18_semi">₹</Typography>
        {amount}
      </Typography>
    </Touchable>
  );
}

/** This month's sales and commission; every part of it leads into the report. */
export function MonthHeader() {
  const t = useT();
  const dispatch = useDispatch();
  const { navigate } = useAppNavigation();
  const { month, monthName, sales, commission } = useMonthFigures();

  // The source tells the event which part was pressed and has no influence on what opens. The
  // shown month is written to the store on every press, replacing a month that was selected there
  // earlier.
  function openReport(Source: 'sales' | 'commision' | 'monthPerformance') {
    navigate('ShopPerformance');
    trackEvent(SHOP_PERFORMANCE_EVENTS.SHOP_PERFORMANCE_VIEWED, { Source });
    dispatch(updateSelectedMonth({ data: month }));
  }

  // The month's name is the last part of a translation key, so a value without an entry under
  // components/ShareLeaderStore has no translated title. The title joins that name and the fixed
  // words with a space.
  return (
    <LinearGradient
      colors={[colors.storeGreen, colors.plain_green]}
      start={{ x: 0, y: 0 }}
      end={{ x: 0.6, y: 1 }}
      style={styles.header}
    >
      <Touchable onPress={() => openReport('monthPerformance')} style={styles.month}>
        <Typography variant="body_text_2" style={[styles.text, styles.title]}>
          {`${t(`components/ShareLeaderStore/${monthName}`)} ${t('components/ShareLeaderStore/MonthShopPerformance')}`}
        </Typography>
        <ChevronRightIcon strokeColor={colors.white} />
      </Touchable>
      <View style={styles.divider} />
      <View style={styles.figures}>
        <MonthSum
          label={t('components/ShareLeaderStore/sales')}
          amount={sales}
          side="flex-start"
          onPress={() => openReport('sales')}
        />
        <MonthSum
          label={t('components/ShareLeaderStore/productCommission')}
          amount={commission}
          side="flex-end"
          onPress={() => openReport('commision')}
        />
      </View>
    </LinearGradient>
  );
}

/**
 * Equal flex gives the two sums half the width each, whatever the length of their amounts. The
 * title's flex fills its row and pushes the chevron to the right end.
 */
const styles = StyleSheet.create({
  header: { borderRadius: 10 },
  month: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    paddingRight: 10,
  },
  title: { flex: 1 },
  text: { color: colors.white },
  divider: { height: 1, marginHorizontal: 16, backgroundColor: colors.white, opacity: 0.4 },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, paddingHorizontal: 16, paddingTop: 10, paddingBottom: 12 },
});
