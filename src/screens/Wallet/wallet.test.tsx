import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { WalletTransaction } from '@/api/records/wallet';
import { PagedList } from '@/components/ui/lists/PagedList';
import { NavigationService } from '@/routes/NavigationService';
import { tellChanged } from '@/store/changes';
import { fetchedFundAccounts, setCurrentFilter, setCurrentScreen } from '@/store/slices/wallet';

import { dayFromToday } from '../../../service/neighbourhood/days';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { lastThreeMonths } from './SavloMoney/lastThreeMonths';

const remote = withLocalService();

/** Twice: what a reply puts on the screen may ask in its turn. */
async function settled() {
  await act(() => remote.quiet());
  await act(() => remote.quiet());
}

const METADATA = '/leader/wallet-metadata';
const PASSBOOK = '/leader/all-wallet-transactions';
const BY_TYPE = '/leader/wallet-transaction-by-type';
const SUMMARY = '/leader/wallet-summary';
const MARCH = { fromDate: '2024-03-01', toDate: '2024-03-31' };

async function open(...[name, setting]: Parameters<typeof renderScreen>) {
  await remote.signIn({ language: 'en' });
  const store = await renderScreen(name, setting);
  await settled();
  return store;
}

async function press(text: string) {
  fireEvent.press(screen.getByText(text));
  await settled();
}

async function reachEnd() {
  act(() => void screen.UNSAFE_getByType(PagedList).props.paging.loadMore());
  await settled();
}

const answer = (path: string, body: unknown) => remote.answer({ method: 'GET', path, body });
const queries = async (path: string) => (await remote.requests(path)).map(({ query }) => query);
const bonuses = (count: number, first = 0): WalletTransaction[] =>
  Array.from({ length: count }, (_, place) => ({
    id: first + place,
    type: 'bonus',
    reason: `Bonus ${first + place}`,
  }));

test.each([
  [new Date(2023, 4, 31, 0, 10), '2023-03-03', '2023-05-31'],
  [new Date(2024, 4, 31), '2024-03-02', '2024-05-31'],
  [new Date(2024, 0, 15), '2023-10-15', '2024-01-15'],
])('the three months before %s', (today, from, to) => {
  expect(lastThreeMonths(today)).toEqual({ from, to });
});

test('the landing gets its card back on the visit after a failure', async () => {
  await remote.fail('GET', '/leader/wallet-metadata');
  await open('Sav lo');
  await screen.findByText(/try again/i);

  await answer(SUMMARY, { totals: { balance: '120.50', total_sales: '900.00' } });
  act(() => NavigationService.navigate('Passbook'));
  act(() => void NavigationService.goBack());
  await screen.findByText('₹120.5');
  expect(screen.getByText('₹900.00')).toBeOnTheScreen();
  expect(screen.getByText('₹0')).toBeOnTheScreen();
});

test('every page takes the applied dates, a failed one is asked again, an empty one ends', async () => {
  await answer(PASSBOOK, { count: '250', data: bonuses(100) });
  await open('Passbook', {
    params: { wt_ids: 77 },
    after: [setCurrentFilter('custom', MARCH)],
  });

  await remote.fail('GET', PASSBOOK, 400, { message: 'No' });
  await reachEnd();
  await answer(PASSBOOK, { data: bonuses(100, 100) });
  await reachEnd();
  await reachEnd();
  await reachEnd();

  expect(await queries(PASSBOOK)).toEqual(
    ['0', '100', '100', '200'].map((offset) => ({ ...MARCH, limit: '100', offset, wt_ids: '77' })),
  );
});

test('Apply on an empty passbook loads the list and stores the summary', async () => {
  await answer(PASSBOOK, { count: 0, data: [] });
  await open('Passbook');
  expect(screen.getByText(/haven't made any transactions/)).toBeOnTheScreen();

  await press('Filter');
  await press('Last 7 days');
  await press('Apply');

  expect(screen.getByText('“Last 7 days” summary')).toBeOnTheScreen();
  expect(screen.queryByText('Apply')).toBeNull();
  expect((await queries(PASSBOOK)).at(-1)).toMatchObject({
    fromDate: dayFromToday(-6),
    offset: '0',
  });
  expect(screen.getAllByText('सक्सेसफुल')).not.toEqual([]);
});

test('a period that was only touched changes nothing, and one without figures has its own name', async () => {
  await open('SavloMoney');
  await press('Filter');
  await press('Today');
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.getByText('“Last 30 days”')).toBeOnTheScreen();

  await remote.fail('GET', SUMMARY);
  await press('Filter');
  expect(screen.getByRole('radio', { name: 'Last 30 days' })).toBeChecked();
  await press('Today');
  await press('Apply');
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.getByText('“Today”')).toBeOnTheScreen();
  expect(screen.queryByText(/^Order commission/)).toBeNull();

  await press('Try again');
  expect(screen.getByText(/^Order commission/)).toBeOnTheScreen();
  expect((await queries(SUMMARY)).at(-1)).toMatchObject({ fromDate: dayFromToday(0) });
});

test('a period that the passbook applies is asked for once, and the page beneath has its figures', async () => {
  await open('SavloMoney', { also: ['Passbook'] });
  await press('View all transactions');
  await press('Filter');
  await press('Today');
  const before = await queries(SUMMARY);
  fireEvent.press(screen.getByText('Apply'));
  fireEvent.press(screen.getByRole('button', { name: 'Apply' }));
  await settled();
  act(() => void NavigationService.goBack());
  await settled();

  expect(screen.getByText('“Today”')).toBeOnTheScreen();
  expect(await queries(SUMMARY)).toHaveLength(before.length + 1);
});

