import { act } from '@testing-library/react-native';

import { NavigationService } from '@/routes/NavigationService';

import { renderScreen } from '../../../../testing/screen';
import { lastVideo } from '../../../../testing/video';
import { ChatBubbleRow } from './ChatBubbleRow';

const item = { audio_link: 'https://cdn.example/hello.mp3', cms_item_id: 7 };
const onVideoEnd = jest.fn();
const Message = () => <ChatBubbleRow item={item} onVideoEnd={onVideoEnd} />;

test('a spoken message reports its end once', async () => {
  await renderScreen('PLFlow', { draw: Message });
  const sound = lastVideo();
  sound.end();
  sound.end();
  expect(onVideoEnd.mock.calls).toEqual([[7, true]]);
});

test('a spoken message falls silent when its screen is covered', async () => {
  await renderScreen('PLFlow', { draw: Message });
  expect(lastVideo().player.playing).toBe(true);
  act(() => NavigationService.push('Search'));
  expect(lastVideo().player.playing).toBe(false);
});
