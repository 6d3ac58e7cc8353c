/*
 * Checks when `KeptRows` draws its rows, when it calls `onEndReached`, and when a far row gives up
 * its picture. Nothing is really laid out in a test, so sizes and offsets are fed in as events.
 * `measure` comes before any scrolling, because an offset means something only against those
 * sizes. The clock is faked, and `passFrames` moves it on for rows that come in later frames.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import { CachedImage } from '../pictures/CachedImage';
import { KeptRows } from './KeptRows';

const onEndReached = jest.fn();

const list = (length: number, holdsBack = false) => (
  <KeptRows
    testID="list"
    data={Array.from({ length }, (_, index) => `row ${index}`)}
    keyExtractor={(row) => row}
    renderItem={({ item }) => <Text>{item}</Text>}
    holdsBack={holdsBack}
    onEndReached={onEndReached}
    onEndReachedThreshold={1}
  />
);

function measure(height: number, contentHeight: number) {
  fireEvent(screen.getByTestId('list'), 'contentSizeChange', 360, contentHeight);
  fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout: { height } } });
}

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { contentOffset: { y } } });

function passFrames() {
  // Each step has its own `act`, so React finishes one render, and can set the next timer, before
  // the clock moves again.
  for (let frame = 0; frame < 10; frame++) act(() => jest.advanceTimersByTime(20));
}

beforeEach(() => {
  jest.useFakeTimers();
  // The mock is shared by the tests, so its count would otherwise carry over.
  onEndReached.mockClear();
});
afterEach(() => jest.useRealTimers());

test('later rows follow the first ones, and the end is no end until all stand', () => {
  render(list(7, true));
  // The rows are shorter than the window, so the end is in sight from the start and only
  // `holdsBack` keeps it from being told.
  measure(600, 400);
  passFrames();
  expect(screen.getAllByText(/row/)).toHaveLength(4);
  expect(onEndReached).not.toHaveBeenCalled();

  screen.rerender(list(7));
  passFrames();
  expect(screen.getAllByText(/row/)).toHaveLength(7);
  expect(onEndReached).toHaveBeenCalledTimes(1);
});

test('the end is told once as it comes near, again after rows without height, and after half a screen', () => {
  render(list(2));
  measure(600, 3000);
  // A threshold of 1 is one window height, 600. Here 3000 - 1700 - 600 = 700 is left, which is too
  // far; at 1800 exactly 600 is left.
  scrollTo(1700);
  expect(onEndReached).not.toHaveBeenCalled();

  scrollTo(1800);
  scrollTo(1900);
  expect(onEndReached).toHaveBeenCalledTimes(1);

  // A row is added but no new content height is sent, so the call can't come from a size change.
  screen.rerender(list(3));
  expect(onEndReached).toHaveBeenCalledTimes(2);

  // 300 further than the last offset, which is half of the window's 600.
  scrollTo(2200);
  expect(onEndReached).toHaveBeenCalledTimes(3);
});

test('a far row lets its picture go, and comes back with its state, asking nothing again', () => {
  const ask = jest.fn();
  function Post() {
    const [likes, setLikes] = useState(0);
    // Runs once per mount, so a second call would show that the row had been built anew.
    useEffect(() => ask(), []);
    return (
      <>
        <Text onPress={() => setLikes(likes + 1)}>{likes} likes</Text>
        <CachedImage testID="picture" source="https://example.com/rice.webp" />
      </>
    );
  }
  render(
    <KeptRows
      testID="list"
      data={['post']}
      keyExtractor={(row) => row}
      renderItem={() => <Post />}
      onEndReached={onEndReached}
    />,
  );
  const holdsPicture = () => !!screen.getByTestId('picture').props.source;
  measure(600, 90_000);
  // The place of the row in the list, which only the row's outermost view is told.
  const around = [];
  for (let part = screen.getByTestId('picture').parent; part; part = part.parent) {
    if (part.props.testID === 'list') break;
    if (typeof part.type === 'string') around.unshift(part);
  }
  // Only host views, whose `type` is a string, were gathered, outermost first. Another wrapper
  // inside `KeptRows` would shift this index.
  fireEvent(around[1]!, 'layout', {
    nativeEvent: { layout: { x: 0, y: 0, width: 360, height: 500 } },
  });
  // Leaves a count of 1 in the row's state, which a remount would set back to 0.
  fireEvent.press(screen.getByText('0 likes'));

  scrollTo(1000);
  expect(holdsPicture()).toBe(true);
  scrollTo(50_000);
  expect(holdsPicture()).toBe(false);
  scrollTo(0);
  expect(holdsPicture()).toBe(true);
  expect(screen.getByText('1 likes')).toBeOnTheScreen();
  expect(ask).toHaveBeenCalledTimes(1);
});
