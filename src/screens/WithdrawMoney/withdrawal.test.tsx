import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { apiClient } from '@/api/http';
import { t } from '@/i18n';
import { NavigationService } from '@/routes/NavigationService';
import { pcfpWatchers } from '@/screens/Wallet/planEffects';
import { tellChanged } from '@/store/changes';
import { restoreToken } from '@/store/slices/auth';
import { fetchPCFPSummary, selectPcfpBalance } from '@/store/slices/pcfp';
import { selectWalletBalance } from '@/store/slices/wallet';
import { resetRedux } from '@/store/storeActions';

import { leaderPhones } from '../../../service/neighbourhood/leaderPhones';
import { payoutAccountIds, payoutAccounts } from '../../../service/trade/payoutAccounts';
import { withdrawFromPlan, withdrawFromWallet } from '../../../service/trade/steps/withdrawals';
import { holdAnswer, holdWrite, loseAnswer } from '../../../testing/faults/line';
import { lastAlert, pressInAlert, toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { openRoutes, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { walletWatchers } from '../Wallet/effects';

const remote = withLocalService();
const settled = () => act(() => remote.quiet());

const WALLET = {
  from: 'default',
  path: '/leader/wallet/withdraw',
  figure: '/leader/wallet-summary',
  balanceIn: selectWalletBalance,
  step: withdrawFromWallet,
};
const PLAN = {
  from: 'pcfp',
  path: '/leader/pcfp/withdraw',
  figure: '/leader/pcfp/summary',
  balanceIn: selectPcfpBalance,
  step: withdrawFromPlan,
};

async function chooseAccount() {
  fireEvent.press(await screen.findByText('50XXXXXXXXXX91'));
  await screen.findByLabelText('Enter Amount');
  await settled();
}

async function open(from = 'default') {
  await remote.signIn({ language: 'en' });
  const store = await renderScreen('WithdrawMoney', {
    params: { from },
    also: ['WithdrawFromAcc'],
    effects: [walletWatchers, pcfpWatchers],
  });
  await settled();
  await chooseAccount();
  return store;
}

const withdrawButton = () => screen.getByRole('button', { name: 'Withdraw' });
const type = (amount: string) =>
  fireEvent.changeText(screen.getByLabelText('Enter Amount'), amount);

function press(amount: string) {
  type(amount);
  fireEvent.press(withdrawButton());
}

async function withdraw(amount: string) {
  press(amount);
  await settled();
}

const events = (name: string) => outbox('event').filter((row) => row.name === name);
const warnings = () => jest.mocked(Alert.alert).mock.calls.length;

test('the amount that was checked is sent once, as typed, and closing shows the new balance', async () => {
  const store = await open();
  const balance = () => Number(store.getState().wallet.walletSummary?.totals?.balance);
  const before = balance();

  press('0100');
  press('200');
  await settled();

  expect(await remote.bodies(WALLET.path)).toEqual([
    { fund_account_id: payoutAccountIds.bank, amount: '0100', mode: 'IMPS' },
  ]);
  expect(screen.getAllByText('Congratulations!', { includeHiddenElements: true })).toHaveLength(1);
  fireEvent.press(screen.getByLabelText('Close'));
  await settled();
  expect(openRoutes()).toEqual(['Home']);
  expect(balance()).toBeCloseTo(before - 100);
});

test('after money has gone out elsewhere, "Withdraw all" takes what is left', async () => {
  await open();
  fireEvent.press(screen.getByRole('checkbox'));
  const elsewhere = remote.ledger.open(payoutAccounts)[0]!;
  withdrawFromWallet(remote.ledger, elsewhere, '100');
  for (let tries = 0; tries < 2; tries += 1) {
    fireEvent.press(withdrawButton());
    await settled();
    await settled();
  }
  expect(screen.getByText('Congratulations!')).toBeTruthy();
});

test('only the first withdrawal on a phone is a milestone, also when its body is a text', async () => {
  await open();
  await remote.answer({ method: 'POST', path: WALLET.path, body: 'OK', times: 2 });
  for (const amount of ['10', '20']) {
    await withdraw(amount);
    fireEvent.press(screen.getByLabelText('Close'));
    act(() => NavigationService.navigate('WithdrawMoney'));
    await chooseAccount();
  }
  expect(JSON.stringify(outbox('telemetry')).match(/\w+_first_savlo_withdrawl/g)).toEqual([
    'fb_first_savlo_withdrawl',
    'google_first_savlo_withdrawl',
  ]);
});

test('leaving during the check sends nothing, and frees the next withdrawal', async () => {
  await open();
  press('100');
  act(() => void NavigationService.goBack());
  await chooseAccount();
  await withdraw('20');

  expect(await remote.bodies(WALLET.path)).toMatchObject([{ amount: '20' }]);
});

test.each([
  [
    'the first of its errors stops it',
    400,
    { errors: [{ message: 'First' }, { message: 'Second' }] },
    0,
  ],
  ['a failure without errors does not', 503, {}, 1],
  ['a lost session does', 401, {}, 0],
])('the amount check: %s', async (_rule, status, body, sent) => {
  await open();
  await remote.fail('POST', '/leader/wallet/validate-amount', status, body);
  await withdraw('100');

  expect(await remote.bodies(WALLET.path)).toHaveLength(sent);
  expect(!!screen.queryByText('First')).toBe(status === 400);
});

test("the plan's amounts are checked against its fund", async () => {
  await open('pcfp');
  for (const [amount, complaint] of [
    ['9.99', 'Must withdraw at least ₹10'],
    ['1250.5', 'Balance in your account is less than the amount'],
    ['1,0', 'Must withdraw at least ₹10'],
  ] as const) {
    await withdraw(amount);
    expect(screen.getByText(complaint)).toBeOnTheScreen();
  }
  await withdraw('1250');

  expect(await remote.bodies(PLAN.path)).toMatchObject([{ amount: '1250' }]);
  expect(events('Savlo transaction successful')).not.toEqual([]);
  expect(events('Savlo transaction failed')).toEqual([]);
});

const goOffline = () => void Object.assign(apiClient.defaults, { baseURL: 'http://127.0.0.1:1' });
const failFund = () => remote.fail('GET', PLAN.figure);

test.each([
  ['loaded', async () => open('pcfp'), '₹1250', 1],
  [
    'failed at first',
    async () => {
      // Both screens ask when they open.
      await failFund();
      await failFund();
      await open('pcfp');
    },
    'Try again',
    1,
  ],
  [
    'failed later',
    async () => {
      const store = await open('pcfp');
      await failFund();
      act(() => void store.dispatch(fetchPCFPSummary()));
      await settled();
    },
    '₹1250',
    1,
  ],
  [
    'not to be had offline',
    async () => {
      await failFund();
      await failFund();
      await open('pcfp');
      goOffline();
    },
    'Try again',
    0,
  ],
])("the plan's figure %s", async (_state, start, shown, sent) => {
  await start();
  expect(screen.getByText(shown)).toBeOnTheScreen();
  await withdraw('100');

  expect(screen.queryByText(/balance in your account/i)).toBeNull();
  expect(await remote.bodies(PLAN.path)).toHaveLength(sent);
  expect(toasts()).toEqual(sent ? [] : ['Try again later']);
});

test("the wallet's unknown balance can be asked for from the header", async () => {
  await remote.fail('GET', WALLET.figure);
  await remote.signIn({ language: 'en' });
  await renderScreen('WithdrawMoney');
  await settled();
  expect(screen.queryByText('₹0')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText(/^₹[1-9]/)).toBeOnTheScreen();
});

test.each([WALLET, PLAN])(
  '"Withdraw All Money" takes a balance that comes later, and only once: $path',
  async ({ from, path, figure }) => {
    // Both screens ask when they open.
    await remote.fail('GET', figure);
    await remote.fail('GET', figure);
    await open(from);
    const box = () => screen.getByRole('checkbox');
    fireEvent.press(box());
    fireEvent.press(screen.getByText('Try again'));
    await settled();
    const amount = screen.getByDisplayValue(/^[1-9]/).props.value;
    expect(screen.getByText(`₹${amount}`)).toBeOnTheScreen();

    await remote.fail('POST', path, 412);
    fireEvent.press(withdrawButton());
    await settled();
    expect(await remote.bodies(path)).toHaveLength(1);
    expect(screen.getByLabelText('Enter Amount')).toHaveDisplayValue('');
    expect(box()).not.toBeChecked();
  },
);

test("the plan's success can be read before the new figure closes it", async () => {
  await open('pcfp');
  await withdraw('100');
  expect(screen.getByText('Congratulations!')).toBeOnTheScreen();
  expect(await remote.requests(PLAN.figure)).toHaveLength(1);
  await waitFor(() => expect(screen.queryByText('Congratulations!')).toBeNull());
  expect(screen.getByText('₹1150')).toBeOnTheScreen();
});

test("the plan's balance after a payout comes with the next visit, when it failed to come at once", async () => {
  await open('pcfp');
  await withdraw('100');
  await failFund();
  fireEvent.press(screen.getByLabelText('Close'));
  await settled();

  act(() => NavigationService.navigate('WithdrawMoney', { from: 'pcfp' }));
  expect(await screen.findByText('₹1150')).toBeOnTheScreen();
});

describe.each([WALLET, PLAN])('late: $path', ({ from, path }) => {
  async function withdrawSlowly() {
    await open(from);
    await remote.answer({ method: 'POST', path, delayMs: 300 });
    press('100');
    await screen.findByText('Be patient...');
  }

  test('its view can be closed, and comes back with the ending', async () => {
    await withdrawSlowly();
    fireEvent.press(screen.getByLabelText('Close'));
    expect(screen.queryByText('Be patient...')).toBeNull();
    expect(await screen.findByText('Congratulations!')).toBeOnTheScreen();
  });

  test('a payout that succeeds elsewhere is told there, and greets no later visit', async () => {
    await withdrawSlowly();
    act(() => NavigationService.navigate('Home'));
    await settled();
    expect(lastAlert()?.title).toBe('Congratulations!');

    act(() => NavigationService.navigate('WithdrawMoney', { from: from as 'pcfp' }));
    await chooseAccount();
    expect(screen.queryByText('Congratulations!')).toBeNull();
  });
});

test('on the list of accounts, a late payout shows its ending', async () => {
  await open();
  await remote.answer({ method: 'POST', path: WALLET.path, delayMs: 300 });
  press('100');
  fireEvent.press(await screen.findByLabelText('Close'));
  act(() => void NavigationService.goBack());
  expect(await screen.findByText('Congratulations!')).toBeOnTheScreen();
  expect(lastAlert()).toBeUndefined();
});

describe.each([WALLET, PLAN])('$path', ({ from, path, figure, step, balanceIn }) => {
  function bookLate() {
    const [account] = remote.ledger.open(payoutAccounts);
    if (account) step(remote.ledger, account, '100');
  }

  async function withdrawUnanswered(fault: 'lost' | number = 500) {
    if (fault === 'lost') loseAnswer(path);
    else await remote.fail('POST', path, fault);
    await withdraw('100');
    // The figure that she sees by now.
    await settled();
    expect(lastAlert()).toMatchObject({
      message: t('screens/WithdrawMoney/WithdrawContent/mayHaveGone'),
      buttons: ['Ok'],
    });
    await pressInAlert('Ok');
  }

  test('a 412 is no success, and the leader is told', async () => {
    await open(from);
    await remote.fail('POST', path, 412);
    await withdraw('100');

    expect(toasts()).toEqual(['Try again later']);
    expect(lastAlert()).toBeUndefined();
    expect(screen.queryByText('Congratulations!')).toBeNull();
    expect(withdrawButton()).not.toBeBusy();
  });

  test('the balance that she is told to check comes with the line', async () => {
    const store = await open(from);
    const balance = () => Number(balanceIn(store.getState()));
    const before = balance();
    loseAnswer(path);
    await remote.fail('GET', figure);
    await withdraw('100');
    await settled();
    expect(balance()).toBe(before);

    act(() => tellChanged('retry'));
    await settled();
    expect(balance()).toBeCloseTo(before - 100);
  });

  test.each([
    ['is booked late', 500, bookLate],
    ['went through, though its answer was lost,', 'lost', () => {}],
  ] as const)(
    'a payout that %s stops the next press, also on a reopened screen',
    async (_how, fault, follow) => {
      await open(from);
      await withdrawUnanswered(fault);
      follow();
      act(() => void NavigationService.goBack());
      await chooseAccount();

      await withdraw('100');
      expect(warnings()).toBe(2);
      expect(await remote.bodies(path)).toHaveLength(1);

      await withdraw('100');
      expect(await remote.bodies(path)).toHaveLength(2);
    },
  );

  test('in doubt nothing is sent until the figure has been loaded', async () => {
    await open(from);
    await withdrawUnanswered(504);
    await remote.fail('GET', figure);

    await withdraw('100');
    expect(toasts()).toEqual(['Try again later']);
    expect(await remote.bodies(path)).toHaveLength(1);

    await withdraw('100');
    expect(warnings()).toBe(1);
    expect(await remote.bodies(path)).toHaveLength(2);
  });

  test('an answer for a former session reaches nobody', async () => {
    const store = await open(from);
    await remote.answer({ method: 'POST', path, status: 500 });
    const stopWatching = store.subscribe(() => {
      const { wallet, pcfp } = store.getState();
      if (![wallet.withdrawAmountStatus, pcfp.withdrawStatus].includes('CREATING')) return;
      stopWatching();
      // Once the request has taken its token.
      setImmediate(() => [resetRedux(), restoreToken({ token: 'next' })].forEach(store.dispatch));
    });
    await withdraw('100');

    expect(await remote.bodies(path)).toHaveLength(1);
    expect(lastAlert()).toBeUndefined();
  });

  test('who signs out during a payout is asked before the next, also after another leader', async () => {
    const signIn = (phone_number?: string) =>
      act(async () => void (await remote.signIn({ language: 'en', phone_number })));
    await open(from);
    const answer = holdAnswer(path);
    press('100');
    await waitFor(() => expect(answer.release).toBeDefined());
    await signIn(leaderPhones.onLeave);
    await act(async () => answer.release?.());
    await settled();
    expect(lastAlert()).toBeUndefined();

    await signIn();
    await settled();
    await withdraw('100');
    expect(warnings()).toBe(1);
    expect(await remote.bodies(path)).toHaveLength(1);
  });
});

test('a check that she has left ends no doubt about a later payout', async () => {
  const { from, path, figure, step } = PLAN;
  await open(from);
  await remote.fail('POST', path);
  await withdraw('100');
  await settled();
  await pressInAlert('Ok');

  const check = holdAnswer(figure);
  press('100');
  await waitFor(() => expect(check.release).toBeDefined());
  act(() => void NavigationService.goBack());
  fireEvent.press(await screen.findByText('50XXXXXXXXXX91'));
  await screen.findByLabelText('Enter Amount');

  const payout = holdWrite(path);
  await remote.fail('POST', path);
  press('100');
  await waitFor(() => expect(payout.release).toBeDefined());
  await act(async () => check.release?.());
  await act(async () => payout.release?.());
  await settled();
  await pressInAlert('Ok');
  step(remote.ledger, remote.ledger.open(payoutAccounts)[0]!, '100');

  await withdraw('100');
  expect(warnings()).toBe(3);
  expect(await remote.bodies(path)).toHaveLength(2);
});

test('a link without an account leads to the list, in its mode', async () => {
  await renderScreen('WithdrawFromAcc', { params: { from: 'pcfp', item: '5001' } });

  await waitFor(() => expect(openRoutes()).toEqual(['Home', 'WithdrawMoney']));
  expect(shownRoute().params).toEqual({ from: 'pcfp' });
});
