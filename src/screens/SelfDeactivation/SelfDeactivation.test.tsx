/*
 * Signs in as a leader whose account is deactivated and drives the screen against a local service:
 * the form that asks for the account back, and the back key. Every test starts from a newly
 * rendered screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { leaderPhones } from '../../../service/neighbourhood/leaderPhones';
import { lastAlert, toasts } from '../../../testing/feedback';
import { openRoutes, pressBackKey, renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

beforeEach(async () => {
  await remote.signIn({ phone_number: leaderPhones.deactivated, language: 'en' });
  await renderScreen('SelfDeactivation');
});

test('a reopen request needs ten characters, and a failed one keeps its text', async () => {
  fireEvent.press(await screen.findByText('Contact'));
  const submit = () => screen.getByRole('button', { name: 'Submit' });
  // Eleven characters are typed, but only nine lie between the spaces. The button stays disabled,
  // so spaces at the ends don't count towards the ten.
  fireEvent.changeText(screen.getByPlaceholderText('Type here...'), ' 123456789 ');
  expect(submit()).toBeDisabled();

  // Must be set up before the press, as the press sends the request.
  await remote.fail('POST', '/leader/reactivate-pl-data');
  fireEvent.changeText(screen.getByPlaceholderText('Type here...'), '1234567890');
  fireEvent.press(submit());
  await act(remote.quiet);
  expect(screen.getByDisplayValue('1234567890')).toBeTruthy();
  expect(toasts()).toEqual(['Try again later']);
});

test('the back key never goes back, and its second press offers to leave the app', () => {
  pressBackKey();
  expect(lastAlert()).toBeUndefined();
  pressBackKey();
  expect(lastAlert()).toMatchObject({ title: 'Exit', buttons: ['Yes', 'No'] });
  expect(openRoutes()).toContain('SelfDeactivation');
});
