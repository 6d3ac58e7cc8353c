import { act, fireEvent, screen } from '@testing-library/react-native';

import type { LeaderUser } from '@/api/records/leader';
import type { Rating } from '@/components/plRating/rating';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { monthLabelOf } from '@/i18n/dates';
import { sharing } from '@/platform/sharing';
import { NavigationService } from '@/routes/NavigationService';
import { tellChanged } from '@/store/changes';
import { setUpdatedBasicInfo } from '@/store/slices/auth';
import { successSyncUser } from '@/store/slices/configReducer';
import { fetchedDelayedData } from '@/store/slices/delayedDataReducer';
import { monthKeyOf, updateSelectedMonth } from '@/store/slices/shopPerformance';

import { setClock } from '../../../../testing/clock';
import { outbox } from '../../../../testing/outbox';
import { renderEntity, withWidgets } from '../../../../testing/pages';
import { shownRoute } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';

jest.mock('@/components/sharing/shareOnWhatsapp');
withWidgets();
const remote = withLocalService();

const thisMonth = monthKeyOf(new Date());
const TOTALS = '/us/sales-report/get-total-sales';
const MONTHWISE = '/leader/v2/monthwise-sales-commission';

afterEach(() => jest.useRealTimers());

async function showCard(leader: LeaderUser = {}, overall_rating?: Rating) {
  await remote.signIn({ language: 'en' });
  const after = [
    setUpdatedBasicInfo(leader),
    successSyncUser({ whatsAppMsg: { msg: 'Visit my shop' } }),
    fetchedDelayedData({ plRating: { overall_rating } }),
    updateSelectedMonth({ data: '2020-01-01' }),
  ];
  const store = await renderEntity({ type: 'STORE_INFO_CARD' }, { after });
  await act(() => remote.quiet());
  return store;
}

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => act(async () => fireEvent.press(button(name)));

test('shows whole rupees in threes, and counts only commission that is due', async () => {
  const credits = [
    ['commission-credit', 'processing', 100.9],
    ['commission-credit', 'processing', '50'],
    ['commission-credit', 'processed', 1000],
    ['commission-credit', 'cancelled', 7],
    ['bonus-commission-credit', 'processed', 200],
    ['bonus-commission-credit', 'processing', 9],
  ];
  const body = {
    salesDetails: { deliveredSales: 12.7, pendingSales: '3.9', totalSales: '1234567.8' },
    commissionsDetails: credits.map(([type, status, total_commission]) => ({
      type,
      status,
      total_commission,
    })),
  };
  await remote.answer({ method: 'GET', path: TOTALS, body });
  const { salesHome, commissionsHome } = (await showCard()).getState().shopPerformance;

  expect(button(/Sales/)).toHaveTextContent('Sales₹1,234,567');
  expect(button(/Commission/)).toHaveTextContent('Commission₹1,350');
  expect(salesHome).toEqual({ deliveredSales: '12.00', pendingSales: '3.00', totalSales: 1234567 });
  expect(commissionsHome).toEqual({
    totalCommission: 1150,
    bonus: 200,
    processed: 1000,
    processing: 50,
  });
  expect(await remote.requests(TOTALS)).toMatchObject([
    { query: { aggDate: monthLabelOf(thisMonth) } },
  ]);
});

test.each([
  [404, {}],
  [
    200,
    {
      commissionsDetails: [{ type: 'commission-credit', status: 'processed', total_commission: 5 }],
    },
  ],
])('shows no figures after %d %j', async (status, body) => {
  await remote.answer({ method: 'GET', path: TOTALS, status, body });
  await showCard();
  expect(screen.getAllByText('₹–')).toHaveLength(2);
});

test('the figures follow the orders, and on the first of a month the clock', async () => {
  setClock(new Date(2026, 0, 31, 23, 59));
  await showCard();
  const tellOrders = async () => {
    await act(async () => tellChanged('orders'));
    await act(() => remote.quiet());
  };
  await tellOrders();
  setClock(new Date(2026, 1, 1, 0, 1));
  await tellOrders();

  expect(button(/Month's Shop Performance/)).toHaveTextContent(/^February/);
  expect((await remote.requests(TOTALS)).map(({ query }) => query.aggDate)).toEqual([
    'January, 2026',
    'January, 2026',
    'February, 2026',
  ]);
});

test.each([
  [/Sales/, 'sales'],
  [/Commission/, 'commision'],
  [/Month's Shop Performance/, 'monthPerformance'],
])(
  '%p opens this month’s report; coming back asks for the month’s sales again',
  async (name, Source) => {
    const store = await showCard();
    await press(name);
    const { selectedMonth } = store.getState().shopPerformance;
    expect([shownRoute().name, selectedMonth]).toEqual(['ShopPerformance', thisMonth]);
    expect(outbox('event')).toEqual([{ name: 'Shop Performace Viewed', payload: { Source } }]);

    await remote.answer({
      method: 'GET',
      path: MONTHWISE,
      body: { delivered_sales: 9, rto_sales: 0 },
    });
    await act(async () => NavigationService.goBack());
    await act(() => remote.quiet());
    expect(store.getState().configReducer.leaderCardCount).toBe(1);
    expect(await remote.requests(TOTALS)).toHaveLength(1);
  },
);

test.each<[Rating, string[], number, number]>([
  [4.5, ['5.0', 'Very Good', '5.0'], 5, 0],
  ['2.4/5', ['2.0', 'Bad', '2.0'], 2, 3],
  ['0', ['0.0', '0.0'], 0, 5],
  [7, ['7.0', '7.0'], 7, 0],
  [0, [], 0, 0],
  ['none', [], 0, 0],
])(
  'a rating of %j reads %j, with %d stars and %d empty ones',
  async (rating, texts, given, empty) => {
    await showCard({ director_at: '2024-01-01' }, rating);
    await press(/Some tips/);
    const shown = screen.queryAllByText(/\.0$|^(Very )?(Bad|Good)$|^Average$/, {
      includeHiddenElements: true,
    });
    expect(shown.map(({ props }) => props.children)).toEqual(texts);
    expect(screen.queryAllByTestId('given-star')).toHaveLength(given);
    expect(screen.queryAllByTestId('empty-star')).toHaveLength(empty);
    await press('Close');
    expect(screen.queryByText('Your Rating')).toBeNull();
  },
);

test('only a director has a rating', async () => {
  await showCard({ director_at: null }, 4);
  expect(screen.queryByText(/4\.0|Some tips/)).toBeNull();
});

test.each([
  [200, 'card.png', true, [{ message: 'Visit my shop', image: 'card.png', invoke: 'BOTH' }]],
  [200, '', true, []],
  [404, '', true, [{ message: 'Visit my shop' }]],
  [404, '', false, []],
])(
  'a card answered %d %p, WhatsApp installed: %p',
  async (status, transparent_url, isInstalled, shares) => {
    jest.spyOn(sharing, 'isInstalled').mockResolvedValue(isInstalled);
    await remote.answer({
      method: 'GET',
      path: '/leader/get-bcard',
      status,
      body: { transparent_url },
    });
    await showCard();
    await press('Share Shop');
    await act(() => remote.quiet());
    expect(jest.mocked(shareOnWhatsapp).mock.calls.flat()).toEqual(shares);
  },
);
