import { act, fireEvent, screen } from '@testing-library/react-native';
import type { View } from 'react-native';

import { ApiFailure } from '@/api/failure';
import * as media from '@/api/media';
import * as wall from '@/api/wall';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';
import { uploadFormOf } from '@/platform/uploadForm';
import { viewCapture } from '@/platform/viewCapture';
import { NavigationService } from '@/routes/NavigationService';

import { leaderPhones } from '../../../../service/neighbourhood/leaderPhones';
import { addPost, wallBook } from '../../../../service/wall/book';
import { lastAlert, pressInAlert, toasts } from '../../../../testing/feedback';
import { renderScreen, shownRoute } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';

jest.mock('@/platform/uploadForm', () => ({ uploadFormOf: jest.fn(async (_, file) => file) }));

const remote = withLocalService();

const POST = '/wall/v2/community/post';
const OWN_POSTS = '/wall/v1/community/user/5001/post-list';

const capture = () => viewCapture.capture({} as View, { quality: 1, result: 'address' });
const stored = (name: string) => `https://media.example/${name}`;
const quiet = () => act(remote.quiet);
const field = () => screen.getByPlaceholderText('Start typing here');
const deleted = () => remote.bodies('/media/delete-image');
const tile = (number: number) => screen.getByRole('checkbox', { name: `Photo ${number}` });
const uploads = () => jest.mocked(media.uploadImage);

beforeEach(() => {
  // The navigator warns of the callback among the picker's parameters.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.mocked(uploadFormOf).mockClear();
  jest.spyOn(permissions, 'request').mockResolvedValue('granted');
  jest.spyOn(permissions, 'check').mockResolvedValue(false);
  jest.spyOn(photos, 'pickVideo').mockResolvedValue({ uri: 'file:///clip', name: 'clip' });
  jest
    .spyOn(photos, 'albums')
    .mockResolvedValue([{ info: { id: '1', title: 'Shop', count: 6 }, thumbnailUri: 'a' }]);
  jest
    .spyOn(photos, 'photosOf')
    .mockResolvedValue([...'abcdef'].map((name) => ({ uri: name, name, type: 'image/png' })));
  jest.spyOn(media, 'uploadImage').mockImplementation(async (form) => ({
    status: 200,
    data: { url: stored((form as unknown as File).name) },
  }));
});

async function open(params = {}) {
  await remote.signIn({ language: 'en' });
  await renderScreen('NayaPost', { params, also: ['SelectAlbumScreen', 'MultiImagePickerScreen'] });
  await quiet();
}

async function press(text: string | RegExp) {
  fireEvent.press(await screen.findByText(text));
  await quiet();
}

async function pick(kind: 'Photo' | 'Video') {
  await press('Gallery');
  await pressInAlert(kind);
  await (kind === 'Photo' ? press('All') : quiet());
}

async function insertFromKeyboard(name: string) {
  fireEvent(field(), 'paste', { type: 'images', uris: [`file:///cache/${name}`] });
  await quiet();
}

function loseNextAnswer({ arrives }: { arrives: boolean }) {
  const { submitPost } = wall;
  jest.spyOn(wall, 'submitPost').mockImplementationOnce(async (post) => {
    if (arrives) await submitPost(post);
    throw new ApiFailure('timeOut');
  });
}

test('a text of at most 300 characters goes once, trimmed', async () => {
  await open();
  fireEvent.changeText(field(), '   ');
  expect(screen.getByRole('button', { name: 'Post' })).toBeDisabled();
  fireEvent.changeText(field(), `${'x'.repeat(299)} `);
  fireEvent.changeText(field(), `${'x'.repeat(299)}  `);
  expect(lastAlert()?.title).toBe('Maximum character reached');

  const button = screen.getByRole('button', { name: 'Post' });
  fireEvent.press(button);
  fireEvent.press(button);
  await quiet();
  expect(await remote.bodies(POST)).toEqual([{ content: 'x'.repeat(299), attachments: [] }]);
  expect(shownRoute().name).toBe('Home');
});

test('five photos come back in the order of their choice, and a sixth is refused', async () => {
  await open();
  await pick('Photo');
  fireEvent(tile(3), 'longPress');
  for (const number of [1, 2, 6, 5, 4]) fireEvent.press(tile(number));
  expect(toasts()).toEqual(['Sorry! You can only upload 5 photos']);
  await press('आगे बढ़ें');
  await press('Post');
  const attachments = [...'cabfe'].map((name) => ({ type: 'image', url: stored(name), meta: {} }));
  expect(await remote.bodies(POST)).toEqual([{ content: '_blank', attachments }]);
});

test('a double tap hands one photo back; only media of another kind are deleted', async () => {
  await open({ postImageUri: await capture() });
  await pick('Photo');
  const photo = tile(2);
  act(() => [1, 2].forEach(() => fireEvent.press(photo)));
  await quiet();
  expect(shownRoute().name).toBe('NayaPost');
  expect(await deleted()).toEqual([]);

  await pick('Video');
  await insertFromKeyboard('smile.gif');
  expect(await deleted()).toEqual([{ filename: stored('b') }, { filename: stored('clip') }]);
});

test('an upload without an address leaves the earlier media', async () => {
  const postImageUri = await capture();
  await open({ postImageUri, createdFromTemplate: true });
  expect(uploads()).toHaveBeenCalledWith({ uri: postImageUri, type: 'image/x-png', name: 'Image' });
  uploads().mockResolvedValueOnce({ status: 200, data: {} });
  await insertFromKeyboard('smile.gif');
  await press('Post');
  expect(await deleted()).toEqual([]);
  expect(await remote.bodies(POST)).toMatchObject([
    { attachments: [{ type: 'image', url: stored('Image') }], created_from_template: true },
  ]);
});

