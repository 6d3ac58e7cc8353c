/*
 * Drives the pagers with made-up scroll events and fake timers, as no real scrolling happens here.
 * Each test moves by `pass`, lets the pager settle by `rest`, then checks which pages are drawn
 * and what was reported.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView } from 'react-native';

import { TextButton } from '../buttons/TextButton';
import { Typography } from '../text/Typography';
import { Pager, type PagerHandle } from './Pager';
import { TopTabs, useTopTabs } from './TopTabs';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const page = (index: number) => <Typography key={index}>{`Page ${index}`}</Typography>;
const pages = [0, 1, 2, 3, 4, 5].map(page);
/**
 * Reads the last character of each text, so page numbers must stay below 10.
 */
const drawn = () => screen.queryAllByText(/Page/).map(({ props }) => Number(props.children.at(-1)));

/**
 * Offsets are in pages. The 16 ms after each are too short for the pager to count as settled,
 * which takes 100 ms on a whole page.
 */
function pass(...offsets: number[]) {
  for (const offset of offsets) {
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x: offset * 360 }, layoutMeasurement: { width: 360 } },
    });
    act(() => jest.advanceTimersByTime(16));
  }
}
const rest = () => act(() => jest.advanceTimersByTime(200));

test('a lazy pager neither draws nor reports the pages that a move passes', () => {
  const pager = createRef<PagerHandle>();
  const onSettle = jest.fn();
  render(
    <Pager lazy ref={pager} onSettle={onSettle}>
      {pages}
    </Pager>,
  );
  expect(drawn()).toEqual([0, 1]);

  act(() => pager.current?.goTo(4));
  pass(0.6, 1, 2);
  expect(drawn()).toEqual([3, 4, 5]);
  pass(3.2, 4);
  rest();
  // Between two pages nothing settles, and coming back to 4 is no news, so `onSettle` is called
  // once.
  pass(3.4);
  rest();
  pass(4);
  rest();
  expect(onSettle.mock.calls).toEqual([[4]]);
});

test('a pager opens on a page that is known only later', () => {
  render(<Pager lazy />);
  screen.rerender(
    <Pager lazy initialPage={3}>
      {pages}
    </Pager>,
  );
  expect(drawn()).toEqual([2, 3, 4]);
});

function ToLast() {
  const { open } = useTopTabs();
  return <TextButton label="On" onPress={() => open('c')} />;
}

test('top tabs are built when first shown, are kept, and tell what changed them', () => {
  const onChange = jest.fn();
  const tabs = [
    { name: 'a', label: 'A', content: page(0) },
    { name: 'b', label: 'B', content: [page(1), <ToLast key="on" />] },
    { name: 'c', label: 'C', content: page(2) },
  ];
  render(<TopTabs tabs={tabs} onChange={onChange} />);
  fireEvent.press(screen.getByText('C'));
  pass(0.5, 1, 1.5, 2);
  rest();
  expect(drawn()).toEqual([0, 2]);

  // At 1.8 the middle tab shows a fifth of its width, enough to build it; the press on C had
  // passed it unbuilt.
  pass(1.8);
  expect(drawn()).toEqual([0, 1, 2]);
  pass(1);
  rest();
  fireEvent.press(screen.getByText('On'));
  expect(screen.getByRole('tab', { name: 'C' })).toBeSelected();

  // A finger catches the move and pulls it back.
  pass(1.3, 1);
  rest();
  // The last entry is there because `goTo` forgets the settled page, so even a return to the start
  // is reported.
  expect(onChange.mock.calls.join(' ')).toBe('c,press b,swipe c,open b,swipe');
});
