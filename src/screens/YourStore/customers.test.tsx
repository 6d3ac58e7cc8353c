/*
 * Runs the customer screens against a local service and checks the text shown, the route reached
 * and the link opened. A test sets its answers before it renders, because the screens begin
 * loading as they mount. Where it sets none, it relies on the service's own records, such as the
 * customer Asha Mehta.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { links } from '@/platform/links';
import { sharing } from '@/platform/sharing';
import { NavigationService } from '@/routes/NavigationService';
import { setTeamLeaderDetails } from '@/store/slices/auth';

import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const LIST = '/leader/customers';
const COHORTS = '/leader/customer-cohorts-list';
const button = (name: string | RegExp) => screen.getByRole('button', { name });

/**
 * Signing in comes before rendering, since the tab reads the leader from the store. `record` adds
 * to or overrides the leader's fields, for example is_suspended. Waiting for the service inside
 * act lets the answers reach the screen before a test looks at it.
 */
async function openTab(record = {}) {
  const { leader } = await remote.signIn({ language: 'en', ...record });
  const store = await renderScreen('Customers');
  await act(remote.quiet);
  return { leader, store };
}

// A count of "0" as text and 0 as a number must both pass for empty, and a single "2" must bring
// up the list. No segments at all must show neither.
test.each([
  [[{ num_cx: '0' }, { num_cx: 0 }], { invites: true, lists: false }],
  [[{ num_cx: '0' }, { num_cx: '2' }], { invites: false, lists: true }],
  [[], { invites: false, lists: false }],
])('with the segments %j the tab %j', async (body, shown) => {
  await remote.answer({ method: 'GET', path: COHORTS, body });
  await openTab();
  expect({
    invites: !!screen.queryByText(/You have not added any/),
    lists: !!screen.queryByText('Asha Mehta'),
  }).toEqual(shown);
});

test('failed segments can be asked for again', async () => {
  // No new answer is set before the second try, so this failure has to be used up by the first
  // request.
  await remote.fail('GET', COHORTS);
  await openTab();
  fireEvent.press(button(/try again/i));
  expect(await screen.findByText('Asha Mehta')).toBeTruthy();
});

test('a suspended leader opens no customer until reinstated, and the list loads anew on return', async () => {
  const { leader, store } = await openTab({ is_suspended: true });
  expect(button(/Asha Mehta/)).toBeDisabled();
  expect(button('Add Customer')).toBeDisabled();

  // The store changes under the mounted screen, so the row has to become pressable without being
  // loaded again.
  act(() => void store.dispatch(setTeamLeaderDetails({ ...leader, is_suspended: false })));
  fireEvent.press(button(/Asha Mehta/));
  expect(shownRoute()).toMatchObject({
    name: 'CustomerProfile',
    params: { user: { user_id: 70001 }, fetchProfile: true },
  });

  // The answer is swapped while the profile is open. "Ram" can therefore appear only if going back
  // asks for the list again.
  await remote.answer({
    method: 'GET',
    path: LIST,
    body: { data: [{ user_id: 1, user_name: 'Ram' }] },
  });
  act(() => void NavigationService.goBack());
  expect(await screen.findByText('Ram')).toBeTruthy();
});

test('the app link goes to the WhatsApp of the customer who lacks the app', async () => {
  // Both platform calls are replaced, so the test needs no WhatsApp and can read the link that
  // would have been opened.
  jest.spyOn(sharing, 'isInstalled').mockResolvedValue(true);
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  // The second customer has no link. As getByRole throws on several matches, pressing "Share App"
  // also proves that a single row offers it. The "&" in the link tests the encoding: unescaped, it
  // would end the text parameter after "x=1".
  const data = [
    { user_id: 1, user_phone: '9876543210', app_share_link: 'https://a.example/?x=1&y' },
    { user_id: 2 },
  ];
  await remote.answer({ method: 'GET', path: LIST, body: { data } });
  await openTab();
  await act(async () => fireEvent.press(button('Share App')));
  const sent = new URL(String(openURL.mock.lastCall?.[0])).searchParams;
  expect(sent.get('text')).toMatch(/Sunita Sharma[^]*https:\/\/a\.example\/\?x=1&y/);
  // The stored number has to go out with 91 in front.
  expect(sent.get('phone')).toContain('919876543210');
});

test.each([
  ['new', true],
  ['churning', false],
])('the empty segment "%s" offers to add a customer: %s', async (cohort_id, offers) => {
  // The test depends on this account's segments being empty.
  await remote.signIn({ language: 'en', phone_number: '9000000014' });
  await renderScreen('CustomerSegmentList', { params: { cohort_id } });
  // The label stands in the segment's header, so finding it proves that the record has loaded.
  // Without the wait, the missing search field below would pass on a screen still loading.
  await screen.findByText('Earnings');
  expect(!!screen.queryByText('Add Customer')).toBe(offers);
  expect(screen.queryByPlaceholderText('Search Customer')).toBeNull();
});
