import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { bodyOf, recordOf } from '@/api/outcome';
import { type Amount, groupedRupees } from '@/api/records/money';
import { getCommission, storeLeader } from '@/api/shop';
import { useLoad } from '@/behaviour/useLoad';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { monthLabelOf } from '@/i18n/dates';
import { useThisMonth } from '@/i18n/useDates';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { handleLeaderCardCount, setSalesData } from '@/store/slices/configReducer';
import {
  selectShopPerformance,
  updateCommissionHome,
  updateSalesHome,
} from '@/store/slices/shopPerformance';

import { commissionRecordOf, countKindsOfSales, salesRecordOf } from './monthFigures';

const UNKNOWN = '–';

/** Keeps this month's figures in the store up to date. After a failure the last ones stand. */
export function useMonthFigures() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const leaderId = useAppSelector((state) => selectUser(state).id);
  const { salesHome, commissionsHome } = useAppSelector(selectShopPerformance);
  const month = useThisMonth();

  async function askTotals() {
    const totals = recordOf(await getCommission(monthLabelOf(month)));
    if (!totals.salesDetails) return undefined;
    dispatch(updateSalesHome({ data: salesRecordOf(totals.salesDetails) }));
    const commissions = commissionRecordOf(totals.commissionsDetails);
    // What is unknown takes the place of another month's sum, never of this one's.
    if (commissions || !load.data) dispatch(updateCommissionHome({ data: commissions }));
    return { data: totals };
  }
  const load = useLoad(askTotals, [month], { follows: ['orders'] });
  useOnReturn(() => load.hasFailed && load.reload());

  useEffect(() => {
    if (!isFocused || leaderId === undefined) return;
    storeLeader(leaderId)
      .then((reply) => {
        const sales = bodyOf(reply) ?? {};
        dispatch(handleLeaderCardCount(countKindsOfSales(sales)));
        dispatch(setSalesData(sales.formattedData));
      })
      .catch(() => {});
  }, [isFocused, leaderId, month, dispatch]);

  const shown = (amount: Amount | undefined) =>
    load.data && amount !== undefined ? groupedRupees(amount) : UNKNOWN;
  return {
    month,
    monthName: monthLabelOf(month).split(',')[0],
    sales: shown(salesHome?.totalSales),
    commission: shown(commissionsHome && commissionsHome.bonus + commissionsHome.totalCommission),
  };
}
