import { useEffect } from 'react';

import { KeptRows, type KeptRowsProps } from './KeptRows';
import { type Paged, usePagedParts } from './usePagedParts';

type Props<Row> = Paged<Row, KeptRowsProps<Row>>;

/** `PagedList` for rows that are all unlike and hold state: each is drawn once, and never reused. */
export function PagedFeed<Row>(props: Props<Row>) {
  const { noteLastSeen, rows } = props.paging;
  const list = usePagedParts<Row, Props<Row>>(props);
  // All its rows stay drawn, so a reload has to bring all of them, wherever she has scrolled to.
  useEffect(() => noteLastSeen?.(rows.length - 1));

  return <KeptRows {...list} />;
}