test('nothing else is taken or sent while something uploads', async () => {
  await open();
  fireEvent.changeText(field(), 'Hello');
  uploads().mockReturnValueOnce(new Promise(() => {}));
  await pick('Video');
  await insertFromKeyboard('smile.gif');
  expect(uploadFormOf).toHaveBeenCalledTimes(1);
  for (const name of ['Camera', 'Post'])
    expect(screen.getByRole('button', { name })).toBeDisabled();
});

test.each([
  'file:///data/app/storage',
  'file:///sdcard/Download/ReactNative-snapshot-image1.jpg',
  'data:image/jpeg;base64,AAAA',
  stored('a'),
])('a link cannot upload %s', async (postImageUri) => {
  await open({ postImageUri });
  expect(uploadFormOf).not.toHaveBeenCalled();
});

/** The post arrives, but neither its answer nor the service's word on it comes back. */
async function loseTrackOfPost() {
  loseNextAnswer({ arrives: true });
  await remote.fail('GET', OWN_POSTS);
  await press('Post');
  expect(lastAlert()?.message).toBe('Failed to upload your post');
}

test('a post whose answer was lost is looked for before it is sent again', async () => {
  await open();
  fireEvent.changeText(field(), 'Rice for 200');
  await loseTrackOfPost();
  await press('Post');
  expect(shownRoute().name).toBe('Home');
  expect(toasts()).toEqual([expect.stringMatching(/^Your post is uploaded/)]);
  expect(await remote.bodies(POST)).toHaveLength(1);
});

test('what has changed since a lost post that stands stays, and can be posted', async () => {
  await open();
  await pick('Video');
  fireEvent.changeText(field(), 'Rice for 200');
  await loseTrackOfPost();

  fireEvent.changeText(field(), 'Rice for 220');
  fireEvent.press(screen.getByRole('button', { name: 'Remove the video' }));
  await press('Post');
  expect(field()).toHaveDisplayValue('Rice for 220');
  expect(toasts()).toEqual([expect.stringMatching(/without your latest.*is uploaded/)]);

  await press('Post');
  expect(shownRoute().name).toBe('Home');
  const posts = remote.ledger.open(wallBook).posts.slice(-2);
  expect(posts).toMatchObject([
    { content: 'Rice for 200', attachments: [{ url: stored('clip') }] },
    { content: 'Rice for 220', attachments: [] },
  ]);
  expect(await deleted()).toEqual([]);
});

test('a post refused after its composer has gone waits for the same leader’s next one', async () => {
  await open();
  await pick('Video');
  fireEvent.changeText(field(), 'New stock');
  await remote.answer({ method: 'POST', path: POST, status: 500, delayMs: 200 });
  fireEvent.press(screen.getByRole('button', { name: 'Post' }));
  act(() => void NavigationService.goBack());
  await quiet();
  expect(lastAlert()?.message).toBe('Failed to upload your post');

  for (const [phone_number, text] of [
    [leaderPhones.feePaid, ''],
    [leaderPhones.approved, 'New stock'],
  ]) {
    await act(async () => void (await remote.signIn({ phone_number, language: 'en' })));
    act(() => NavigationService.navigate('NayaPost'));
    await quiet();
    expect(field()).toHaveDisplayValue(text!);
    if (!text) act(() => void NavigationService.goBack());
  }
  await press('Post');
  expect(await remote.bodies(POST)).toMatchObject([{}, { attachments: [{ type: 'video' }] }]);
});

test.each([
  ['', 'First'],
  ['Second', 'Second'],
])('a post refused while the next composer holds "%s" leaves "%s" there', async (typed, held) => {
  await open();
  fireEvent.changeText(field(), 'First');
  await remote.answer({ method: 'POST', path: POST, status: 500, delayMs: 400 });
  fireEvent.press(screen.getByRole('button', { name: 'Post' }));
  act(() => void NavigationService.goBack());
  act(() => NavigationService.navigate('NayaPost'));
  fireEvent.changeText(field(), typed);
  await quiet();
  expect(lastAlert()?.message).toBe('Failed to upload your post');
  expect(field()).toHaveDisplayValue(held);
});

test('a refused post that she leaves is there at each visit until it is posted', async () => {
  await open();
  fireEvent.changeText(field(), 'Rice for 200');
  await remote.fail('POST', POST, 500);
  await press('Post');
  fireEvent.changeText(field(), 'Rice for 220');
  const revisit = async (params = {}) => {
    act(() => void NavigationService.goBack());
    act(() => NavigationService.navigate('NayaPost', params));
    await quiet();
  };
  await revisit();
  await revisit({ postImageUri: await capture() });
  expect(field()).toHaveDisplayValue('');
  await revisit();
  expect(field()).toHaveDisplayValue('Rice for 220');

  await press('Post');
  act(() => NavigationService.navigate('NayaPost'));
  expect(field()).toHaveDisplayValue('');
});

test('an older post with the same text is not taken for the lost one', async () => {
  addPost(remote.ledger.open(wallBook), 5001, { content: 'Good morning', attachments: [] });
  await open();
  fireEvent.changeText(field(), 'Good morning');
  loseNextAnswer({ arrives: false });
  await press('Post');
  expect(field()).toHaveDisplayValue('Good morning');
  await press('Post');
  expect(await remote.bodies(POST)).toHaveLength(1);
});
