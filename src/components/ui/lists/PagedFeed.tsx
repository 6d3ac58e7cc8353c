import { KeptRows, type KeptRowsProps } from './KeptRows';
import { type Paged, usePagedParts } from './usePagedParts';

type Props<Row> = Paged<Row, KeptRowsProps<Row>>;

/** `PagedList` for rows that are all unlike and hold state: each is drawn once, and never reused. */
export function PagedFeed<Row>(props: Props<Row>) {
  const list = usePagedParts<Row, Props<Row>>(props);
  return <KeptRows {...list} />;
}
