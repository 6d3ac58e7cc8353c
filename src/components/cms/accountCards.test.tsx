/*
 * Checks the cards that deal with the leader's account: referral, profile progress, notification
 * settings, the manager's contact and the customer list. Each card is rendered alone as a CMS
 * entity and pressed, and the outcome is read from the route, the event outbox or a spied platform
 * call. The progress bar is also rendered directly, for its rounding.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ProfileProgressBar } from '@/components/profile/ProfileProgressBar';
import { appState } from '@/platform/appState';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { NavigationService } from '@/routes/NavigationService';
import { setUpdatedBasicInfo } from '@/store/slices/auth';

import { outbox } from '../../../testing/outbox';
import { renderEntity, withWidgets } from '../../../testing/pages';
import { shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

withWidgets();
const remote = withLocalService();

/**
 * `getByRole` throws unless there is exactly one button, so each press also proves that the card
 * offers just one.
 */
const press = () => act(async () => fireEvent.press(screen.getByRole('button')));

test('the refer card leads on and says who pressed, also when its texts fail to come', async () => {
  await remote.signIn();
  await remote.fail('GET', '/leader/refer-message', 404);
  await renderEntity({ type: 'REFER_CARD' });
  await act(() => remote.quiet());
  await press();
  expect(shownRoute().name).toBe('ReferEarnScreen');
  expect(outbox('event')).toEqual([
    {
      name: 'Click Refer Link',
      payload: { leader_id: 1, leader_name: 'Sunita Sharma', leader_phone: '9000000000' },
    },
  ]);
});

test('the profile card counts required answers that are null, and goes with the last', async () => {
  // Three of the four are required. `absent` has no value at all and `zero` holds 0, and both
  // count as done; only the null in `open` is missing. That makes 2 of 3, and 66.67 is cut to 66.
  const plDropDownOptions = [
    { name: 'absent' },
    { name: 'zero' },
    { name: 'open' },
    { name: 'optional', is_skipable: true },
  ];
  const store = await renderEntity(
    { type: 'PL_FILL_PROFILE_CARD', text_ctx_pl: 'Complete' },
    { after: [setUpdatedBasicInfo({ plDropDownOptions, zero: 0, open: null, optional: null })] },
  );
  expect(screen.getByText('66%')).toBeVisible();
  await press();
  expect(shownRoute()).toEqual({ name: 'PlProfile', params: { source: 'entity' } });
  // An empty text counts as an answer, unlike null, so this completes the last required one. Going
  // back puts the card's screen in front again before the card is looked for.
  await act(async () => {
    store.dispatch(setUpdatedBasicInfo({ open: '' }));
    NavigationService.goBack();
  });
  expect(screen.queryByText('Complete')).toBeNull();
});

// With nothing to do, the bar is full instead of dividing by zero. The second row guards the
// rounding: 29 / 100 * 100 gives 28.999999999999996 in floating point, which would read 28% if it
// were simply cut.
test.each([
  [0, 0, '100%'],
  [29, 100, '29%'],
])('a bar at %d of %d reads %s', (completed, totalItems, text) => {
  render(<ProfileProgressBar completed={completed} totalItems={totalItems} />);
  expect(screen.getByText(text)).toBeVisible();
});

test('the notification card asks once, and follows the setting on return and on focus', async () => {
  // The answer is held back so that the card can be seen while the question is still open: no
  // button until the refusal arrives.
  let refuse = () => {};
  const answer = new Promise<'never_ask_again'>(
    (resolve) => (refuse = () => resolve('never_ask_again')),
  );
  const request = jest.spyOn(permissions, 'request').mockReturnValue(answer);
  const isBlocked = jest.spyOn(permissions, 'areNotificationsBlocked').mockResolvedValue(false);
  // Spied on before rendering, so that the card's listener is among the recorded calls and can be
  // told below that the app is active.
  const subscribe = jest.spyOn(appState, 'subscribe');
  await renderEntity({ type: 'GENERAL_SETTINGS_CARD', sub_type: 'notification' });
  expect(screen.queryByRole('button')).toBeNull();
  await act(async () => refuse());
  expect(screen.getByRole('button')).toBeOnTheScreen();

  // The setting now reads as not blocked, and that outweighs the earlier refusal: the button goes.
  await act(async () => subscribe.mock.calls.forEach(([hear]) => hear('active')));
  expect(screen.queryByRole('button')).toBeNull();

  // Now the setting is blocked, and only leaving the screen and coming back tells the card.
  // Neither this nor the return to the app may ask for the permission again.
  isBlocked.mockResolvedValue(true);
  await act(async () => NavigationService.navigate('Search'));
  await act(async () => NavigationService.goBack());
  await screen.findByRole('button');
  expect(request).toHaveBeenCalledTimes(1);
});

// The attempt is reported before its failure, and the error's message must name the page that was
// asked for.
test('another settings card asks for nothing, and reports a page that won’t open', async () => {
  const request = jest.spyOn(permissions, 'request');
  await renderEntity({ type: 'GENERAL_SETTINGS_CARD', sub_type: 'nowhere' });
  await press();
  expect(request).not.toHaveBeenCalled();
  expect(outbox('event')).toEqual([
    { name: 'open settings', payload: { type: 'nowhere' } },
    { name: 'open settings error', payload: { message: expect.stringContaining('nowhere') } },
  ]);
});

// The plus sign and the spaces stay in the address; only `tel:` is put in front.
test('the manager’s number is dialled as it is stored', async () => {
  const open = jest.spyOn(links, 'openURL').mockResolvedValue();
  await renderEntity({
    type: 'AGENT_CONTACT_CARD',
    extra_data: { full_name: 'Anjali', phone_number: '+91 90000 1' },
  });
  await press();
  expect(open.mock.calls).toEqual([['tel:+91 90000 1']]);
  expect(outbox('event')).toMatchObject([{ name: 'Call Agent' }]);
});

// A name without a number is not enough for a card. The empty crash outbox shows that null is
// handled and not merely caught after an error.
test.each([null, { full_name: 'Anjali', phone_number: '' }])(
  'no manager’s card for %j',
  async (extra_data) => {
    await renderEntity({ type: 'AGENT_CONTACT_CARD', extra_data });
    expect(screen.queryByRole('button')).toBeNull();
    expect(outbox('crash')).toEqual([]);
  },
);

test('the contact card opens the customers, ready to add one', async () => {
  await renderEntity({ type: 'CONTACT_SYNC_CARD' });
  await press();
  expect(shownRoute()).toEqual({ name: 'Customer', params: { fromCustomer: true } });
});
