/*
 * Checks the order and number of saves that a delivery rating sends, and what the leader sees of
 * them. The API call is replaced by a mock, whose arguments are the record of what was sent. Most
 * tests open the sheet through a dispatched request, tap by role and label, then compare that
 * record, the toasts or the tracked events.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ApiFailure } from '@/api/failure';
import * as ratings from '@/api/ratings';
import { links } from '@/platform/links';
import { APP_PLAY_STORE_URL } from '@/platform/settings';
import { NavigationService } from '@/routes/NavigationService';
import { fetchedDelayedData } from '@/store/slices/delayedDataReducer';

import { toasts } from '../../../../testing/feedback';
import { outbox } from '../../../../testing/outbox';
import { renderScreen } from '../../../../testing/screen';
import { DeliveryRatingModal } from './DeliveryRatingModal';

const request = fetchedDelayedData({
  deliveryRatingDetails: {
    shouldShowDeliveryRatingModal: true,
    deliveryRatingTemplate: {
      deliveryRatingId: 7,
      reasons: [{ value: 'LATE', label: 'Late' }],
      submitButtonLabel: 'Send',
      submitButtonLabelOn5Star: 'To the store',
      successSubmitLabels: { main: 'Thanks' },
    },
  },
});

const SAVED = { status: 200, data: {} };
const save = () => jest.mocked(ratings.addRatingReviewForOrderNew);
/**
 * Each save passes one object, so flattening the calls gives the list of what was sent, in order.
 */
const saves = () => save().mock.calls.flat();
const events = () => outbox('event').map(({ name }) => name);

// The reset also drops one-time answers that an earlier test left unused.
beforeEach(() =>
  jest.spyOn(ratings, 'addRatingReviewForOrderNew').mockReset().mockResolvedValue(SAVED),
);

async function openSheet() {
  await renderScreen('Home', { draw: DeliveryRatingModal, after: [request] });
  await screen.findByText('Send');
}

/**
 * Each press has its own act, so the state and saves it starts have moved on before the next name
 * is looked up.
 */
async function press(...names: string[]) {
  for (const name of names) {
    await act(async () => fireEvent.press(screen.getByRole(/button|radio|checkbox/, { name })));
  }
}

test('saves wait for each other, also for one that fails, and the decline comes last', async () => {
  let fail = () => {};
  // The first save hangs until fail is called, which makes the others queue behind it.
  save().mockReturnValueOnce(new Promise((_done, reject) => (fail = () => reject(new Error()))));
  await openSheet();
  await press('3 स्टार', 'Late', '3 स्टार');
  // The backdrop must not dismiss the sheet: the close button is still there to press afterwards,
  // and the list below holds a single decline.
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  await press('बंद करें');
  expect(screen.queryByText('Send')).toBeNull();
  expect(saves()).toHaveLength(1);

  await act(async () => fail());
  // Pressing the third star again gives 2. As Late was chosen by then, that change also sends a
  // separate empty list of reasons.
  expect(saves()).toEqual(
    [
      { review_reasons: [], review_star: 3 },
      { review_reasons: ['LATE'] },
      { review_reasons: [], review_star: 2 },
      { review_reasons: [] },
      { decline: true },
    ].map((fields) => ({ ...fields, deliveryRatingId: 7 })),
  );
});

test('only saved feedback is thanked for', async () => {
  await openSheet();
  // Send is disabled without a star. Had it gone through, the thanks would have replaced the stars
  // and the next press would find none.
  await press('Send', '2 स्टार');
  save().mockResolvedValueOnce(undefined);
  await press('Send');
  expect(screen.queryByText('Thanks')).toBeNull();

  await press('Send');
  expect(screen.getByText('Thanks')).toBeOnTheScreen();
  expect(saves().at(-1)).toEqual({ feedback: '', deliveryRatingId: 7 });
});

test('what was tapped without a line is sent again before the feedback', async () => {
  await openSheet();
  // The star's save fails without a toast. On Send it is repeated and fails again: that is the one
  // toast, and the feedback isn't sent. The second Send repeats star and reasons, then adds the
  // feedback.
  save().mockRejectedValueOnce(new ApiFailure('noConnection'));
  await press('3 स्टार', 'Late');
  save().mockRejectedValueOnce(new ApiFailure('noConnection'));
  await press('Send');
  expect(toasts()).toEqual(['कुछ देर बाद प्रयास करें']);
  expect(screen.queryByText('Thanks')).toBeNull();

  save().mockClear();
  await press('Send');
  expect(saves()).toMatchObject([
    { review_star: 3, review_reasons: [] },
    { review_reasons: ['LATE'] },
    { feedback: '' },
  ]);
  expect(screen.getByText('Thanks')).toBeOnTheScreen();
});

test('five stars lead to the store, without a further save', async () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  await openSheet();
  await press('5 स्टार', 'To the store');
  expect(openURL).toHaveBeenCalledWith(APP_PLAY_STORE_URL);
  // The one save is that of the star itself.
  expect(saves()).toHaveLength(1);
  expect(events()).toEqual(['Delivery Popup Trigger', 'Playstore redirect submitted']);
});

// The event counts a sheet that is seen, so it must wait for the way back.
test('a request that arrives behind another screen waits for Home', async () => {
  const store = await renderScreen('Home', { draw: DeliveryRatingModal });
  act(() => NavigationService.navigate('Search'));
  await act(async () => void store.dispatch(request));
  expect(events()).toEqual([]);

  act(() => void NavigationService.goBack());
  expect(screen.getByText('Send')).toBeOnTheScreen();
  expect(events()).toEqual(['Delivery Popup Trigger']);
});
