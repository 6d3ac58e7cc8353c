/*
 * Checks both self-order banners against a local service, from the press to the cart, the chosen
 * customer, the route and the events sent. It also covers the trial that hides the larger banner
 * and the window that plays its video. The remote setting is mocked before each render that
 * depends on it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { leaderWatchers } from '@/effects/leader';
import { t } from '@/i18n';
import { remoteSettings } from '@/platform/remoteSettings';
import { setTeamLeaderDetails } from '@/store/slices/auth';
import { selectCartItems, viewCartLiteSuccess } from '@/store/slices/cart';
import { selectSelectedContact, setSelectedContact } from '@/store/slices/customer';

import { outbox } from '../../../../testing/outbox';
import { renderEntity, withWidgets } from '../../../../testing/pages';
import { shownRoute } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';
import { lastVideo } from '../../../../testing/video';

withWidgets();
const remote = withLocalService();

/**
 * Both kinds are found by this name: one shows it as the button's text, the other falls back to it
 * as the picture's label when there is no title.
 */
const ORDER = 'खुद के लिए आर्डर लगाएं';
const setTrial = (value: string) => jest.spyOn(remoteSettings, 'getText').mockReturnValue(value);
/**
 * The asynchronous act lets updates set off by the press settle before the next step looks at the
 * screen.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));
const cartOf = (sku_id: string) => ({ result: [{ sku_id, quantity: 2 }], cartTotal: {} });

// The first row pins that the trial goes by the presence of a text, not its meaning: "false" still
// shows the banner. The picture banner doesn't ask for the trial.
test.each([
  ['SELF_ORDER_BANNER', 'false', 'Self Order Place Order'],
  ['SELF_ORDER_BANNER_ONLY', '', 'Self Order Place Order Banner'],
])('%s (trial %p) swaps the customer’s cart for the leader’s own', async (type, trial, name) => {
  setTrial(trial);
  await remote.signIn();
  await remote.answer({ method: 'GET', path: '/leader/view-cart-light', body: cartOf('own') });
  // The store starts with customer 70001 selected and that customer's cart loaded, while leader 11
  // is signed in, so there is something to swap.
  const store = await renderEntity(
    { type, link: 'https://link.example/?app_screen=Search', link_type: 'INTERNAL' },
    {
      effects: [leaderWatchers],
      after: [
        setTeamLeaderDetails({ user_id: 11 }),
        setSelectedContact({ user_id: 70001 }),
        viewCartLiteSuccess(cartOf('theirs'), 70001),
      ],
    },
  );

  // Pressed without waiting, so that the next checks see the state before the service answers: the
  // old cart is already gone and the leader is already the customer.
  fireEvent.press(screen.getByRole('button', { name: ORDER }));
  expect(selectCartItems(store.getState())).toEqual([]);
  expect(selectSelectedContact(store.getState())).toEqual({ user_id: 11, user_name: 'खुद के लिए' });

  await act(() => remote.quiet());
  expect(selectCartItems(store.getState())).toMatchObject([{ sku_id: 'own' }]);
  // The array must match in length too, so exactly one cart request is expected, made for the
  // leader's id.
  expect(await remote.requests('/leader/view-cart-light')).toMatchObject([
    { query: { userId: '11' } },
  ]);
  expect(shownRoute().name).toBe('Search');
  expect(outbox('event')).toMatchObject([{ name, payload: { screen: 'Home' } }]);
});

test('outside the trial the block takes no room', async () => {
  setTrial('');
  await renderEntity({ type: 'SELF_ORDER_BANNER', pl_title: 'Try it' });
  expect(screen.queryByText('Try it')).toBeNull();
});

test.each([
  ['https://youtu.be/pelorin0002', ['Self Order See Video', 'Video Played']],
  ['', ['Self Order See Video']],
])('the window for the video %p opens and closes', async (video_link, sent) => {
  setTrial('on');
  await renderEntity({ type: 'SELF_ORDER_BANNER', video_link });
  await press('वीडियो देखें');
  await press(t('common/close'));
  expect(outbox('event').map(({ name }) => name)).toEqual(sent);
  expect(screen.queryByRole('button', { name: t('common/close') })).toBeNull();
});

test('a video that is a plain file plays in the app’s own player', async () => {
  setTrial('on');
  await renderEntity({ type: 'SELF_ORDER_BANNER', video_link: 'https://videos.example/own.mp4' });
  await press('वीडियो देखें');
  // Reports the file as loaded, with 20 passed as its length, after which the player is expected
  // to run by itself.
  lastVideo().load(20);
  expect(lastVideo().player.playing).toBe(true);
});
