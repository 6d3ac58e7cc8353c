/*
 * Reads the refund counts from the overview, taking a missing or unreadable one as 0.
 */
import { useAppSelector } from '@/store/hooks';
import { selectRrdOverview } from '@/store/slices/rrd';

export function useRefundCounts() {
  const counts = useAppSelector(selectRrdOverview).refunds_overview;
  const marked = Number(counts?.Completed) || 0;
  // Total doesn't include the completed ones: 3 Completed and a Total of 5 make 8 in all.
  return { marked, all: marked + (Number(counts?.Total) || 0) };
}
