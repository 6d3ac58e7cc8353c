import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { MonthReport } from '@/api/shop';
import { NavigationService } from '@/routes/NavigationService';
import { tellChanged } from '@/store/changes';

import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const REPORT = '/us/sales-report/get-overall-report';

/**
 * Inside act, so that the state changes which the replies set off are rendered before the next
 * check.
 */
const quiet = () => act(remote.quiet);

/**
 * Without a body the report keeps the service's own answer. The store is returned for tests that
 * look past the screen.
 */
async function open(body?: MonthReport) {
  await remote.signIn({ language: 'en' });
  if (body) await remote.answer({ method: 'GET', path: REPORT, body });
  const store = await renderScreen('ShopPerformance');
  await quiet();
  return store;
}

async function press(control: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(control);
  await quiet();
}

test('the cards cut to rupees, the popups keep a decimal, and what is missing is empty', async () => {
  const store = await open({
    salesOverview: { totalSales: '1000.75', deliveredSales: 1000.75 },
    commissionsOverview: [
      { type: 'commission-credit', status: 'processed', total_commission: '450.9' },
      { type: 'bonus-commission-credit', status: 'processed', total_commission: 1000 },
    ],
  });
  expect(screen.getByTestId('report-sales')).toHaveTextContent('₹1,000');
  // Both commission rows count: 450.9 and 1000 make 1450.9, shown without its decimal.
  expect(screen.getByTestId('report-commision')).toHaveTextContent('₹1,450');
  expect(screen.getByText('No customer ordered yet!')).toBeOnTheScreen();
  // Home's store card shows the same sums.
  expect(store.getState().shopPerformance).toMatchObject({
    salesHome: { totalSales: 1000 },
    commissionsHome: { totalCommission: 450, bonus: 1000 },
  });

  await press(screen.getByTestId('ibutton1'));
  // 1000.75 rounds up to 1,000.8 here, while the card above cuts it to 1,000. The processing sum
  // wasn't sent and reads as a plain ₹0.
  expect(screen.getByTestId('info-popover')).toHaveTextContent(/^Delivered₹1,000.8Processing₹0\*/);
  await press(screen.getByTestId('ibutton2'));
  expect(screen.getByTestId('info-popover')).toHaveTextContent(/commission ₹1,000.0 received$/);
});

test('a sum that the service leaves out is unknown, and on Home the last one stands', async () => {
  const store = await open({ salesOverview: { totalSales: 5 }, commissionsOverview: [] });
  expect(screen.getByTestId('report-commision')).toHaveTextContent('₹0');
  await remote.answer({ method: 'GET', path: REPORT, body: {} });
  // The report follows 'orders', so this change makes the open screen load again and get the empty
  // body.
  act(() => tellChanged('orders'));
  await quiet();
  expect(screen.getByTestId('report-sales')).toHaveTextContent('–');
  expect(screen.getByTestId('report-commision')).toHaveTextContent('–');
  expect(store.getState().shopPerformance).toMatchObject({
    salesHome: { totalSales: 5 },
    commissionsHome: { totalCommission: 0 },
  });
});

test('failed months are asked for again, and a failed report shows no other figures', async () => {
  await remote.fail('GET', '/us/sales-report/get-last-6-months-overview');
  await open();
  await press(screen.getByTestId('month_selected'));
  await remote.fail('GET', REPORT);
  // Choosing the second month asks for its report, which now fails.
  await press(screen.getAllByRole('radio')[1]!);
  expect(screen.getByTestId('month_selected')).toBeOnTheScreen();
  expect(screen.queryByTestId('report-sales')).toBeNull();

  await press(screen.getByRole('button', { name: /try again/i }));
  expect(screen.getByTestId('report-sales')).toBeOnTheScreen();
});

test('a tab is reported at the start, at its press, and on the return from its row', async () => {
  await open({ skuDetails: [{ slug: 'dal', productName: 'Dal', sales: 234.56 }] });
  await press(screen.getAllByRole('tab')[2]!);
  await press(screen.getByText('₹234.6'));
  expect(shownRoute().params).toMatchObject({ slug: 'dal', previousScreen: 'ShopPerformance' });
  act(() => void NavigationService.goBack());

  const viewed = () =>
    outbox('event')
      .filter(({ name }) => name === 'Shop Performance Tab Viewed')
      .map((row) =>
        JSON.stringify(row)
          .match(/"tab_name":"(.*?)","type":"(\w+)"/)
          ?.slice(1)
          .join(),
      );
  // Events leave 200 ms after their cause, hence the wait. The set drops repeats, so this checks
  // the order of first appearance and not how often each was sent.
  await waitFor(() =>
    expect([...new Set(viewed())]).toEqual(['CX,swipe', 'SKU,click', 'SKU,swipe']),
  );
});
