import { selectSnackbar, showSnackbar } from '@/store/slices/snackbar';

import { startStore } from '../../testing/store';
import { showSnackbarFor } from './showSnackbarFor';

afterEach(() => jest.useRealTimers());

test('a message ends after its time, and leaves a later one, also with the same words', async () => {
  const { store } = await startStore();
  const isShown = () => selectSnackbar(store.getState()).shouldShow;
  jest.useFakeTimers();

  showSnackbarFor(4000, { message: 'Saved' });
  jest.advanceTimersByTime(3999);
  expect(isShown()).toBe(true);
  jest.advanceTimersByTime(1);
  expect(isShown()).toBe(false);

  showSnackbarFor(4000, { message: 'Saved' });
  store.dispatch(showSnackbar({ message: 'Saved' }));
  jest.advanceTimersByTime(4000);
  expect(isShown()).toBe(true);
});
