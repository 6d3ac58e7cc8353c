/*
 * Runs the KYC screen against a local service and real storage helpers, and checks what the user
 * sees together with what stays on the phone. The helpers share a fixed order: storage is emptied
 * and the leader signed in before each test, copies are saved before the screen opens, and answers
 * are changed just before the step that needs them. A slot's testID is found only while the slot
 * is empty, and many checks rest on that.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';

import * as api from '@/api/kyc';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';
import * as photoCopies from '@/platform/photos/copies';
import { getText, KYC_KEYS } from '@/platform/storage';
import { getJsonData, removeJson, saveJsonData } from '@/platform/storage/json';
import type { UploadFormOf } from '@/platform/uploadForm/types';
import { forgetLeader } from '@/store/leaderMemory';
import { resetRedux } from '@/store/storeActions';

import { lastAlert, pressInAlert, toasts } from '../../../testing/feedback';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { kycWatchers } from './effects';

// The photos here have made-up file addresses, so building the upload form is replaced by an empty
// one that never touches a file.
jest.mock('@/platform/uploadForm', () => ({ uploadFormOf: async () => ({}) }));

/**
 * A handle on the same mock, so that one test can make the building of the form fail.
 */
const uploadForm = jest.requireMock<{ uploadFormOf: UploadFormOf }>('@/platform/uploadForm');
const remote = withLocalService();
const RECORD = '/leader/get-kyc';
const SUBMIT = '/leader/submit-kyc';
const DELETE = '/leader/delete-private-image';
const THANKS = 'धन्यवाद् !';
const UNDER_CHECK = [{ kyc_item_name: 'user_photo', kyc_status: 'PROCESSING' }];

// Copies left by one test would fill the form in the next, so they go before the sign-in.
beforeEach(() => {
  forgetLeader();
  KYC_KEYS.forEach(removeJson);
  return remote.signIn({ language: 'en' });
});

/**
 * Waits twice, so that whatever the first round of answers sets going has settled as well. The
 * watchers are passed in because the sign-out test depends on them.
 */
async function open() {
  const store = await renderScreen('KYCSetup', { effects: [kycWatchers] });
  await act(remote.quiet);
  await act(remote.quiet);
  return store;
}

/**
 * Fills the phone's storage as an earlier visit would have left it, then opens the screen. The
 * numbers are saved after the loop, so that plain text and not a photo object ends up under their
 * keys.
 */
async function openFilled() {
  for (const key of KYC_KEYS)
    await saveJsonData(key, { source: `https://a.example/${key}`, filename: key });
  await saveJsonData('kyc_aadhar_number', '123412341234');
  await saveJsonData('kyc_pan_number', 'ABCDE1234F');
  return open();
}

/**
 * Counts the KYC keys that still have something stored, whatever its form.
 */
const copiesLeft = async () =>
  (await Promise.all(KYC_KEYS.map((key) => getText(key)))).filter(Boolean).length;

async function submit() {
  fireEvent.press(screen.getByText('Submit'));
  await act(remote.quiet);
}

/**
 * Chooses a photo from the gallery for the user photo slot. `type` stays image/jpeg while
 * `pickedType` varies, as for a scaled copy whose original had another format. The calls of
 * `discard` are cleared, so each test counts from zero.
 */
async function pick(pickedType: string) {
  const photo = { uri: 'file:///a', name: 'a.jpg', type: 'image/jpeg', pickedType };
  jest.spyOn(permissions, 'check').mockResolvedValue(true);
  jest.spyOn(photos, 'pick').mockResolvedValue({ kind: 'photo', photo });
  jest.spyOn(photos, 'discard').mockClear().mockReturnValue();
  await act(async () => fireEvent.press(screen.getByTestId('user_photo')));
  await pressInAlert('From Gallery');
}

test('a record that is no list leads to Home', async () => {
  await remote.answer({ method: 'GET', path: RECORD, body: {} });
  await open();
  expect(shownRoute().name).toBe('Home');
});

