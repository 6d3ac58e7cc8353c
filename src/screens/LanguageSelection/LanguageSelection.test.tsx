/*
 * Runs the language screen against a local service and checks two outcomes: the language left in
 * the store and the requests sent to the service.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { selectLanguage } from '@/store/slices/auth';

import { toasts } from '../../../testing/feedback';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();
const SET = '/leader/set-user-language';

// Each row holds the choice, the status of the answer, the language in force afterwards and the
// number of requests. Hindi is in force at first, so choosing it sends nothing.
test.each([
  ['en', 200, 'en', 1],
  ['en', 403, 'hi', 1],
  ['en', 412, 'hi', 1],
  ['hi', 200, 'hi', 0],
])('choosing %s, answered with %d, ends in %s', async (choice, status, language, calls) => {
  await remote.signIn();
  // Without an offered list the screen falls back on its built-in languages, whose ids are the
  // test IDs pressed below.
  await remote.fail('GET', '/leader/get-languages');
  await remote.fail('POST', SET, status);
  const store = await renderScreen('LanguageSelection');
  fireEvent.press(screen.getByTestId(choice));
  fireEvent.press(screen.getByTestId('enter_new_lang'));
  await act(remote.quiet);
  expect(selectLanguage(store.getState())).toBe(language);
  expect(await remote.bodies(SET)).toHaveLength(calls);
});

test('after a choice without an answer, the way back to the former language is sent, too', async () => {
  await remote.signIn();
  await remote.fail('POST', SET);
  await renderScreen('LanguageSelection');
  fireEvent.press(screen.getByTestId('en'));
  fireEvent.press(screen.getByTestId('enter_new_lang'));
  await act(remote.quiet);
  expect(toasts()).toHaveLength(1);

  fireEvent.press(screen.getByTestId('hi'));
  // Late enough to be no double tap.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  fireEvent.press(screen.getByTestId('enter_new_lang'));
  // Only the press needs the later time; the clock is real again before the request is waited for.
  clock.mockRestore();
  await act(remote.quiet);
  // Hindi never left the store, yet it is sent, because the fate of the first request is unknown.
  expect(await remote.bodies(SET)).toEqual([{ language: 'en' }, { language: 'hi' }]);
});
