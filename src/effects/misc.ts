/*
 * Keeps the ids of viewed stories on the device in step with the store. A view adds the store's
 * ids to the stored list; a restore sends the stored list into the store.
 */
import { call, put, select } from 'typed-redux-saga';

import type { Id } from '@/api/reply';
import { getData, setData } from '@/platform/storage';
import {
  hydrateViewedStories,
  selectViewedStories,
  updateViewedStories,
} from '@/store/slices/misc';

import { type EffectGroup, latest } from './handlers';

async function storedStories() {
  const stored = await getData<Id[]>('cmsViewedStories');
  // Anything but a list counts as nothing stored, so damaged data is overwritten by the next view.
  return Array.isArray(stored) ? stored : undefined;
}

function* storeViewedStories() {
  const stored = (yield* call(storedStories)) ?? [];
  // The slice's ids, not the action's: it also holds those of a run that this one has cancelled.
  const viewed = yield* select(selectViewedStories);
  // A `Set` keeps the first of equal ids, so stored ones stay in front.
  yield* call(() => setData('cmsViewedStories', [...new Set([...stored, ...viewed])]));
}

function* restoreViewedStories() {
  const stored = yield* call(storedStories);
  // This action also starts `storeViewedStories`, which writes the same ids back.
  if (stored) yield* put(updateViewedStories(stored));
}

export const miscWatchers: EffectGroup = [
  latest(updateViewedStories, storeViewedStories),
  latest(hydrateViewedStories, restoreViewedStories),
];
