import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, StatusBar } from 'react-native';

import { PicturesWait } from '@/components/ui/pictures/picturesWait';
import { t } from '@/i18n';

import { renderWithStore } from '../../../testing/render';
import { lastVideo } from '../../../testing/video';
import { ControlledVideoPlayer } from './ControlledVideoPlayer';
import { VideoElement } from './VideoElement';
import { VideoModal } from './VideoModal';
import { VideoPlayer } from './VideoPlayer';
import { VideoWindow } from './VideoWindow';

const LINK = 'https://videos.example/first-order.mp4';
const control = (name: string) => screen.queryByLabelText(t(`components/Video/${name}`));
const press = (name: string) => fireEvent.press(control(name)!);
const pressBackKey = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

afterEach(() => jest.useRealTimers());

async function showControls(duration: number, time: number) {
  const reports = { pausedEventTrack: jest.fn(), resumedEventTrack: jest.fn() };
  await renderWithStore(<VideoPlayer videoLink={LINK} {...reports} />);
  jest.useFakeTimers();
  const video = lastVideo();
  video.load(duration);
  video.reach(time);
  press('controls');
  return { ...reports, player: video.player };
}

test('a video loads only its first picture until it plays, and nothing in a row that is far', async () => {
  const film = (isFar: boolean, paused: boolean) => (
    <PicturesWait value={isFar}>
      <VideoElement videoLink={LINK} paused={paused} />
    </PicturesWait>
  );
  render(film(true, true));
  expect(lastVideo().player.source).toBeNull();

  screen.rerender(film(false, true));
  const { player } = lastVideo();
  expect(player).toMatchObject({
    source: LINK,
    bufferOptions: { preferredForwardBufferDuration: 0.5 },
  });
  screen.rerender(film(false, false));
  expect(player).toMatchObject({ playing: true, bufferOptions: {} });
});

test.each([
  ['skipForward', 10, 25, 'pause'],
  ['skipForward', 50, 60, 'playAgain'],
  ['skipBack', 10, 0, 'pause'],
  ['playAgain', 59.5, 1, 'pause'],
])('%s at %p s of 60 leads to %p s and offers %s', async (button, from, to, face) => {
  const { player } = await showControls(60, from);
  press(button);

  expect(player).toMatchObject({ currentTime: to, playing: true });
  expect(control(face)).not.toBeNull();
});

test('the main button pauses and resumes, and reports a pause both times', async () => {
  const { player, pausedEventTrack, resumedEventTrack } = await showControls(60, 5);
  press('pause');
  expect(player.playing).toBe(false);
  press('play');

  expect(player.playing).toBe(true);
  expect(pausedEventTrack).toHaveBeenCalledTimes(2);
  expect(resumedEventTrack).not.toHaveBeenCalled();
});

test('a drag on the seek bar holds the video, moves it and lets it go on', async () => {
  const { player, resumedEventTrack } = await showControls(60, 5);
  const bar = screen.getByRole('slider');
  act(() => void bar.props.onLayout({ nativeEvent: { layout: { width: 300 } } }));
  act(() => void bar.props.onResponderGrant({ nativeEvent: { pageX: 70, locationX: 50 } }));
  act(() => void bar.props.onResponderMove({ nativeEvent: { pageX: 170 } }));
  expect(player).toMatchObject({ currentTime: 30, playing: false });

  act(() => void bar.props.onResponderRelease());
  expect(player.playing).toBe(true);
  expect(resumedEventTrack).toHaveBeenCalledTimes(1);
});

test('for a post, a drag holds a video that was paused before', async () => {
  await renderWithStore(<ControlledVideoPlayer videoLink={LINK} dragAlwaysPauses />);
  lastVideo().load(60);
  press('controls');
  press('pause');
  const bar = screen.getByRole('slider');
  act(() => void bar.props.onResponderGrant({ nativeEvent: { pageX: 70, locationX: 50 } }));
  expect(lastVideo().player.playing).toBe(false);
  act(() => void bar.props.onResponderRelease());
  expect(lastVideo().player.playing).toBe(true);
});

test('the controls hide five seconds after they were first shown', async () => {
  await showControls(60, 5);
  fireEvent.press(screen.getByTestId('video-shade'));
  expect(control('pause')).toBeNull();
  act(() => jest.advanceTimersByTime(3000));
  press('controls');
  act(() => jest.advanceTimersByTime(1999));
  expect(control('pause')).not.toBeNull();

  act(() => jest.advanceTimersByTime(1));
  expect(control('pause')).toBeNull();
});

test('the closing button comes only at the end of a video that has a length', async () => {
  const setShow = jest.fn();
  await renderWithStore(<VideoModal show setShow={setShow} video_link={LINK} hideCloseIcon />);
  const video = lastVideo();
  video.end();
  expect(screen.queryByText('Close')).toBeNull();
  video.load(30);
  video.reach(29.8);
  expect(screen.queryByText('Close')).toBeNull();
  expect(screen.queryByLabelText(t('common/close'))).toBeNull();

  video.end();
  fireEvent.press(screen.getByText('Close'));
  expect(setShow).toHaveBeenCalledWith(false);
});

test.each([
  [undefined, 1],
  [false, 0],
])('with closesOnBack %p the back key closes the window %p times', async (closesOnBack, times) => {
  const onClose = jest.fn();
  await renderWithStore(<VideoWindow visible {...{ onClose, closesOnBack }} video_link={LINK} />);
  pressBackKey();
  expect(onClose).toHaveBeenCalledTimes(times);
});

test('the status bar is back when the window goes with its screen', async () => {
  const setHidden = jest.spyOn(StatusBar, 'setHidden');
  await renderWithStore(<VideoWindow visible onClose={() => {}} video_link={LINK} />);
  screen.unmount();
  expect(setHidden.mock.calls).toEqual([[false]]);
});
