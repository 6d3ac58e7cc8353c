/*
 * Checks what one tracked event sets off in the services behind it: engagement, analytics,
 * advertising, attribution and crash reports. Most tests call trackEvent and then read the outbox,
 * which holds what each service was sent. The rest cover the user's profile, the crash report's
 * contents and the payloads that a screen tracker builds. Whole outboxes are compared, so each
 * test has to start with empty ones.
 */
import { advertising } from '@/platform/advertising';
import { crashLog, crashReporter } from '@/platform/crash';
import { engagement } from '@/platform/engagement';
import { usageAnalytics } from '@/platform/usageAnalytics';

import { outbox } from '../../testing/outbox';
import { setUser, trackEvent } from './AnalyticsTracker';
import { sendAttributionEvent } from './attribution/reports';
import { reportError, startCrashReports } from './crashReports';
import { setBugsnagCrashlytics } from './identity';
import { createScreenTracker } from './screenTracker';

// Just the sending is replaced; the rest of the module stays real, so the choice of attribution
// events is still under test.
jest.mock('./attribution/reports', () => ({
  ...jest.requireActual('./attribution/reports'),
  sendAttributionEvent: jest.fn(),
}));

beforeAll(startCrashReports);

/**
 * An event without parameters is listed as its bare name, and one with them as a pair.
 */
const toldTo = (service: string) =>
  outbox('telemetry')
    .filter((row) => row.service === service)
    .map(({ event, parameters }) => (parameters ? [event, parameters] : event));

const refuse = () => {
  throw new Error('refused');
};

/**
 * The amount is text with decimals, as opposed to the whole number 249 expected as the price
 * below.
 */
const order = { collectible_amount: '249.75', cart_items: [{ sku_id: 7 }] };
const INR = { fb_currency: 'INR' };

// The columns are the name, the name as counted, and the further events for analytics, advertising
// and attribution. Each character that is not allowed becomes one underscore, so ' - ' gives
// three. 'Order_Completed' is counted like 'Order Completed' but sets off nothing more, as the
// original name decides. 'constructor' would find an inherited member in a careless lookup on a
// plain object.
test.each([
  ['Savlo - Money Debited', 'Savlo___Money_Debited', [], [], []],
  ['Report RTO  yes', 'Report_RTO__yes', [], [], []],
  ['Order_Completed', 'Order_Completed', [], [], []],
  ['constructor', 'constructor', [], [], []],
  [
    'Location Submited',
    'Location_Submited',
    ['google_location_submitted'],
    [['fb_location_submitted', {}]],
    [],
  ],
  ['Successful Login', 'Successful_Login', [['login', order]], [], []],
  [
    'Product Added',
    'Product_Added',
    [['add_to_cart', order]],
    [['fb_mobile_add_to_cart', INR]],
    [],
  ],
  ['Order Cancelled', 'Order_Cancelled', [], [], [['ORDER_CANCELLED', order]]],
  [
    'Order Completed',
    'Order_Completed',
    [['purchase', order]],
    [['fb_mobile_purchase', { ...INR, price: 249 }]],
    [['PURCHASED', order]],
  ],
])(
  '"%s" is counted as %s, with its advertising events',
  (name, counted, usage, ads, attributed) => {
    trackEvent(name, order);

    expect(outbox('event')).toMatchObject([{ name, payload: order }]);
    expect(toldTo('analytics')).toEqual([counted, ...usage]);
    // Advertising hears the counted name first, with empty parameters, and then its own events.
    expect(toldTo('advertising')).toEqual([[counted, {}], ...ads]);
    expect(jest.mocked(sendAttributionEvent).mock.calls).toEqual(attributed);
  },
);

test('a completed order is charged, and is the one step that a crash report leaves out', () => {
  trackEvent('Place Order Clicked', { total: 0 });
  trackEvent('Order Completed', { ...order, collectible_amount: 0 });
  reportError(new Error('later'));

  // Just the completed order has a charge, even with an amount of 0.
  expect(outbox('event').map((row) => row.charged)).toEqual([
    undefined,
    { items: order.cart_items },
  ]);
  // An amount of 0 leaves the price out instead of sending 0.
  expect(toldTo('advertising')).toContainEqual(['fb_mobile_purchase', INR]);
  const [{ breadcrumbs, log }] = outbox('crash') as [
    { breadcrumbs: object[]; log: { lines: string[] } },
  ];
  // The order was completed after this click, yet the click is still the last breadcrumb, and the
  // last line of the log too.
  expect(breadcrumbs.at(-1)).toEqual({ message: 'Place Order Clicked', metadata: { total: 0 } });
  expect(log.lines.at(-1)).toBe('Place Order Clicked');
});

