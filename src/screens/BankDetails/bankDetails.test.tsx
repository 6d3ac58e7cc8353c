import { act, fireEvent, screen } from '@testing-library/react-native';

import { fetchMeWatchers } from '@/effects/fetchMe';

import { loseAnswer } from '../../../testing/faults/line';
import { toasts } from '../../../testing/feedback';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { failingFields } from './fields';

const remote = withLocalService();
const SAVE = '/leader/edit-tl-bank-account';
const ACCOUNT = {
  account_holder_name: 'Sunita',
  account_number: '567890124321',
  ifsc_code: 'NAGR0001234',
  bank_name: 'Nagarik',
};

test.each([
  [{ account_holder_name: 'Ram', account_number: '12345678' }, ['account_holder_name']],
  [{ account_number: '1234567' }, ['account_number']],
  [{ account_number: '1234 5678' }, ['account_number']],
  [{ ifsc_code: 'NAGR000123', bank_name: undefined }, ['ifsc_code', 'bank_name']],
])('%j fails at %j', (change, failing) => {
  expect(failingFields({ ...ACCOUNT, ...change })).toEqual(failing);
});

async function edit() {
  await remote.signIn({ language: 'en', bank_details: { ...ACCOUNT, branch: 'Sadar' } });
  await renderScreen('BankDetails', { also: ['BankDetailsForm'], effects: [fetchMeWatchers] });
  expect(screen.getByText('XXXXXXXX4321')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Edit'));
  fireEvent.changeText(screen.getByLabelText('Bank name'), 'Gramin ');
  return screen.getByRole('button', { name: 'Update Account' });
}

test('a double press saves once, with the other fields of the stored record', async () => {
  const save = await edit();
  fireEvent.press(save);
  fireEvent.press(save);
  await act(() => remote.quiet());
  expect(await remote.bodies(SAVE)).toEqual([
    { ...ACCOUNT, bank_name: 'Gramin ', branch: 'Sadar' },
  ]);
  expect(shownRoute().name).toBe('BankDetails');
});

test('the saved account shows, though her record could not be read again', async () => {
  const save = await edit();
  await remote.fail('GET', '/leader/me');
  fireEvent.press(save);
  await act(() => remote.quiet());
  expect(screen.getByText(/^Gramin/)).toBeOnTheScreen();
});

test('a reply without the account keeps the form and what was typed', async () => {
  const save = await edit();
  await remote.answer({ method: 'POST', path: SAVE, body: {} });
  fireEvent.press(save);
  await act(() => remote.quiet());
  expect(screen.getByLabelText('Bank name')).toHaveDisplayValue('Gramin ');
  expect(toasts()).toEqual(['Try again later']);
});

test('an account whose answer was lost is confirmed', async () => {
  const save = await edit();
  loseAnswer(SAVE);
  fireEvent.press(save);
  await act(() => remote.quiet());
  expect([shownRoute().name, toasts()]).toEqual(['BankDetails', []]);
});
