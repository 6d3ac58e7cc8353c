/*
 * Loads the feed page by page and keeps what the replies say beside the posts: whether the wall is
 * disabled, the unread data and how many refreshes have succeeded. usePaging calls askPage, which
 * builds the request from the posts at hand and the impressions in the store.
 */
import { useRef, useState } from 'react';

import type { WallPost, WallUnreadData } from '@/api/records/wall';
import { getAllPostData } from '@/api/wall';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { usePaging } from '@/behaviour/usePaging';
import { setText } from '@/platform/storage';
import { selectImpressionPostIds } from '@/store/slices/wall';
import { store } from '@/store/store';

import { loadPosts } from '../loads';
import { uuidOf } from '../post';

type News = { isDisabled: boolean; unread?: WallUnreadData; refreshes: number };

/** The feed's pages, and what else their replies tell. */
export function useFeed() {
  const [news, setNews] = useState<News>({ isDisabled: false, refreshes: 0 });
  // The service counts requests, also those that brought nothing.
  const page = useRef(0);
  const ask = useLatestQuestion();

  const paging = usePaging<WallPost>({
    async askPage(offset, held, { shown }) {
      const isWanted = ask();
      const isRefresh = offset === 0;
      page.current = isRefresh ? 1 : page.current + 1;
      // At a refresh the last post on view is named, otherwise the last one held.
      const last = (isRefresh ? shown : held).at(-1);
      const filter = { last_updated_at_timestamp: last?.updated_at_ts, page: page.current };
      const seen = [...selectImpressionPostIds(store.getState()), ...held];
      const { posts, wallDisabled, unread_data } = await loadPosts(getAllPostData(filter, seen));
      // A newer request has been made since, so this reply must not change the news.
      if (!isWanted()) return posts;

      if (isRefresh) void setText('WALL_LAST_ACCESSED_TS_KEY', String(Date.now()));
      setNews(({ unread, refreshes }) => ({
        isDisabled: Boolean(wallDisabled),
        unread: unread_data ?? unread,
        refreshes: refreshes + (isRefresh ? 1 : 0),
      }));
      return posts;
    },
    keyOf: uuidOf,
    // An empty page does not end the feed; later requests may bring posts again.
    isLast: () => false,
    outlastsEmptyReload: true,
    follows: ['wall'],
    outlastsDay: true,
  });

  return { paging, ...news };
}
