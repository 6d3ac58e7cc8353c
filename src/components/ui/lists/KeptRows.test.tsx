import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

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
  for (let frame = 0; frame < 10; frame++) act(() => jest.advanceTimersByTime(20));
}

beforeEach(() => {
  jest.useFakeTimers();
  onEndReached.mockClear();
});
afterEach(() => jest.useRealTimers());

test('later rows follow the first ones, and the end is no end until all stand', () => {
  render(list(7, true));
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
  scrollTo(1700);
  expect(onEndReached).not.toHaveBeenCalled();

  scrollTo(1800);
  scrollTo(1900);
  expect(onEndReached).toHaveBeenCalledTimes(1);

  screen.rerender(list(3));
  expect(onEndReached).toHaveBeenCalledTimes(2);

  scrollTo(2200);
  expect(onEndReached).toHaveBeenCalledTimes(3);
});
