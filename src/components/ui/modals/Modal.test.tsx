/*
 * Checks when a modal's content is on screen while its own screen is covered and uncovered, and
 * while modals are held back. In the table, a flag in the store opens the window, navigation
 * covers its screen, and going back uncovers it. The last test drives the hold by rerendering one
 * scene.
 */
import { act, render, screen } from '@testing-library/react-native';
import { type ComponentType } from 'react';
import { Text } from 'react-native';

import { VideoWindow } from '@/components/video/VideoWindow';
import { navigationRef } from '@/routes/references';
import { useAppSelector } from '@/store/hooks';
import { selectAuth, showSuspensionModal } from '@/store/slices/auth';

import { renderScreen } from '../../../../testing/screen';
import { Modal } from './Modal';
import { HoldModals } from './modalHold';

const isShown = (text: string) => !!screen.queryByText(text, { includeHiddenElements: true });

const Sheet = ({ visible = true, name = 'window' }) => (
  <Modal visible={visible}>
    <Text>{name}</Text>
  </Modal>
);

const Video = ({ visible }: { visible: boolean }) => (
  <VideoWindow visible={visible} onClose={() => {}}>
    <Text>window</Text>
  </VideoWindow>
);

function Holder({ Window }: { Window: ComponentType<{ visible: boolean }> }) {
  return <Window visible={!!useAppSelector(selectAuth).showSuspensionModal} />;
}

/**
 * Binding fixes the props, so whatever the navigator passes comes second and is ignored.
 */
const screenWith = (Window: ComponentType<{ visible: boolean }>) => Holder.bind(null, { Window });

test.each<[string, ComponentType<{ visible: boolean }>, ('open' | 'cover')[], boolean]>([
  ['a sheet leaves with its screen', Sheet, ['open', 'cover'], false],
  ['a covered screen can open a sheet', Sheet, ['cover', 'open'], true],
  ['a video leaves with its screen', Video, ['open', 'cover'], false],
  ['a covered screen plays no video', Video, ['cover', 'open'], false],
])('%s, and it shows on the return', async (_rule, Window, order, showsMeanwhile) => {
  const store = await renderScreen('Home', { draw: screenWith(Window) });
  const steps = {
    open: () => void store.dispatch(showSuspensionModal(true)),
    cover: () => navigationRef.navigate('WebView' as never),
  };

  // Each step settles in its own `act`, because the order decides: a sheet that mounts on a
  // covered screen was never in view, and so is shown.
  for (const step of order) await act(async () => steps[step]());
  expect(isShown('window')).toBe(showsMeanwhile);
  await act(async () => navigationRef.goBack());
  expect(isShown('window')).toBe(true);
});

test('under a hold an open modal stays, and a further one waits for its end', () => {
  const scene = (isHeld: boolean, wantsSecond: boolean) => (
    <>
      <Sheet name="first" />
      <Sheet name="second" visible={wantsSecond} />
      {isHeld && <HoldModals />}
    </>
  );
  // The first sheet takes its turn during this render, before the layout effect of `HoldModals`
  // counts the hold. The second mounts one render later, finds the hold and draws nothing.
  render(scene(true, false));
  screen.rerender(scene(true, true));
  expect([isShown('first'), isShown('second')]).toEqual([true, false]);
  screen.rerender(scene(false, true));
  expect(isShown('second')).toBe(true);
});
