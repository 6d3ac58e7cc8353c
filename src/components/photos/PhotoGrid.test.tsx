import { act, fireEvent, screen } from '@testing-library/react-native';

import { uploadMediaImage } from '@/api/media';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';

import { lastAlert, pressInAlert, toasts } from '../../../testing/feedback';
import { renderWithStore } from '../../../testing/render';
import { ImageUploadGrid } from './ImageUploadGrid';
import { PhotoGrid } from './PhotoGrid';

jest.mock('@/api/media');
jest.mock('@/platform/uploadForm', () => ({ uploadFormOf: async () => ({}) }));

const FAILED = 'error with uploading image';
const photo = { uri: 'file:///a', name: 'a.jpg', type: 'image/jpeg', pickedType: 'image/jpeg' };

let uploads: { answer: (data: object) => void; fail: (error: Error) => void }[];
const onSubmit = jest.fn();
const onUploadingChange = jest.fn();

beforeEach(() => {
  uploads = [];
  onSubmit.mockClear();
  onUploadingChange.mockClear();
  jest.spyOn(permissions, 'check').mockResolvedValue(true);
  jest.spyOn(photos, 'pick').mockResolvedValue({ kind: 'photo', photo });
  jest.spyOn(photos, 'discard').mockReturnValue();
  jest.mocked(uploadMediaImage).mockImplementation(
    () =>
      new Promise((resolve, fail) => {
        uploads.push({ answer: (data) => resolve({ status: 200, data }), fail });
      }),
  );
});

const grid = (isHidden = false) => (
  <ImageUploadGrid {...{ onSubmit, onUploadingChange, isHidden }} />
);
const pressAdd = () => act(async () => fireEvent.press(screen.getByText('फोटो डालें')));
const tiles = () => screen.queryAllByLabelText('फोटो हटाएं');
const finish = (place: number, url?: string) => act(async () => uploads[place]?.answer({ url }));

async function addPhotos(count: number) {
  for (let added = 0; added < count; added++) {
    await pressAdd();
    await pressInAlert('गैलरी से');
  }
}

test('replies find their photos in any order, and only finished ones are reported', async () => {
  await renderWithStore(grid());
  await addPhotos(4);
  expect(screen.queryByText('फोटो डालें')).toBeNull();

  await finish(1, 'B');
  fireEvent.press(tiles()[2]!);
  await finish(2, 'removed meanwhile');
  await finish(0, 'A');
  expect(onUploadingChange.mock.calls.flat()).toEqual([true]);
  await finish(3, 'D');

  expect(onSubmit.mock.calls.flat()).toEqual([['B'], ['B'], ['A', 'B'], ['A', 'B', 'D']]);
  expect(onUploadingChange.mock.calls.flat()).toEqual([true, false]);
  expect(screen.getByText('फोटो डालें')).toBeTruthy();
});

test('a failed upload, one without an address and an error of the picker leave a toast, and no tile', async () => {
  await renderWithStore(grid());
  await addPhotos(2);
  await act(async () => uploads[0]?.fail(new Error('Offline')));
  await finish(1);
  jest.mocked(photos.pick).mockResolvedValueOnce({ kind: 'failed', message: 'No camera' });
  jest.mocked(photos.pick).mockResolvedValueOnce({ kind: 'cancelled' });
  await addPhotos(2);

  expect(toasts()).toEqual([FAILED, FAILED, FAILED]);
  expect(tiles()).toHaveLength(0);
  expect(onSubmit).not.toHaveBeenCalled();
  expect(onUploadingChange).toHaveBeenLastCalledWith(false);
});

test('photos outlive hiding, but a reply that finds no grid is dropped', async () => {
  await renderWithStore(grid());
  await addPhotos(2);
  screen.rerender(grid(true));
  await finish(0, 'A');
  screen.rerender(grid());
  expect(tiles()).toHaveLength(2);

  screen.unmount();
  await finish(1, 'B');
  expect(onSubmit.mock.calls.flat()).toEqual([['A']]);
  expect(onUploadingChange).toHaveBeenLastCalledWith(false);
});

test('with one of the permissions refused, the add tile shows nothing', async () => {
  jest.mocked(permissions.check).mockResolvedValue(false);
  jest
    .spyOn(permissions, 'request')
    .mockImplementation(async (name) => (name === 'camera' ? 'granted' : 'never_ask_again'));
  await renderWithStore(grid());
  await pressAdd();
  expect([lastAlert(), toasts()]).toEqual([undefined, []]);
});

test('a grid can ask for the permission after the question, and take fewer photos', async () => {
  await renderWithStore(
    <PhotoGrid
      heading={null}
      limit={1}
      size={{ maxHeight: 2048 }}
      mayPick={async (source) => source === 'gallery'}
      upload={uploadMediaImage}
      failureText={FAILED}
      onChange={onSubmit}
    />,
  );
  await pressAdd();
  await pressInAlert('कैमरे से');
  await addPhotos(1);
  await pressAdd();

  expect(jest.mocked(photos.pick).mock.calls).toEqual([[{ source: 'gallery', maxHeight: 2048 }]]);
  expect(toasts()).toEqual(['Can upload only upto 1 images']);
});
