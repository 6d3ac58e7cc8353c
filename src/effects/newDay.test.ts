/*
 * Plays absences from the app on a fake clock and counts how often `newDayWatchers` tells of a
 * change.
 */
import { appState } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';
import { changesSoFar } from '@/store/changes';

import { startStore } from '../../testing/store';
import { newDayWatchers } from './newDay';

const MINUTE = 60_000;

afterEach(() => jest.useRealTimers());

// The three absences of 9 minutes add up to 27, yet count for nothing: each return clears the time
// of leaving, so only a single stretch of ten minutes is long.
test.each([
  ['a look at an SMS', '12:00', [1], 0],
  ['one long absence', '12:00', [10], 1],
  ['many short ones', '12:00', [9, 9, 9], 0],
  ['a short one over midnight', '23:58', [5], 1],
  // Once as the day begins, with the phone awake, and once on her return.
  ['a whole night', '22:00', [9 * 60], 2],
])(
  'after %s from %s, of %j minutes, all loads again %i times',
  async (_, from, absences, times) => {
    // Without a zone the time is read as local, which is what midnight depends on here.
    jest.useFakeTimers({ now: new Date(`2024-03-05T${from}`) });
    const current = jest.spyOn(appState, 'current').mockReturnValue('active');
    const subscribe = jest.spyOn(appState, 'subscribe');
    await startStore(newDayWatchers);
    const before = changesSoFar();
    // The current state is set before the listeners are called, since the watcher reads it from
    // `appState` itself.
    function go(state: AppStateName) {
      current.mockReturnValue(state);
      for (const [hear] of subscribe.mock.calls) hear(state);
    }

    for (const minutes of absences) {
      go('background');
      // Timers that fall due during the absence, such as one for midnight, fire here.
      jest.advanceTimersByTime(minutes * MINUTE);
      go('active');
      jest.advanceTimersByTime(MINUTE);
    }
    expect(changesSoFar() - before).toBe(times);
  },
);
