import { act, fireEvent, screen } from '@testing-library/react-native';

import type { LeaderUser } from '@/api/records/leader';
import { selectUser, setUpdatedBasicInfo } from '@/store/slices/auth';

import { pressBackKey, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { groupsOf } from './pages';

const remote = withLocalService();
const SAVE = '/leader/update-pl-profile-other-details';
const DONE = 'Your Profile updated successfully';

const choice = (name: string, fields = {}) => ({
  name,
  show_profile: true,
  component: 'CustomDropDownInput',
  options: [{ key: `A ${name}`, value: 'a' }],
  ...fields,
});
const plDropDownOptions = [
  choice('gender'),
  choice('education'),
  choice('source', { is_skipable: true }),
  choice('alternate_phone', { component: 'CustomTextInput', type: 'phone', heading: 'Phone' }),
];
const answered = { gender: 'x', education: 'x', source: 'x', alternate_phone: '9111111111' };

let clock = 0;

async function open(fields: LeaderUser, params = {}) {
  // Each press comes well after the one before.
  jest.spyOn(performance, 'now').mockImplementation(() => (clock += 1000));
  await remote.signIn({ language: 'en', plDropDownOptions, ...answered, ...fields });
  return renderScreen('PlProfile', { params });
}

const save = () => act(async () => fireEvent.press(screen.getByText('save')));

async function answer(name: string) {
  fireEvent.press(screen.getByText(`A ${name}`));
  await save();
}

test('saves go in order, and a failed one takes back only its own answer', async () => {
  const store = await open({ gender: null, education: null, source: null });
  await remote.answer({ method: 'POST', path: SAVE, status: 403, delayMs: 100 });
  await answer('gender');
  act(() => void store.dispatch(setUpdatedBasicInfo({ education: 'synced' })));
  await answer('education');
  await answer('source');
  await act(remote.quiet);
  expect(screen.queryByText(DONE)).toBeNull();
  expect(shownRoute().name).toBe('Home');

  const last = { ...answered, gender: null, education: 'a', source: 'a' };
  expect((await remote.bodies(SAVE)).at(-1)).toEqual(last);
  expect(selectUser(store.getState())).toMatchObject(last);
});

test('an answer that fails after the leader has left goes from the record again', async () => {
  const store = await open({ gender: null, education: null });
  await remote.answer({ method: 'POST', path: SAVE, status: 403, delayMs: 100 });
  await answer('gender');
  pressBackKey();
  await act(remote.quiet);
  expect(selectUser(store.getState()).gender).toBeNull();
});

test('the last page can be saved again after a failure', async () => {
  await open({}, { key: 'gender' });
  await remote.fail('POST', SAVE, 403);
  await answer('gender');
  await act(remote.quiet);
  expect(screen.queryByText(DONE)).toBeNull();
  await save();
  await screen.findByText(DONE);
});

test('a phone field takes digits only, and not the leader’s own number', async () => {
  await open({ alternate_phone: null });
  fireEvent.changeText(screen.getByLabelText('Phone'), '90000 ab00000');
  await save();
  expect(screen.getByDisplayValue('9000000000')).toBeTruthy();
  expect(screen.getByText(/This is your primary number/)).toBeTruthy();
  expect(await remote.bodies(SAVE)).toEqual([]);
});

test('a skip on the last page sends null and leaves', async () => {
  await open({ source: null });
  fireEvent.press(screen.getByText('skip'));
  await act(remote.quiet);
  expect(await remote.bodies(SAVE)).toEqual([{ ...answered, source: null }]);
  expect(shownRoute().name).toBe('Home');
});

test('plain options stand together between the groups', () => {
  const plain = (key: string) => ({ key, value: key });
  const [a, b, c, d] = [plain('a'), plain('b'), plain('c'), plain('d')];
  expect(groupsOf([a, b, { ...plain('G'), subOptions: [c] }, d])).toEqual([
    { tiles: [a, b] },
    { heading: 'G', tiles: [c] },
    { tiles: [d] },
  ]);
});
