import { act, fireEvent, screen } from '@testing-library/react-native';

import { selectLanguage } from '@/store/slices/auth';

import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();
const SET = '/leader/set-user-language';

test.each([
  ['en', 200, 'en', 1],
  ['en', 403, 'hi', 1],
  ['en', 412, 'hi', 1],
  ['hi', 200, 'hi', 0],
])('choosing %s, answered with %d, ends in %s', async (choice, status, language, calls) => {
  await remote.signIn();
  await remote.fail('GET', '/leader/get-languages');
  await remote.fail('POST', SET, status);
  const store = await renderScreen('LanguageSelection');
  fireEvent.press(screen.getByTestId(choice));
  fireEvent.press(screen.getByTestId('enter_new_lang'));
  await act(remote.quiet);
  expect(selectLanguage(store.getState())).toBe(language);
  expect(await remote.bodies(SET)).toHaveLength(calls);
});