test.each([
  ['a change of the wallet', 'wallet', 0, 1],
  ['a new day, or a while away', 'day', 1, 1],
] as const)(
  'after %s the passbook asks once for what it shows',
  async (_, word, periods, lists) => {
    await open('Passbook');
    await press('Filter');
    await press('Last 7 days');
    await press('Apply');
    const count = async () =>
      Promise.all([METADATA, SUMMARY, PASSBOOK].map(async (path) => (await queries(path)).length));
    const before = await count();

    act(() => tellChanged(word));
    await settled();
    const added = (await count()).map((now, place) => now - (before[place] ?? 0));
    expect(added).toEqual([periods, 1, lists]);
    expect(screen.getByText('“Last 7 days”')).toBeOnTheScreen();
  },
);

test('a period that is applied once more is asked for again, with its list', async () => {
  await open('Passbook');
  const before = [await queries(SUMMARY), await queries(PASSBOOK)];
  await press('Filter');
  await press('Apply');

  expect(await queries(SUMMARY)).toHaveLength(before[0]!.length + 1);
  expect(await queries(PASSBOOK)).toHaveLength(before[1]!.length + 1);
});

test('picked dates go out as days, and the sheet stays until their summary has come', async () => {
  await open('SavloMoney');
  await press('Filter');
  await press('Choose dates');
  fireEvent.press(screen.getByLabelText(/^from /));
  const dialog = jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0];
  act(() => dialog?.onValueChange?.({} as never, new Date(2024, 2, 1, 0, 30)));

  await remote.fail('GET', SUMMARY);
  await press('Apply');
  await press('Apply');

  expect((await queries(SUMMARY)).at(-1)).toEqual({
    fromDate: '2024-03-01',
    toDate: dayFromToday(0),
  });
  expect(screen.queryByText('Apply')).toBeNull();
});

test.each([undefined, MARCH])(
  'the money page shows no balance that it could not load (dates: %j)',
  async (dates) => {
    await remote.fail('GET', SUMMARY);
    await open('SavloMoney', { after: dates && [setCurrentFilter('custom', dates)] });
    expect(screen.queryByText('Total fund')).toBeNull();
    fireEvent.press(screen.getByRole('button', { name: /try again/i }));
    await settled();

    expect(screen.getByText('Total fund')).toBeOnTheScreen();
    expect((await queries(SUMMARY)).at(-1)).toMatchObject(dates ?? { toDate: dayFromToday(0) });
  },
);

test('a figure of the summary leads to the list of its type', async () => {
  await open('SavloMoney');
  fireEvent.press(screen.getByLabelText('Withdrawals: सभी देखें'));
  expect(shownRoute().name).toBe('WalletDynamicScreen');
});

test('the list of one type gives way to the money page when none is chosen', async () => {
  await open('WalletDynamicScreen');
  expect(shownRoute().name).toBe('SavloMoney');
});

test('a commission shows its second figure, and leads to its order', async () => {
  const data = [
    { label: 'Sale', value: null },
    { label: 'Commission', value: 45 },
  ];
  const row = {
    type: 'commission-credit',
    order_id: '10234',
    customer_name: 'Ram Kumar Singh',
    status: 'cancelled',
    data,
  };
  await answer(PASSBOOK, { count: 2, data: [row, { reason: 'Without a type' }] });
  const store = await open('Passbook');

  expect(screen.getByText('•(Sale :0)')).toBeOnTheScreen();
  expect(screen.getByText('Ram Kumar...')).toBeOnTheScreen();
  expect(screen.getByText('₹45')).toHaveStyle({ textDecorationLine: 'line-through' });
  expect(screen.queryByText('Without a type')).toBeNull();
  await press('10234');
  expect(shownRoute().name).toBe('OrderDetails');
  expect(JSON.stringify(store.getState().orders)).toContain(':10234');
});

const wrong = { id: 2, account_number: '30012345670004' };
const accounts = [{ id: 1, account_number: '1' }, wrong];

test.each([
  ['held', 200, [fetchedFundAccounts(accounts)], wrong],
  ['loaded at the press', 200, [], wrong],
  ['not to be had', 503, [], undefined],
])(
  'a withdrawal that failed at a wrong account offers to change it: the accounts are %s',
  async (_, status, after, data) => {
    await open('WalletDynamicScreen', {
      after: [setCurrentScreen({ title: 'Withdrawals', type: 'withdrawal' }), ...after],
    });
    await remote.fail('GET', '/leader/wallet/fund-accounts', status, accounts);
    await press('-600');
    expect(screen.getByText('The account details are wrong')).toBeOnTheScreen();
    expect(screen.queryByText('Withdraw Mode')).toBeNull();

    await press('Change Account');
    expect(shownRoute()).toEqual({
      name: 'AddBankDetails',
      params: { edit: true, account_type: 'bank_account', data },
    });
  },
);

test('without a summary entry the list of one type has no next page', async () => {
  await answer(BY_TYPE, { summary: [], data: bonuses(100) });
  await open('WalletDynamicScreen', {
    after: [setCurrentScreen({ title: 'Bonus', type: 'bonus' })],
  });
  await reachEnd();
  expect(await queries(BY_TYPE)).toHaveLength(1);
});
