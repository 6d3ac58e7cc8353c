import { fireEvent, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { t } from '@/i18n';

import { outbox } from '../../../testing/outbox';
import { renderWithStore } from '../../../testing/render';
import { getYoutubeVideoId } from './youtube';
import { YoutubePlayer } from './YoutubePlayer';

const ID = 'v1b2C3d4E_-';
const PLAYED = { name: 'Video Played', payload: { video_name: 'First order' } };

test.each([
  [`https://youtu.be/${ID}?si=abv/cd`, ID],
  [`https://www.youtube.com/watch?v=${ID}&t=4`, ID],
  [`https://www.youtube.com/watch?feature=share&v=${ID}#top`, ID],
  [`https://www.youtube.com/embed/${ID}`, ID],
  [`https://www.youtube.com/v/${ID}`, ID],
  [`https://www.youtube.com/u/1/${ID}`, ID],
  [`https://www.youtube.com/watch?v=${ID}x`, false],
  [`https://www.youtube.com/watch?rv=${ID}`, false],
  [`https://videos.example/${ID}`, false],
  ['https://youtu.be/"><script>a', false],
  [undefined, false],
])('the video of %s is %s', (link, id) => {
  expect(getYoutubeVideoId(link)).toBe(id);
});

test('in a page it plays at a press, is covered again at the end and reports once', async () => {
  await renderWithStore(<YoutubePlayer title_ref="First order" video_link={`youtu.be/${ID}`} />);
  const playButton = () => screen.queryByLabelText(t('components/Video/play'));
  const hear = (message: object) =>
    fireEvent(screen.UNSAFE_getByType(WebView), 'message', {
      nativeEvent: { data: JSON.stringify(message) },
    });
  expect(outbox('event')).toEqual([]);

  fireEvent.press(playButton()!);
  expect(screen.UNSAFE_getByType(WebView).props.source.html).toMatch(`/embed/${ID}?`);
  hear({ event: 'infoDelivery', info: { playerState: 1 } });
  expect(playButton()).toBeNull();
  hear({ event: 'infoDelivery', info: { playerState: 0 } });
  fireEvent.press(playButton()!);

  expect(outbox('event')).toEqual([PLAYED]);
});

test('alone in a window it reports as soon as it shows, and has no full screen', async () => {
  await renderWithStore(
    <YoutubePlayer title_ref="First order" video_link={`youtu.be/${ID}`} inline={false} />,
  );
  expect(outbox('event')).toEqual([PLAYED]);
  expect(screen.UNSAFE_getByType(WebView).props.source.html).toMatch('autoplay=0&fs=0');
});