// The last column is what still gets through. 'Product Added' normally makes one event and two
// advertising calls. If analytics fails, both advertising calls are lost with it; if engagement
// fails, they still go out.
test.each([
  ['engagement', () => jest.spyOn(engagement, 'recordEvent'), { events: 0, ads: 2 }],
  ['analytics', () => jest.spyOn(usageAnalytics, 'logEvent'), { events: 1, ads: 0 }],
  ['breadcrumb', () => jest.spyOn(crashReporter, 'leaveBreadcrumb'), { events: 1, ads: 2 }],
  ['log', () => jest.spyOn(crashLog, 'log'), { events: 1, ads: 2 }],
])('a failing %s call is reported and never reaches the caller', (_service, spy, sent) => {
  spy().mockImplementationOnce(refuse);

  trackEvent('Product Added');

  expect({ events: outbox('event').length, ads: toldTo('advertising').length }).toEqual(sent);
  // One report also shows that a failure of the crash log or breadcrumb does not set off further
  // reports.
  expect(outbox('crash')).toHaveLength(1);
});

// The first advertising call, for the counted name, succeeds and the second, for the purchase,
// throws. The purchase events for analytics and attribution come after it, so neither is sent.
test('a refused purchase event skips the rest of its row without a report', () => {
  jest
    .spyOn(advertising, 'logEvent')
    .mockImplementationOnce(() => {})
    .mockImplementationOnce(refuse);

  trackEvent('Order Completed', order);

  expect(toldTo('analytics')).toEqual(['Order_Completed']);
  expect(sendAttributionEvent).not.toHaveBeenCalled();
  expect(outbox('crash')).toEqual([]);
});

// A ten-digit text gains +91, a text that already starts with 91 is left alone, and a number is
// merely turned into text.
test.each([
  ['9876543210', '+919876543210'],
  ['919876543210', '919876543210'],
  [9876543210, '9876543210'],
])('the profile has the number %p as %s, and no bank details', (phone_number, Phone) => {
  setUser(4, { user_name: 'Asha', phone_number, bank_details: { account_number: '1' } });

  // The comparison is exact, so a bank_details field in the profile would fail it.
  expect(outbox('telemetry').map((row) => row.profile)).toEqual([
    { Name: 'Asha', Identity: 4, Phone, user_name: 'Asha', phone_number },
  ]);
});

test('a crash report names the leader, and tells no more of a thrown record than its message', async () => {
  await setBugsnagCrashlytics({ id: 4, name: 'Asha', phone_number: '9876543210', version_code: 3 });
  reportError({ message: 'timed out', headers: { Authorization: 'secret' } });

  expect(outbox('crash')).toMatchObject([
    {
      message: '(v1.0.0) timed out',
      user: { id: '4', name: 'Asha' },
      metadata: { otherInfo: { phone_number: '9876543210', version_code: 3 } },
      log: { userId: '4', attributes: { user_name: 'Asha' } },
    },
  ]);
  // toMatchObject lets extra fields pass, so the whole report is searched for the header's value.
  expect(JSON.stringify(outbox('crash'))).not.toContain('secret');
});

describe('a screen tracker', () => {
  // Both screen fields say 'Own', which shows whether the tracker's 'Home' replaced them or the
  // given values were kept.
  const data = {
    pl_title: 'Oil',
    cms_item_id: 0,
    gb_id: 5,
    previous_screen: 'Own',
    screen_name: 'Own',
  };
  const banner = { banner_type: '', cms_item_id: '', cms_title: '', screen_name: 'Home' };

  // Each name has its own rule. 'Product Clicked' passes the data on untouched, 'GB Share' picks
  // gb_id and adds the screen, and 'Banner Clicked' takes none of the given values, not even
  // cms_item_id.
  test.each([
    ['Product Search Icon', data, { previous_screen: 'Home' }],
    ['Product Clicked', data, data],
    ['Product Bundle', undefined, { previous_screen: 'Home' }],
    ['Product Share', { sku_id: 1 }, { screen_name: 'Home', sku_id: 1 }],
    ['Banner Clicked', data, banner],
    ['GB Share', data, { screen_name: 'Home', gb_id: 5 }],
    ['Product Removed', undefined, {}],
  ])('tags "%s"', (name, given, payload) => {
    createScreenTracker('Home')(name, given);

    expect(outbox('event')).toEqual([{ name, payload }]);
  });

  test('renames a list and drops what it does not know', () => {
    // This name sends nothing: the list expected below has just the one event, from the second
    // call.
    createScreenTracker('')('PRODUCT', data);
    createScreenTracker('')('PRODUCT_LIST', data);

    expect(outbox('event')).toEqual([
      {
        name: 'Product List Viewed',
        payload: { pl_title: 'Oil', cms_item_id: 0, previous_screen: '' },
      },
    ]);
  });
});
