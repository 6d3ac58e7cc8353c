import { useState } from 'react';

import { getAllLeaderCustomers } from '@/api/customers';
import { recordOf } from '@/api/outcome';
import type { TlUser } from '@/api/records/customer';
import { recordsIn } from '@/api/reply';
import { useDebounce } from '@/behaviour/useDebounce';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { usePaging } from '@/behaviour/usePaging';

const PAGE_SIZE = 10;
const TYPING_PAUSE_MS = 300;

/** The customers of one segment, or all of them, page by page and as far as they fit the search. */
export function useCustomerSearch(cohortId = '') {
  const [text, setText] = useState('');
  // The bar shows `text` at once, while requests use this delayed copy: four letters typed quickly
  // make one query, not four.
  const query = useDebounce(text, TYPING_PAUSE_MS);
  const paging = usePaging<TlUser>({
    askPage: async (offset) =>
      recordsIn(
        recordOf(await getAllLeaderCustomers({ cohortId, query, offset, limit: PAGE_SIZE })).data,
      ),
    // A short page ends the list: 7 rows are the last. With exactly 20 customers the second page
    // is full, so a third, empty one is needed to find the end.
    isLast: (page) => page.length < PAGE_SIZE,
    // Falls back to `id` for records without a user_id.
    keyOf: ({ user_id, id }) => String(user_id ?? id),
    about: [cohortId, query],
  });
  useOnReturn(paging.reload);

  return {
    paging,
    bar: { query: text, handleQueryChange: setText, onPressRightIcon: () => setText('') },
  };
}
