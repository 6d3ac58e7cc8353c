import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Animated } from 'react-native';

import * as pages from '@/api/pages';
import type { CmsEntity } from '@/api/records/entity';
import { setTeamLeaderDetails } from '@/store/slices/auth';

import { outbox } from './outbox';
import { renderScreen } from './screen';

/** Every other animation is shorter. */
const SHORTEST_STORY_MS = 2000;

const { timing } = Animated;

type Run = { duration?: number; finish: () => void };

/** The test phone ends every animation at once: the progress bars wait for the test instead. */
function holdBars() {
  const running = new Set<Run>();
  jest.spyOn(Animated, 'timing').mockImplementation((value, config) => {
    if (Number(config.duration) < SHORTEST_STORY_MS) return timing(value, config);
    const run: Run = { duration: config.duration, finish() {} };
    return {
      start(end) {
        run.finish = () => end?.({ finished: true });
        running.add(run);
      },
      stop: () => running.delete(run),
      reset() {},
    };
  });
  return {
    /** The duration of the bar that runs; nothing while it stands. */
    runningBar: () => [...running][0]?.duration,
    finishBar: () => act(async () => [...running][0]?.finish()),
  };
}

/** Opens the viewer on lists with the ids 1, 2, … Nothing fails to load; a text is the reply. */
export async function openStories(lists: (CmsEntity[] | string | undefined)[], list_position = 0) {
  const bars = holdBars();
  jest.spyOn(pages, 'getCMSEntityById').mockImplementation(async ({ id }) => {
    const list_items = lists[Number(id) - 1];
    if (!list_items) throw new Error('No answer.');
    if (typeof list_items === 'string') return { status: 200, data: list_items as never };
    return { status: 200, data: { cms_item_id: id, pl_title: `List ${id}`, list_items } };
  });
  const store = await renderScreen('Story', {
    params: { cmsIds: lists.map((_, index) => ({ id: String(index + 1) })), list_position },
    after: [setTeamLeaderDetails({ name: 'Sunita', language: 'en' })],
  });
  await waitFor(() => screen.getByTestId('story-cube'));
  return { store, ...bars };
}

export const pressButton = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

export const payloadsOf = (event: string) =>
  outbox('event').flatMap(({ name, payload }) =>
    name === event ? [payload as Record<string, unknown>] : [],
  );
