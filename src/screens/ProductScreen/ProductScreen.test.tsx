/*
 * Runs the product screen against a local service and checks what the leader sees after answers,
 * refusals, lost answers and late answers. Most tests prepare the service, open the screen for one
 * slug, press something, and wait until the service is quiet before they look. An answer has to be
 * prepared before the step that asks for it. Sharing on WhatsApp is mocked, so the tests read the
 * calls it was given.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { LeaderUser } from '@/api/records/leader';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { permissions } from '@/platform/permissions';
import { NavigationService } from '@/routes/NavigationService';

import { type Sku, skuBySlug } from '../../../service/catalogue/shelves';
import { stock } from '../../../service/catalogue/terms';
import { lastAlert } from '../../../testing/feedback';
import { product } from '../../../testing/products';
import { openRoutes, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

jest.mock('@/components/sharing/shareOnWhatsapp');

const remote = withLocalService();

const ATTA = 'sunehri-chakki-atta-5kg';
const SACK = 'sunehri-chakki-atta-10kg';
const details = (slug: string) => `/products/single-product-detail/${slug}`;

/**
 * Waiting inside act lets the state updates that come with the answers reach the screen before the
 * next expectation.
 */
const quiet = () => act(remote.quiet);
const chip = (name: string) => screen.getByRole('radio', { name });

/**
 * Fields of `leader` come last in the spread, so a test can override the language as well as the
 * leader's state.
 */
async function open(leader?: LeaderUser) {
  await remote.signIn({ language: 'en', ...leader });
  await renderScreen('ProductDetails', { params: { slug: ATTA, previousScreen: 'Somewhere' } });
  await quiet();
}

async function press(control: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(control);
  await quiet();
}

// Each of the three rows makes `askFirst` return null by another way: the product is refused, its
// `children` aren't an array, or the suggestions fail although the product arrived. The route
// parameters must survive the replacement.
test.each([
  ['a refusal', details(ATTA), 400, {}],
  ['a product without children', details(ATTA), 200, product(1)],
  ['failed suggestions', `/products/popular-product/${ATTA}`, 500, {}],
])('%s leads to page-not-found', async (_case, path, status, body) => {
  await remote.fail('GET', path, status, body);
  await open();
  expect(shownRoute()).toEqual({
    name: 'PageNotFound',
    params: { slug: ATTA, previousScreen: 'Somewhere' },
  });
});

test('a failure leaves alone the screen that the leader went to meanwhile', async () => {
  await remote.signIn();
  // The delay lets the leader reach Search before the refusal arrives. The product screen then has
  // no focus, so it must not replace anything.
  await remote.answer({ method: 'GET', path: details(ATTA), status: 400, body: {}, delayMs: 200 });
  await renderScreen('ProductDetails', { params: { slug: ATTA } });
  act(() => NavigationService.navigate('Search'));
  await quiet();
  expect(openRoutes()).toEqual(['Home', 'ProductDetails', 'Search']);
});

// A 503 counts as no answer, so the screen offers another try instead of page-not-found. The
// second half changes only the slug of the route, which has to start a fresh load with its own
// variant marked.
test('a load without an answer can be tried again, and another slug loads anew', async () => {
  await remote.fail('GET', details(ATTA), 503);
  await open();
  await press(screen.getByRole('button', { name: /try again/i }));
  expect(chip('5 kg')).toBeChecked();

  act(() => NavigationService.navigate('ProductDetails', { slug: SACK }));
  await quiet();
  expect(chip('10 kg')).toBeChecked();
});

test('a failed variant gives the mark back, and of two taps the later one wins', async () => {
  await open();
  // The first load is over by now, so this failure meets only the tap on the variant.
  await remote.fail('GET', details(SACK), 500);
  await press(chip('10 kg'));
  expect(chip('5 kg')).toBeChecked();
  expect(screen.getByTestId('product-details')).not.toBeBusy();

  // The answer for 10 kg comes 200 ms late, after 5 kg was tapped. It must not replace the product
  // of the later tap.
  await remote.answer({ method: 'GET', path: details(SACK), delayMs: 200 });
  fireEvent.press(chip('10 kg'));
  expect(chip('10 kg')).toBeChecked();
  await press(chip('5 kg'));
  expect(screen.getByText('पैक: 5 किलो')).toBeOnTheScreen();
});

test('a product out of stock offers to notify, also again after a failure', async () => {
  remote.ledger.open(stock)[(skuBySlug(ATTA) as Sku).id] = 0;
  // Without suggestions there are no product cards on the page, so the queries below see only the
  // product's own controls.
  await remote.answer({ method: 'GET', path: `/products/popular-product/${ATTA}`, body: [] });
  await open();
  expect(screen.getByTestId('share-product')).toBeDisabled();

  await remote.fail('POST', '/leader/notify-for-oos');
  // The first press meets the failure. The button must still be there for the second one, which
  // succeeds and takes it away.
  await press(screen.getByText('सूचित करें'));
  await press(screen.getByText('सूचित करें'));
  expect(screen.queryByText('सूचित करें')).toBeNull();
  expect(screen.queryAllByRole('progressbar')).toHaveLength(3); // The pictures never load here.
});

test.each([
  ['PAYMENT_REFUNDED', false],
  ['LEADER_SUSPENDED', true],
] as const)('a leader in the state %s shares: %s', async (leader_state, isShared) => {
  // Storage permission is granted in both rows, so the leader's state alone decides whether
  // anything is shared.
  jest.spyOn(permissions, 'check').mockResolvedValue(true);
  // An empty `children` array is still an array, so the product is shown and not treated as
  // missing.
  const body = { ...product(1), children: [], shareSkuTemplate: '__slug: __discount_price off' };
  await remote.answer({ method: 'GET', path: details(ATTA), body });
  await open({ leader_state });
  await press(screen.getByTestId('share-product'));

  const sent = { message: 'dal-1: 51 off', image: body.product_image };
  // A leader who may not share must cause no call at all and get an alert; one who may share gets
  // no alert.
  expect(jest.mocked(shareOnWhatsapp).mock.calls).toEqual(isShared ? [[sent]] : []);
  expect(lastAlert() === undefined).toBe(isShared);
});

test('the gallery opens at the tapped picture, wherever the last visit ended', async () => {
  await open();
  const button = (name: string) => screen.getByRole('button', { name });
  fireEvent.press(button('Picture 2'));
  await waitFor(() => fireEvent.press(button('Next picture')));
  // One step on from picture 2 is the last picture. The gallery is closed there, so reopening it
  // at picture 1 shows whether the old position was kept.
  expect(button('Next picture')).toBeDisabled();

  fireEvent.press(button('Close'));
  fireEvent.press(button('Picture 1'));
  await waitFor(() => expect(button('Previous picture')).toBeDisabled());
});
