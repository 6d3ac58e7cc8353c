/*
 * Checks which scroll events `SteppedScroller` passes on, with the clock standing still until the
 * test moves it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { SteppedScroller } from './SteppedScroller';

afterEach(() => jest.useRealTimers());

test('a list hears of each step, and of the place where the scroll came to rest', () => {
  jest.useFakeTimers();
  const heard: number[] = [];
  render(
    <SteppedScroller
      testID="list"
      onScroll={({ nativeEvent }) => heard.push(nativeEvent.contentOffset.y)}
    />,
  );
  for (const y of [5, 50, 210, 300, 330]) {
    fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { contentOffset: { y } } });
  }
  // 5 is told as the first event, 50 is only 45 further and waits, 210 is 205 further and passes
  // the step of 200. 300 and 330 stay within a step of 210, so only the timer brings the last of
  // them.
  expect(heard).toEqual([5, 210]);

  act(() => jest.advanceTimersByTime(1000));
  expect(heard).toEqual([5, 210, 330]);
});
