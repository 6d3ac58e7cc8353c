/*
 * Runs the edit screen against a local service and checks what is posted, which toasts appear and
 * which routes stay open. `open` signs in and renders, `type` and `choose` make the changes, and
 * `save` presses Save and waits until the service is quiet. Opened without an `edit_type` the
 * screen shows the name alone; 'Profile Picture' brings the photo as well. The upload is mocked
 * and stays pending until a test calls `answerUpload`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { uploadImage } from '@/api/media';
import { fetchMeWatchers } from '@/effects/fetchMe';
import { photos } from '@/platform/photos';
import { selectUser } from '@/store/slices/auth';

import { loseAnswer } from '../../../../testing/faults/line';
import { toasts } from '../../../../testing/feedback';
import { openRoutes, renderScreen } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';

jest.mock('@/api/media');
jest.mock('@/platform/uploadForm', () => ({ uploadFormOf: async () => ({}) }));

const remote = withLocalService();
const NAME = '/leader/edit-leader-name';
const PHOTO = '/leader/update-profile-image';
const UPDATED = 'You have successfully changed your Profile info';
const DOUBLE_TAP_MS = 300;
const photo = { uri: 'file:///a', name: 'a.jpg', type: 'image/jpeg', pickedType: 'image/jpeg' };

/**
 * Set while `open` builds the mocked reply, since a promise runs its function at once, and so
 * ready before a photo is picked. Each `open` makes one promise, which can be answered once.
 */
let answerUpload: (data: object) => void;

async function open(edit_type?: string) {
  jest.spyOn(photos, 'pick').mockResolvedValue({ kind: 'photo', photo });
  jest.spyOn(photos, 'discard').mockReturnValue();
  jest
    .mocked(uploadImage)
    .mockReturnValue(new Promise((keep) => (answerUpload = (data) => keep({ status: 200, data }))));
  await remote.signIn({ language: 'en', user_image: 'https://a.example/old' });
  return renderScreen('EditProfile', { params: { edit_type }, effects: [fetchMeWatchers] });
}

const saveButton = () => screen.getByTestId('save_profile_btn');
const type = (name: string) => fireEvent.changeText(screen.getByTestId('edit_name'), name);

async function save() {
  fireEvent.press(saveButton());
  await act(remote.quiet);
}

async function choose(way: string) {
  fireEvent.press(screen.getByTestId('edit_Pic'));
  await act(async () => fireEvent.press(screen.getByText(way)));
}

// Two conditions meet here. Two spaces satisfy the name pattern, so there is no warning, yet Save
// is held because nothing is left after trimming. The empty name fails both.
test.each([
  ['Asha Rani', false, false],
  ['आशा', true, true],
  ['', true, true],
  ['  ', false, true],
])('the name "%s" is warned of: %s, and holds Save: %s', async (name, isWarned, isHeld) => {
  await open();
  type(name);
  expect(!!screen.queryByText(/^Special characters/)).toBe(isWarned);
  expect(!!saveButton().props.accessibilityState.disabled).toBe(isHeld);
});

test('a refused name is no success, and the photo is not sent after it', async () => {
  // The photo layout does not hold Save for a name outside the pattern, so 'Asha 2' can reach the
  // service and be refused there.
  await open('Profile Picture');
  await remote.fail('POST', NAME, 403);
  type('Asha 2');
  await choose('Delete Profile photo');
  await save();
  expect([toasts(), await remote.bodies(PHOTO)]).toEqual([[], []]);
  expect(screen.getByDisplayValue('Asha 2')).toBeTruthy();
});

test('a name that is in shows everywhere, though the photo was refused', async () => {
  const store = await open('Profile Picture');
  await remote.fail('POST', PHOTO, 403);
  type('Asha Rani');
  await choose('Delete Profile photo');
  await save();
  expect(selectUser(store.getState()).name).toBe('Asha Rani');
  expect([toasts(), openRoutes()]).toEqual([[], ['Home', 'EditProfile']]);
});

test.each([
  ['name', NAME],
  ['photo', PHOTO],
])('a %s whose answer was lost is confirmed', async (_what, path) => {
  await open('Profile Picture');
  type('Asha Rani');
  await choose('Delete Profile photo');
  loseAnswer(path);
  await save();
  expect(toasts()).toEqual([UPDATED]);
  await waitFor(() => expect(openRoutes()).toEqual(['Home']));
});

test('when the service could not be asked either, the next press confirms it', async () => {
  await open();
  type('Asha Rani');
  await remote.fail('GET', '/leader/me');
  loseAnswer(NAME);
  await save();
  expect(toasts()).toEqual(['Try again later']);

  // Lets the double-tap time pass, so that the second press counts as one of its own. The single
  // body expected at the end shows that the name was posted once over both presses.
  await act(() => new Promise((passed) => setTimeout(passed, DOUBLE_TAP_MS)));
  await save();
  expect(toasts().at(-1)).toBe(UPDATED);
  expect(await remote.bodies(NAME)).toHaveLength(1);
});

test('a removed photo is a body without one, a blank name is not sent, and the screen closes', async () => {
  await open('Profile Picture');
  type('  ');
  await choose('Delete Profile photo');
  await save();
  // Removing sets the address to an empty string, which goes out as a body with no `user_image`.
  // The two blanks are trimmed away, so no name is posted.
  expect([await remote.bodies(NAME), await remote.bodies(PHOTO)]).toEqual([[], [{}]]);
  await waitFor(() => expect(openRoutes()).toEqual(['Home']));
});

test.each([
  ['brings an address', { url: 'new' }, false, [{ user_image: 'new' }]],
  ['brings none', {}, false, []],
  ['was cancelled', { url: 'new' }, true, []],
])('Save after an upload that %s', async (_what, answer, cancels, sent) => {
  await open('Profile Picture');
  await choose('Choose from library');
  expect(saveButton()).toBeDisabled();
  // The cancel comes before the answer, so the upload ends with nothing waiting for it and its
  // address is dropped.
  if (cancels) fireEvent.press(screen.getByLabelText('Cancel'));
  await act(async () => answerUpload(answer));
  await save();
  expect(await remote.bodies(PHOTO)).toEqual(sent);
});
