import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { t } from '@/i18n';

import { openRoutes, renderScreen } from '../../../testing/screen';

const imageList = ['a', 'b', 'c'].map((name) => ({
  url: `https://img.example/${name}.jpg`,
  uri: `file:///${name}.jpg`,
}));
const button = (name: string) => screen.queryByLabelText(t(`screens/ImageModal/${name}`));

test.each([
  [2, [], 2],
  [5, [], 0],
  [-1, [], 0],
  ['1', ['next'], 2],
  [2, ['previous', 'previous', 'next'], 1],
])('opened at %p, after %j, delete reports %p and closes', async (imageIndex, steps, index) => {
  // The navigator warns of a callback among the parameters, which matters only to a stored state.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const deleteImageCallback = jest.fn();
  await renderScreen('ImageModal', { params: { imageList, imageIndex, deleteImageCallback } });
  steps.forEach((step) => fireEvent.press(button(step)!));
  expect([!!button('previous'), !!button('next')]).toEqual([index > 0, index < 2]);
  fireEvent.press(button('delete')!);

  expect(deleteImageCallback.mock.calls).toEqual([[index]]);
  expect(openRoutes()).toEqual(['Home']);
});

test.each([
  [null, 'https://img.example/a.jpg'],
  [false, 'file:///a.jpg'],
])('with is_remote %p it shows %s', async (is_remote, uri) => {
  await renderScreen('ImageModal', { params: { imageList, is_remote } });
  expect(screen.UNSAFE_getAllByType(CachedImage)[0]?.props.source).toEqual({ uri });
});

test('a tap on the picture hides the buttons and the next one brings them back', async () => {
  await renderScreen('ImageModal', { params: { imageList, deleteImageCallback: 'from a link' } });
  const picture = screen.getByLabelText(t('screens/ImageModal/picture', { number: 1, count: 3 }));
  fireEvent.press(picture);
  expect(screen.getAllByRole('button')).toHaveLength(1);

  fireEvent.press(picture);
  expect(button('next')).not.toBeNull();
  expect(button('delete')).toBeNull();
});

test.each([[undefined], ['a,b'], [[]]])(
  'with the list %p it goes back at once',
  async (imageList) => {
    await renderScreen('ImageModal', { params: { imageList } });
    await waitFor(() => expect(openRoutes()).toEqual(['Home']));
  },
);
