/*
 * Runs the location screen against a local service and a stubbed phone, and checks what is posted,
 * which events are reported, which route follows and what stays in storage. Each test sets up the
 * phone first, then signs in a leader without a location through open, then presses the button.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { fetchMeWatchers } from '@/effects/fetchMe';
import { getText, setText } from '@/platform/storage';

import { leaderPhones } from '../../../service/neighbourhood/leaderPhones';
import { lastAlert, pressInAlert } from '../../../testing/feedback';
import { eventNames, phoneAt, SERVED, UNSERVED } from '../../../testing/location';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const SAVE = '/leader/profile/device-coords';

const giveLocation = () => fireEvent.press(screen.getByRole('button', { name: 'Give location' }));
/**
 * Leaves out the landing event, so that the tests list only what a check reports.
 */
const events = () => eventNames().filter((name) => name !== 'Location Permission Landing');
/**
 * Waits for the button's label, which the tests take as the sign that a run has ended.
 */
const whenFree = () => screen.findByText('Give location');

async function open(params = {}) {
  // Written before the screen is drawn, so that a test can see whether the check removes it.
  await setText('newlyCreatedUser', 'true');
  const store = await renderScreen('Location', { params, effects: [fetchMeWatchers] });
  await act(() => remote.signIn({ phone_number: leaderPhones.withoutLocation, language: 'en' }));
  return store;
}

test('a served place is saved once, and the fresh record reaches the store', async () => {
  phoneAt(SERVED);
  const store = await open();
  giveLocation();
  // This press comes while the first run is still going and must be dropped, hence the single
  // saved body below.
  giveLocation();

  await waitFor(() => expect(store.getState().auth.user.pincode).toBe('122001'));
  expect(await remote.bodies(SAVE)).toEqual([SERVED]);
  expect(events()).toEqual(['Location Submited', 'Serviceable signup']);
});

// fromSignUp counts as true when left out, so {} removes the mark, which then reads as null. An
// explicit false keeps it.
test.each([
  [{}, null],
  [{ fromSignUp: false }, 'true'],
])('opened with %j, an unserved place leaves the new-user mark %j', async (params, mark) => {
  phoneAt(UNSERVED);
  await open(params);
  giveLocation();

  await waitFor(() => expect(shownRoute().name).toBe('NotServicable'));
  expect(await getText('newlyCreatedUser')).toBe(mark);
});

test('a record that says nothing of service counts as unserved', async () => {
  phoneAt(SERVED);
  await open();
  // The phone is at a served place, but null is falsy and takes the unserved branch.
  await remote.answer({ method: 'GET', path: '/leader/me', body: { is_serviceable: null } });
  giveLocation();
  await waitFor(() => expect(shownRoute().name).toBe('NotServicable'));
});

test('a refused save reports nothing and frees the button', async () => {
  phoneAt(UNSERVED);
  await open();
  await remote.fail('POST', SAVE, 403);
  giveLocation();

  await whenFree();
  // The one body shows that the save was sent and refused, not skipped.
  expect(await remote.bodies(SAVE)).toHaveLength(1);
  expect(events()).toEqual([]);
  expect(shownRoute().name).toBe('Location');
});

test('a denial explains, and asks again', async () => {
  // The answers are used in turn: the first request is denied, the one from the dialog's button
  // granted.
  phoneAt(SERVED, 'denied', 'granted');
  const store = await open();
  giveLocation();
  fireEvent.press(await screen.findByText('लोकेशन की परमिशन दें'));

  await waitFor(() => expect(store.getState().auth.user.pincode).toBe('122001'));
  expect(events().slice(0, 2)).toEqual([
    'Location Permission Denied',
    'Location Permission Granted',
  ]);
  expect(screen.queryByText('लोकेशन की परमिशन दें')).toBeNull();
});

test('a phone that finds no position twice offers the search', async () => {
  // Every attempt fails. The first alert is answered with a retry, and only the alert after that
  // retry offers the search.
  phoneAt(SERVED).mockRejectedValue(new Error('No position in time.'));
  const store = await open();
  giveLocation();
  await whenFree();
  await pressInAlert('Ok');
  await pressInAlert('Search Area or Landmark');

  expect(shownRoute().name).toBe('LocationViaAddress');
  expect(store.getState().misc).toMatchObject({
    showLocationSearch: true,
    askLocationInside: false,
  });
});

test('a position without a coordinate is not sent, and can be tried again', async () => {
  // Only the first position lacks a latitude. The retry gets the usual one, so the list of saved
  // places below holds just UNSERVED.
  phoneAt(UNSERVED).mockResolvedValueOnce({ latitude: null as never, longitude: 77 });
  await open();
  giveLocation();
  await whenFree();
  expect(lastAlert()).toMatchObject({ buttons: ['Ok'], cancelable: false });

  await pressInAlert('Ok');
  await waitFor(() => expect(shownRoute().name).toBe('NotServicable'));
  expect(await remote.bodies(SAVE)).toEqual([UNSERVED]);
});
