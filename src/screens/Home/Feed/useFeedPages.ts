import { recordOf } from '@/api/outcome';
import { getHomePageNew } from '@/api/pages';
import { listOf } from '@/api/reply';
import { usePaging } from '@/behaviour/usePaging';
import { useAppSelector } from '@/store/hooks';
import { selectConfig } from '@/store/slices/configReducer';

const PAGE_SIZE = 15;

async function askPage(offset: number) {
  return listOf(recordOf(await getHomePageNew({ offset, limit: PAGE_SIZE })).list_items);
}

/** The first page comes with the boot parameters; where it doesn't, it is asked for. */
export function useFeedPages() {
  const first = useAppSelector((state) => selectConfig(state).homePage?.list_items);
  return usePaging({ first: first?.length ? first : undefined, askPage, outlastsDay: true });
}
