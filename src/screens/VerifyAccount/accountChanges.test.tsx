import { act, fireEvent, screen } from '@testing-library/react-native';

import { sms } from '@/platform/sms';
import { NavigationService } from '@/routes/NavigationService';
import type { RouteParams } from '@/routes/params';
import type { ScreenName } from '@/routes/tree';

import { loseAnswer, loseAnswerAndLine } from '../../../testing/faults/line';
import { lastAlert, pressInAlert, toasts } from '../../../testing/feedback';
import { openRoutes, pressBackKey, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { walletWatchers } from '../Wallet/effects';

const remote = withLocalService();
const settled = () => act(() => remote.quiet());

const ACCOUNTS = '/leader/wallet/fund-accounts';
const CODE = '/leader/wallet/get-otp';
const CREATE = '/leader/wallet/fund-account-v2';
const DELETE = '/leader/wallet/delete-fund-account-v2';
const SCREENS: ScreenName[] = ['WithdrawMoney', 'AddBankDetails', 'AddNewUpi', 'VerifyAccount'];

async function open(name: ScreenName, params?: RouteParams) {
  await remote.signIn({ language: 'en' });
  await renderScreen(name, { params, also: SCREENS, effects: [walletWatchers] });
  await settled();
}

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

/** Twice, as a hasty finger does. */
async function press(name: string) {
  const button = screen.getByRole('button', { name });
  fireEvent.press(button);
  fireEvent.press(button);
  await settled();
}

function fillBankForm() {
  type('Account Number', '1234 5678 9012');
  type('Verify Account Number', '123456789012');
  type('IFSC', 'NAGR0000001');
  type("Account Holder's Name", 'Sunita  Devi 2');
}

async function verify(code?: string) {
  const digits = code ?? (await remote.lastCode());
  const boxes = screen.getAllByLabelText(/digit/i);
  boxes.forEach((box, at) => fireEvent.changeText(box, digits[at]));
  await press('Verify');
}

async function openCodeScreen() {
  await open('AddBankDetails');
  fillBankForm();
  await press('Proceed');
}

test("a wrong code keeps the code screen, the right one returns to the plan's list", async () => {
  await open('WithdrawMoney', { from: 'pcfp' });
  await press('Add new bank account');
  fillBankForm();
  await press('Proceed');
  await verify('0000');
  expect(shownRoute().name).toBe('VerifyAccount');
  expect(screen.queryByDisplayValue('0')).toBeNull();
  await verify();

  expect(await remote.bodies(CODE)).toMatchObject([
    { account_number: '123456789012', name: 'Sunita Devi' },
  ]);
  expect(await remote.bodies(CREATE)).toHaveLength(2);
  expect(shownRoute()).toEqual({ name: 'WithdrawMoney', params: { from: 'pcfp' } });
  expect(screen.getByText('12XXXXXXXX12')).toBeOnTheScreen();
});

test('an SMS that came before the screen fills the boxes, and sends nothing', async () => {
  jest.spyOn(sms, 'listen').mockImplementationOnce((onText) => {
    onText('otp - 4821');
    return () => {};
  });
  await openCodeScreen();

  expect(screen.getAllByLabelText(/digit/i).map(({ props }) => props.value)).toEqual([...'4821']);
  expect(await remote.bodies(CREATE)).toEqual([]);
});

test('the form names all its gaps at once, until a field changes', async () => {
  await open('AddBankDetails', { edit: 'true' });
  await press('Proceed');
  expect(screen.getAllByText(/Required$/)).toHaveLength(3);
  type('Verify Account Number', '1');

  expect(screen.queryByText(/Required$/)).toBeNull();
  expect(await remote.bodies(CODE)).toEqual([]);
});

test.each([
  [400, { errors: { ifsc: { message: 'Unknown' } } }, []],
  [403, {}, []],
  [412, {}, ['Try again later']],
])('a code request that is refused with %d opens no code screen', async (status, body, told) => {
  await remote.fail('POST', CODE, status, body);
  await openCodeScreen();

  expect(shownRoute().name).toBe('AddBankDetails');
  expect(!!screen.queryByText('Unknown')).toBe(status === 400);
  expect(toasts()).toEqual(told);
});

test('a creation that fails on a field returns to the form, which can ask for a new code', async () => {
  await openCodeScreen();
  await remote.fail('POST', CREATE, 400, {
    createAccountResult: { errors: { ifsc: { message: 'Closed' } } },
  });
  await verify();
  expect(openRoutes()).toEqual(['Home', 'AddBankDetails']);
  expect(screen.getByText('Closed')).toBeOnTheScreen();

  await press('Proceed');
  expect(shownRoute().name).toBe('VerifyAccount');
});

test('an account that never reached the service waits in its filled form', async () => {
  await open('WithdrawMoney');
  await press('Add new bank account');
  fillBankForm();
  await press('Proceed');
  await remote.fail('POST', CREATE, 504);
  await verify();
  expect(openRoutes()).toEqual(['Home', 'WithdrawMoney', 'AddBankDetails']);
  expect(toasts()).toEqual(['Try again later']);

  await press('Proceed');
  await verify();
  expect(openRoutes()).toEqual(['Home', 'WithdrawMoney']);
  expect(screen.getByText('12XXXXXXXX12')).toBeOnTheScreen();
});

test('an account whose answer was lost stands in the list', async () => {
  await open('WithdrawMoney');
  await press('Add new bank account');
  fillBankForm();
  await press('Proceed');
  loseAnswer(CREATE);
  await verify();
  expect(openRoutes()).toEqual(['Home', 'WithdrawMoney']);
  expect(screen.getByText('12XXXXXXXX12')).toBeOnTheScreen();
  expect(toasts()).toEqual([]);
});

test('an account is found also when the line goes away with its answer', async () => {
  await open('WithdrawMoney');
  await press('Add new bank account');
  fillBankForm();
  await press('Proceed');
  // One look has four tries.
  loseAnswerAndLine(CREATE, 6);
  await verify();
  expect(await screen.findByText('12XXXXXXXX12')).toBeOnTheScreen();
  expect(openRoutes()).toEqual(['Home', 'WithdrawMoney']);
  expect(toasts()).toEqual([]);
});

test('a correction is only confirmed once it has arrived, though its number was there before', async () => {
  await open('WithdrawMoney');
  await press('Edit account');
  const { value } = screen.getByLabelText('Account Number').props;
  type('Verify Account Number', value);
  type("Account Holder's Name", 'Sunita Devi');
  await press('Proceed');
  await remote.fail('POST', CREATE, 504);
  await verify();
  expect(shownRoute().name).toBe('AddBankDetails');
  expect(toasts()).toEqual(['Try again later']);

  await press('Proceed');
  loseAnswer(CREATE);
  await verify();
  expect(openRoutes()).toEqual(['Home', 'WithdrawMoney']);
  expect(screen.queryByText('Account details are wrong')).toBeNull();
  expect(toasts()).toHaveLength(1);
});

test('a creation that fails after the leader has gone on is told, and leads nowhere', async () => {
  await openCodeScreen();
  await remote.answer({ method: 'POST', path: CREATE, status: 503, body: {}, delayMs: 100 });
  fireEvent.changeText(screen.getAllByLabelText(/digit/i)[0]!, '1234');
  fireEvent.press(screen.getByRole('button', { name: 'Verify' }));
  await pressBackKey();
  await pressInAlert('Yes');
  await act(async () => void NavigationService.goBack());
  await settled();

  expect(await remote.bodies(CREATE)).toHaveLength(1);
  expect(openRoutes()).toEqual(['Home']);
  expect(toasts()).toEqual(['Try again later']);
});

test('with no list below, cancelling puts it in the place of the form and the code screen', async () => {
  await openCodeScreen();
  await pressBackKey();
  expect(lastAlert()?.message).toBe('Do you want to cancel account verification?');
  await pressInAlert('Yes');
  await settled();

  expect(openRoutes()).toEqual(['Home', 'WithdrawMoney']);
});

test("the form's UPI mode needs no code, and stays itself after a refusal", async () => {
  await open('AddBankDetails', {
    account_type: 'vpa',
    edit: true,
    data: { upi_address: 'wrong@upi' },
  });
  await press('Proceed');
  expect(toasts()).toEqual(['No such UPI ID']);
  type('UPI id', 'right@upi');
  await press('Proceed');

  expect(await remote.bodies(CREATE)).toHaveLength(2);
  expect(await remote.bodies(CODE)).toEqual([]);
  expect(openRoutes()).toEqual(['Home', 'WithdrawMoney']);
});

test('the branch of an earlier IFSC is dropped', async () => {
  await open('AddBankDetails');
  type('IFSC', 'NAGR0000001');
  type('IFSC', 'NAGR000000');
  await settled();
  expect(screen.queryByText('Nagarik Sahakari Bank')).toBeNull();
});

test('the UPI id that was checked is the one that is saved', async () => {
  await open('AddNewUpi');
  type('UPI', 'first@upi');
  fireEvent.press(screen.getByText('Verify'));
  type('UPI', ' second@upi ');
  await settled();
  expect(screen.queryByText('Save')).toBeNull();
  await press('Verify');
  await press('Save');

  expect(await remote.bodies(CODE)).toMatchObject([
    { upi_address: 'second@upi', name: 'Sunita Sharma' },
  ]);
});

test('a refused UPI id is told, whatever the service objects to', async () => {
  await open('AddNewUpi');
  type('UPI', 'new@upi');
  await press('Verify');
  await press('Save');
  await remote.fail('POST', CREATE, 400, {
    createAccountResult: { errors: { name: { message: 'Another name' } } },
  });
  await verify();
  expect(openRoutes()).toEqual(['Home', 'WithdrawMoney']);
  expect(toasts()).toEqual(['Try again later']);
});

async function askToDeleteUpi() {
  await open('WithdrawMoney');
  fireEvent.press(screen.getByText('UPI ID'));
  await press('More options');
  fireEvent.press(screen.getByText('Delete'));
  await press('हाँ');
}

test('a deletion that never reached the service stays, and the next one goes through', async () => {
  await askToDeleteUpi();
  await remote.fail('POST', DELETE, 502);
  await verify();
  expect(shownRoute().name).toBe('VerifyAccount');
  expect(toasts()).toEqual(['Try again later']);
  await press('Verify');

  expect(await remote.bodies(CODE)).toEqual([
    { type: 'delete', isDebug: false, upi_address: 'sunita.sharma@upi' },
  ]);
  expect(await remote.bodies(DELETE)).toHaveLength(2);
  expect(screen.getByText('Add UPI ID')).toBeOnTheScreen();
});

test('a deletion whose answer was lost is confirmed', async () => {
  await askToDeleteUpi();
  loseAnswer(DELETE);
  await verify();
  expect(screen.getByText('Add UPI ID')).toBeOnTheScreen();
  expect(toasts()).toEqual([]);
});

test('accounts that could not be read can be asked for again', async () => {
  await remote.answer({ method: 'GET', path: ACCOUNTS, body: {} });
  await open('WithdrawMoney');
  fireEvent.press(screen.getByRole('button', { name: /try again/i }));

  expect(await screen.findByText('Account details are wrong')).toBeOnTheScreen();
});