test('a number left valid is kept in the encrypted store, a wrong one is marked and dropped', async () => {
  await open();
  // Types a text, leaves the field, and gives the stored number and whether the error shows.
  const leaveWith = async (text: string) => {
    fireEvent.changeText(screen.getByTestId('enter_PAN'), text);
    await act(async () => fireEvent(screen.getByTestId('enter_PAN'), 'blur'));
    return [await getJsonData('kyc_pan_number'), !!screen.queryByText(/check PAN/)];
  };
  expect(await leaveWith('ABCDE1234F')).toEqual(['ABCDE1234F', false]);
  // The plain store has nothing under this key although getJsonData has just found the number, so
  // it was not written there in the clear.
  expect(await AsyncStorage.getItem('kyc_pan_number')).toBeNull();
  expect(await leaveWith('')).toEqual(['ABCDE1234F', false]);
  // Small letters make the PAN wrong: the valid number stored before is removed and the error
  // appears.
  expect(await leaveWith('abcde1234f')).toEqual([null, true]);
});

test('after a rejection, what was entered again comes back, and no photo that was rejected', async () => {
  const front = 'https://a.example/kyc_aadhar_front';
  // The front is recorded under the very address that its local copy has; the back is not in the
  // record at all.
  const items = [
    { kyc_item_name: 'user_photo', kyc_status: 'REJECTED' },
    { kyc_item_name: 'aadhar_front', kyc_item_value: front },
  ];
  await remote.answer({ method: 'GET', path: RECORD, body: items });
  await openFilled();

  expect(screen.getByTestId('enter_PAN')).toHaveDisplayValue('ABCDE1234F');
  // The front's slot is empty, as its copy matches the recorded address and is not put back. The
  // back's slot is filled from its copy, so its testID is gone.
  expect(screen.getByTestId('aadhar_front')).toBeEnabled();
  expect(screen.queryByTestId('aadhar_back')).toBeNull();
  // Only a "no" asks for the proof that is there again.
  expect(screen.getByRole('radio', { name: 'No' })).toBeChecked();
});

test('the photo behind whose camera the app was ended goes into its slot', async () => {
  const photo = { uri: 'file:///a', name: 'a.jpg', type: 'image/jpeg', pickedType: 'image/jpeg' };
  jest
    .spyOn(photos, 'takeLeftBehind')
    .mockResolvedValueOnce({ slot: 'pan_image', picked: { kind: 'photo', photo } });
  const reply = { status: 200, data: { url: 'https://a.example/b/c.jpg' } };
  jest.spyOn(api, 'uploadPrivateImage').mockResolvedValue(reply);
  await open();

  expect(screen.queryByTestId('pan_image')).toBeNull();
  // The file name is the last part of the address that the upload answered with.
  expect(await getJsonData('kyc_pan_image')).toMatchObject({ filename: 'c.jpg' });
});

test('a webp is refused though its scaled copy is a jpeg, and that copy goes', async () => {
  await open();
  // Only `pickedType` says webp here, so a check of `type` alone would let the photo through.
  await pick('image/webp');
  expect(lastAlert()?.message).toBe('Unsupported File type');
  expect(photos.discard).toHaveBeenCalledTimes(1);
});

test.each([
  [
    'whose file the phone has lost',
    () => jest.spyOn(uploadForm, 'uploadFormOf').mockRejectedValue(0),
  ],
  [
    'that is stored without an address',
    () => jest.spyOn(api, 'uploadPrivateImage').mockResolvedValue({ status: 200, data: {} }),
  ],
])('a photo %s is told, and can be chosen again', async (_name, spoil) => {
  await open();
  // Spoiled only after the screen has opened, so that the failure falls into the upload itself.
  spoil();
  await pick('image/png');
  expect(toasts()).toEqual(['Try again later']);
  expect(screen.getByTestId('user_photo')).toBeEnabled();
});

