/*
 * Plays the server by hand against the real paging hook and the two lists built on it. Each
 * request a list makes is kept unanswered until the test gives it rows or lets it fail, so a test
 * decides what arrives late, twice or out of order. What was asked is then read from the recorded
 * offsets, and what is held from the row count that the harness draws beside the list.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { type PagingOptions, usePaging } from '@/behaviour/usePaging';
import { t } from '@/i18n';

import { reachListEnd } from '../../../../testing/pages';
import { renderWithStore } from '../../../../testing/render';
import { PagedFeed } from './PagedFeed';
import { PagedList } from './PagedList';

/**
 * One request as the list made it. `give` and `fail` settle its promise, and until one of them is
 * called the page counts as on its way.
 */
type Asked = { about: string; offset: number; give(page: string[]): void; fail(): void };

/** More than a screenful, so that only the test signals the end. */
const page = (name: string) => Array.from({ length: 20 }, (_, index) => `${name}${index}`);

/**
 * Without `first` in the options the list asks for offset 0 as soon as it is drawn; with it,
 * nothing is asked until the end is reached or the list is pulled.
 */
async function openList(
  options: Partial<PagingOptions<string>> = {},
  Rows: typeof PagedList | typeof PagedFeed = PagedList,
) {
  const asked: Asked[] = [];
  function List() {
    const [about, setAbout] = useState('rice');
    const paging = usePaging<string>({
      // The promise's own two functions are stored with the request, which is how a test can
      // settle it later from outside.
      askPage: (offset) => new Promise((give, fail) => asked.push({ about, offset, give, fail })),
      about: [about],
      ...options,
    });
    return (
      <>
        <Text onPress={() => setAbout('oil')}>Other question</Text>
        <Text onPress={paging.refresh}>Pull</Text>
        <Text onPress={() => paging.update((rows) => rows.with(0, 'changed'))}>Change</Text>
        <Text testID="held">{paging.rows.length}</Text>
        <Rows
          paging={paging}
          keyExtractor={(row) => row}
          renderItem={({ item }) => <Text>{item}</Text>}
          empty={<Text>Nothing here</Text>}
        />
      </>
    );
  }
  await renderWithStore(<List />);
  return {
    offsets: () => asked.map(({ offset }) => offset),
    // Answers the latest request unless `nth` picks an earlier one, counted from 0. The async
    // `act` lets the promise and the drawing that follows finish before the test goes on. Where
    // nothing was asked, it does nothing.
    give: (rows: string[], nth = -1) => act(async () => asked.at(nth)?.give(rows)),
    fail: () => act(async () => asked.at(-1)?.fail()),
  };
}

const held = () => screen.getByTestId('held');
const tryAgain = () => fireEvent.press(screen.getByText(t('components/FailedLoad/tryAgain')));

test('a failed first page ends its spinner and can be asked for again', async () => {
  const list = await openList();
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await list.fail();
  expect(screen.queryByRole('progressbar')).toBeNull();

  tryAgain();
  await list.give([]);
  expect(screen.getByText('Nothing here')).toBeOnTheScreen();
  // With no rows `mayGrow` is false in `usePagedParts`, so reaching the end adds no third request
  // to the failed one and its repeat.
  await reachListEnd();
  expect(list.offsets()).toEqual([0, 0]);
});

test('one page is asked for at a time, a failed one again, and none after an empty one', async () => {
  const list = await openList({ first: page('a') });
  expect(list.offsets()).toEqual([]);

  await reachListEnd();
  // The second signal falls while offset 20 is still unanswered, so it must not ask again.
  await reachListEnd();
  await list.fail();
  expect(list.offsets()).toEqual([20]);

  tryAgain();
  await list.give(page('b'));
  await reachListEnd();
  await list.give([]);
  await reachListEnd();
  // The page at 20 failed and was asked for again; its 20 rows made 40, the next offset. The empty
  // answer there ended the list, so the last signal asked for nothing.
  expect(list.offsets()).toEqual([20, 20, 40]);
  expect(held()).toHaveTextContent('40');
});

test.each(['Other question', 'Pull'])('%s drops the page that is on its way', async (button) => {
  const list = await openList();
  await list.give(page('old'));
  await reachListEnd();

  fireEvent.press(screen.getByText(button));
  await list.give(page('new'));
  // Request 1 is the next page of the old rows, answered only after the new ones have come. Had it
  // been taken in, 40 rows would be held.
  await list.give(page('late'), 1);

  expect(list.offsets()).toEqual([0, 20, 0]);
  expect(held()).toHaveTextContent('20');
  expect(screen.getByText('new0')).toBeOnTheScreen();
});

test.each([
  ['a list as far as she has read meanwhile', PagedList],
  ['a feed, whose rows all stay drawn, as far as it goes', PagedFeed],
])('a pull on a slow line brings %s', async (_, Rows) => {
  // 40 rows are held when the pull asks for offset 0. After its first 20 rows the count must still
  // be 40, and offset 20 is asked for without a new signal from the end. The list learns how far
  // to go from the rows in view after the scroll, the feed from its row count.
  const list = await openList({ first: [...page('a'), ...page('b')] }, Rows);
  fireEvent.press(screen.getByText('Pull'));
  fireEvent.scroll(screen.getByText('a0'), { nativeEvent: { contentOffset: { x: 0, y: 2100 } } });
  await list.give(page('new'));
  expect(held()).toHaveTextContent('40');
  await list.give(page('next'));
  expect(list.offsets()).toEqual([0, 20]);
});

test('a failed pull keeps the rows', async () => {
  const list = await openList({ first: page('a') });
  fireEvent.press(screen.getByText('Pull'));
  await list.fail();
  expect(screen.getByText('a0')).toBeOnTheScreen();
});

test('a next page keeps a change made meanwhile, and repeats no row', async () => {
  // `keyOf` is what lets the hook know a row again: `a19` is already held, so of the two rows only
  // `b0` is added, and 20 become 21.
  const list = await openList({ first: page('a'), keyOf: (row) => row });
  await reachListEnd();
  fireEvent.press(screen.getByText('Change'));
  await list.give(['a19', 'b0']);

  expect(held()).toHaveTextContent('21');
  expect(screen.getByText('changed')).toBeOnTheScreen();
});

test('what one page brings twice stands twice', async () => {
  const list = await openList();
  // No `keyOf` here, so both stay. The list still needs unlike keys, and `distinct` makes the
  // second one `rice again 1`.
  await list.give(['rice', 'oil', 'rice']);
  expect(screen.getAllByText('rice')).toHaveLength(2);
});

test.each([
  [false, '0'],
  [true, '20'],
])('an empty pull, with outlastsEmptyReload %s, leaves %s rows', async (outlasts, left) => {
  const list = await openList({ first: page('a'), outlastsEmptyReload: outlasts });
  fireEvent.press(screen.getByText('Pull'));
  await list.give([]);
  expect(held()).toHaveTextContent(left);
});

test('a row’s size that is told after the row has gone is dropped', async () => {
  const list = await openList();
  await list.give(page('rice'));
  let frame = screen.getByText('rice1').parent;
  // Climbs from the text to the nearest ancestor that listens for its size.
  while (frame && !frame.props.onLayout) frame = frame.parent;
  // Taken before the rows change, so that the call below is one that comes after its row has gone.
  const tellSize = frame?.props.onLayout;

  fireEvent.press(screen.getByText('Other question'));
  await list.give(['oil']);
  expect(() => tellSize({ nativeEvent: { layout: { width: 360, height: 50 } } })).not.toThrow();
});
