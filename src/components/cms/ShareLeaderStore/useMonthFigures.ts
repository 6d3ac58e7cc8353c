import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { bodyOf } from '@/api/outcome';
import { groupedRupees } from '@/api/records/money';
import { getCommission, storeLeader } from '@/api/shop';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { handleLeaderCardCount, setSalesData } from '@/store/slices/configReducer';
import {
  selectShopPerformance,
  updateCommissionHome,
  updateSalesHome,
} from '@/store/slices/shopPerformance';

import { commissionRecordOf, countKindsOfSales, salesRecordOf } from './monthFigures';

/** Keeps this month's figures in the store up to date. After a failure the last ones stand. */
export function useMonthFigures() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const leaderId = useAppSelector((state) => selectUser(state).id);
  const { currentMonth, salesHome, commissionsHome } = useAppSelector(selectShopPerformance);

  useEffect(() => {
    async function loadTotals() {
      const { salesDetails, commissionsDetails } = bodyOf(await getCommission(currentMonth));
      if (!salesDetails) return;
      dispatch(updateSalesHome({ data: salesRecordOf(salesDetails) }));
      if (!commissionsDetails) return;
      dispatch(updateCommissionHome({ data: commissionRecordOf(commissionsDetails) }));
    }
    loadTotals().catch(() => {});
  }, [currentMonth, dispatch]);

  useEffect(() => {
    if (!isFocused || leaderId === undefined) return;
    storeLeader(leaderId)
      .then((reply) => {
        const sales = bodyOf(reply) ?? {};
        dispatch(handleLeaderCardCount(countKindsOfSales(sales)));
        dispatch(setSalesData(sales.formattedData));
      })
      .catch(() => {});
  }, [isFocused, leaderId, currentMonth, dispatch]);

  return {
    monthName: currentMonth.split(',')[0],
    sales: groupedRupees(salesHome.totalSales),
    commission: groupedRupees(commissionsHome.bonus + commissionsHome.totalCommission),
  };
}