test('a sign-out removes the copies, and a late upload stores none', async () => {
  await saveJsonData('kyc_pan_number', 'ABCDE1234F');
  const store = await open();
  // The upload's promise is held open until `answer` is called, which lets the sign-out come in
  // between.
  let answer = () => {};
  const reply = { status: 200, data: { url: 'https://a.example/b/c.jpg' } };
  jest
    .spyOn(api, 'uploadPrivateImage')
    .mockReturnValue(new Promise((keep) => (answer = () => keep(reply))));
  await pick('image/png');
  const discardCopies = jest.spyOn(photoCopies, 'discardCopies');
  act(() => void store.dispatch(resetRedux()));
  // Called with no argument: the watcher wraps the call, so the reset action is not passed on to
  // discardCopies.
  expect(discardCopies).toHaveBeenCalledWith();
  // The upload succeeds only now, after the sign-out; its photo must still be discarded and
  // nothing stored.
  await act(async () => answer());
  expect(photos.discard).toHaveBeenCalledTimes(1);
  expect(await copiesLeft()).toBe(0);
});

// A 404 counts as deleted, since the picture is gone from the service either way. A 503 leaves
// both the slot and its copy in place.
test.each([
  [200, true],
  [404, true],
  [503, false],
])(
  'a deletion answered with %d empties the slot: %s, and no submit runs beside it',
  async (status, isGone) => {
    await openFilled();
    await remote.fail('POST', DELETE, status);
    // No picture really loads in a test, so its end of loading is reported by hand before the
    // delete button is pressed.
    act(
      () =>
        void screen
          .UNSAFE_getByProps({ isPrivate: true, accessibilityLabel: 'Upload Photo' })
          .props.onLoadEnd(),
    );
    fireEvent.press(screen.getByLabelText('Delete photo: Upload Photo'));
    // Submit is pressed while the deletion has not been waited for, so it meets work in progress
    // and must send nothing.
    await submit();
    expect(await remote.bodies(DELETE)).toEqual([{ filename: 'kyc_pan_image' }]);
    expect(await remote.bodies(SUBMIT)).toEqual([]);
    // Both must agree: the slot is empty on the screen exactly when its stored copy is gone.
    expect([!!screen.queryByTestId('pan_image'), !(await getText('kyc_pan_image'))]).toEqual([
      isGone,
      isGone,
    ]);
  },
);

// The columns are the submit's status, the record served afterwards, and whether the papers count
// as handed in. A 200 or a 403 settles it alone; after a 504 the record decides, and only a
// changed status counts as success.
test.each([
  ['accepted, though the reload fails', 200, {}, true],
  ['refused', 403, UNDER_CHECK, false],
  ['unanswered, with a new status', 504, UNDER_CHECK, true],
  ['unanswered, with the same status', 504, [], false],
  ['unanswered, and the reload fails', 504, {}, false],
])('a submit that is %s', async (_what, status, body, isIn) => {
  await openFilled();
  // Set after the screen has opened: a record of {} served at the opening would lead to Home
  // instead.
  await remote.fail('POST', SUBMIT, status);
  await remote.answer({ method: 'GET', path: RECORD, body });
  await submit();
  await act(remote.quiet);
  // A field left late, behind the thank-you page, must not store its number again once the copies
  // are removed. The page hides the field, so hidden elements are included in the search.
  await act(async () =>
    fireEvent(screen.getByTestId('enter_PAN', { includeHiddenElements: true }), 'blur'),
  );

  expect([!!screen.queryByText(THANKS), await copiesLeft()]).toEqual([isIn, isIn ? 0 : 7]);
  // Exactly one submit goes out, so an unanswered one is not sent a second time.
  expect([shownRoute().name, (await remote.bodies(SUBMIT)).length]).toEqual(['KYCSetup', 1]);
});
