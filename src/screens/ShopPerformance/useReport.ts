/*
 * Loads the two things the screen needs, the list of months and one month's report, and writes
 * them into the store. Both loads run again when their month changes or when orders change. The
 * components read the figures from the store and use the returned load for its state and its
 * reload.
 */
import { ApiFailure } from '@/api/failure';
import { bodyOf, recordOf } from '@/api/outcome';
import { recordsIn } from '@/api/reply';
import { getLastMonthsOverview, getSales } from '@/api/shop';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { useLoad } from '@/behaviour/useLoad';
import { commissionRecordOf, salesRecordOf } from '@/components/cms/ShareLeaderStore/monthFigures';
import { useThisMonth } from '@/i18n/useDates';
import { useDispatch } from '@/store/hooks';
import * as performance from '@/store/slices/shopPerformance';

const FOLLOWING = { follows: ['orders'] } as const;

/** Loads the months to pick from into the store. */
export function useMonths() {
  const dispatch = useDispatch();
  const thisMonth = useThisMonth();
  return useLoad(
    async () => {
      const months = bodyOf(await getLastMonthsOverview(thisMonth));
      // A reply that isn't a list counts as a failed load, which the screen tries again at the
      // next tap on the month.
      if (!Array.isArray(months)) throw new ApiFailure('noValue');
      // Rows without a month in text form are dropped, so readers of the list can slice it as a
      // string.
      const data = recordsIn(months).filter(({ month }) => typeof month === 'string');
      dispatch(performance.setLastMonthOverview({ data }));
      return { data };
    },
    [thisMonth],
    FOLLOWING,
  );
}

/** Loads a month's report into the store. Until this load has data, the store holds another's. */
export function useReport(month: string) {
  const dispatch = useDispatch();
  const ask = useLatestQuestion();
  const thisMonth = useThisMonth();
  return useLoad(
    async () => {
      // Taken before the request goes out. If a newer load has asked by the time the reply comes,
      // this one stops before it writes, or a slow reply for an earlier month would overwrite the
      // chosen one.
      const isWanted = ask();
      const report = recordOf(await getSales(month));
      if (!isWanted()) return undefined;
      const commissions = commissionRecordOf(report.commissionsOverview);
      dispatch(performance.updateCustomerDetails({ data: recordsIn(report.customerDetails) }));
      dispatch(performance.updateProductDetails({ data: recordsIn(report.productDetails) }));
      dispatch(performance.updateItemDetails({ data: recordsIn(report.skuDetails) }));
      // A missing or null overview is stored as undefined, which shows as unknown and not as zero.
      dispatch(performance.updateSales({ data: report.salesOverview ?? undefined }));
      dispatch(performance.updateCommission({ data: commissions }));
      // Home's store card shows the same sums.
      if (month === thisMonth && report.salesOverview)
        dispatch(performance.updateSalesHome({ data: salesRecordOf(report.salesOverview) }));
      // Home shows the current month, so other months don't touch it. Missing sums are skipped
      // too, and Home keeps the last ones it had.
      if (month === thisMonth && commissions)
        dispatch(performance.updateCommissionHome({ data: commissions }));
      return { data: report };
    },
    [month],
    FOLLOWING,
  );
}
