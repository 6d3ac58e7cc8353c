import { bodyOf } from '@/api/outcome';
import { getAllBanners } from '@/api/pages';
import type { PopUpBanner } from '@/api/records/popUp';
import { getText, removeData, setText } from '@/platform/storage';

const ARMED = 'shouldShowBannersPopUp';
const DAY_RECORD = 'bannersShowInADay';

type Count = {
  total_shown_in_day: PopUpBanner['num_of_times_in_day'];
  today_shown_till_now: number;
  banner_id: PopUpBanner['id'];
};

export const armPopUp = () => setText(ARMED, 'true');
export const disarmPopUp = () => removeData(ARMED);

async function countsOf(day: string): Promise<Count[]> {
  try {
    const counts: (Count | null)[] = JSON.parse((await getText(DAY_RECORD)) ?? '')[day];
    return counts.filter((count): count is Count => Number.isFinite(count?.today_shown_till_now));
  } catch {
    // No record, an earlier day's, or one that can't be read.
    return [];
  }
}

/** Counts every banner once more for today, and keeps those that are within their number. */
export async function withinDailyCap(banners: PopUpBanner[]) {
  const today = new Date().toLocaleDateString();
  const counts = new Map((await countsOf(today)).map((count) => [count.banner_id, count]));

  const kept = banners.filter(({ id, num_of_times_in_day: cap }) => {
    const times = (counts.get(id)?.today_shown_till_now ?? 0) + 1;
    counts.set(id, { total_shown_in_day: cap, today_shown_till_now: times, banner_id: id });
    return times <= (cap ?? 0);
  });
  await setText(DAY_RECORD, JSON.stringify({ [today]: [...counts.values()] }));
  return kept;
}

/** The banners that may be due. Nothing is counted yet. */
export async function offeredBanners(): Promise<PopUpBanner[]> {
  if (!(await getText(ARMED))) return [];
  const { data } = bodyOf(await getAllBanners());
  return Array.isArray(data) ? data.filter((banner) => !!banner) : [];
}
