/*
 * Drives the referral screens through a local service and checks what comes out: requests, toasts,
 * analytics events, opened addresses and shared messages. Replies that a test fails or changes are
 * set up before `open`, because rendering the screen already sends its requests. `open` and
 * `press` both end by waiting for the service to fall quiet, so the assertions after them see the
 * finished state. One test needs no screen and checks the step arithmetic alone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { clipboard } from '@/platform/clipboard';
import { links } from '@/platform/links';
import { setAppSettings } from '@/store/slices/configReducer';

import { leaderPhones } from '../../../service/neighbourhood/leaderPhones';
import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { pressBackKey, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { stepLayout } from './progress/stepLayout';

// The module is replaced by a mock that records its calls. That record outlives a single test, so
// it is emptied before each one; otherwise the exact call lists below would hold earlier shares
// too.
jest.mock('@/components/sharing/shareOnWhatsapp');
beforeEach(() => jest.mocked(shareOnWhatsapp).mockClear());

const remote = withLocalService();
/**
 * Waiting inside `act` lets the state updates that the replies cause be rendered before the test
 * goes on.
 */
const settled = () => act(() => remote.quiet());
const SUMMARY = '/leader/get-pl-referred-customers-v2';

async function open(...[name, setting]: Parameters<typeof renderScreen>) {
  await remote.signIn({ language: 'en' });
  await renderScreen(name, setting);
  await settled();
}

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settled();
}

/**
 * Other events may be recorded as well; only the payloads under this one name are compared.
 */
const events = () =>
  outbox('event')
    .filter(({ name }) => name === 'Refer Refer Now')
    .map(({ payload }) => payload);

// With 7 steps 1/7 is below the share of 0.18, so the column is 44, the pitch 264 / 6 = 44 and the
// label 40. With 2 steps the column is 55.44, the pitch 252.56 and the label stops at 100.
test.each([2, 3, 4, 5, 7])('%d steps fill the row, and their labels keep apart', (count) => {
  const { column, pitch, label } = stepLayout(count, 308);
  expect(column + (count - 1) * pitch).toBeCloseTo(308);
  expect(label).toBeLessThan(pitch);
});

test('without its pictures and its summary the page offers to go back or to try again', async () => {
  await remote.fail('GET', SUMMARY);
  await open('ReferEarnScreen');
  expect(await remote.requests('/cms/item')).toHaveLength(2);
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();

  // The failure must cover the first summary request only, since this second attempt is expected
  // to bring the income.
  await press(/try again/i);
  expect(screen.getByText('total income - ₹500')).toBeOnTheScreen();
});

test('a paid referral cannot be reminded, and only the first "$" of a step is the reward', async () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  const referredCustomers = [
    { user_phone: '9811111111', referral_commission_processed: true },
    { user_phone: '9822222222', amount: 0, steps: [{ name: 'Get $ in $' }] },
  ];
  await remote.answer({ method: 'GET', path: SUMMARY, body: { referredCustomers } });
  await open('ReferEarnScreen');

  // Every reminder button is pressed, the paid customer's too if it has one, so the single call
  // proves that only the unpaid one is dialled.
  screen.getAllByText('Remind them').forEach((button) => fireEvent.press(button));
  await settled();
  expect(openURL.mock.calls).toEqual([['tel:9822222222']]);
  // An amount of 0 is written out as a reward, and the second "$" stays as it was sent.
  expect(screen.getByText('Get ₹ 0 in $')).toBeOnTheScreen();
});

test('the invite sheet outlasts the back key, and says "copied" only when it was', async () => {
  jest.spyOn(clipboard, 'copy').mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await open('ReferEarnScreen', { also: ['ReferQRScreen'] });
  await press('Invite your friends');
  // `requestClose` is what a React Native modal receives for the Android back key. The next press
  // finds the button only if the sheet is still open.
  fireEvent(screen.getByText('Copy Code'), 'requestClose');

  await press('Copy Code');
  // The first copy resolves to false, so neither a toast nor an event may follow.
  expect([toasts(), events()]).toEqual([[], []]);
  await press('Copy Code');
  expect(toasts()).toEqual(['Referral code copied!']);

  await press('Refer though QR code');
  expect(shownRoute().name).toBe('ReferQRScreen');
  pressBackKey();
  expect(screen.queryByText('Copy Code')).toBeNull();
  expect(events()).toMatchObject([{ medium: 'Signup code' }, { medium: 'QR Code' }]);
});

// Two picture ids are given, yet no picture request at all may go out.
test('with an id missing the steps page asks for no picture, and shares what it was given', async () => {
  await open('ReferEarnStepsScreen', {
    params: { wa: { waMsg: 'Join', waImage: 'https://pictures.example/a.png' } },
    after: [setAppSettings({ cmsPoweredEntities: { REFER_STEPS_HI: 302, REFER_STEPS_EN: 303 } })],
  });
  await press('Refer Now');
  expect(await remote.requests('/cms/item')).toEqual([]);
  expect(jest.mocked(shareOnWhatsapp).mock.calls).toEqual([
    [{ message: 'Join', image: 'https://pictures.example/a.png' }],
  ]);
});

// Here `wa` is plain text instead of an object with a message, so the message has to come from the
// summary.
test.each([
  [
    'the summary’s text',
    false,
    [[expect.objectContaining({ message: expect.stringContaining('SUNITA10') })]],
  ],
  ['nothing when the summary fails', true, []],
])('opened by a link, the steps page shares %s', async (_, fails, shares) => {
  if (fails) await remote.fail('GET', SUMMARY);
  await open('ReferEarnStepsScreen', { params: { wa: 'text' } });
  await press('Refer Now');
  expect(jest.mocked(shareOnWhatsapp).mock.calls).toEqual(shares);
});

// The mock rejects, so the press also has to survive a phone that cannot open the address. The
// comparison is exact: an added text parameter would fail it.
test('the plain list opens a chat without a text', async () => {
  const openURL = jest.spyOn(links, 'openURL').mockRejectedValue(new Error('No app'));
  await open('ReferralList');
  await press(`WhatsApp ${leaderPhones.busy}`);
  expect(openURL).toHaveBeenLastCalledWith(`whatsapp://send?phone=91${leaderPhones.busy}`);
});
