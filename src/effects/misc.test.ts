/*
 * Checks how viewed stories are merged between the device and the store, starting from a given
 * stored value and ending with a look at both places.
 */
import { getData, setData } from '@/platform/storage';
import { hydrateViewedStories, updateViewedStories as viewed } from '@/store/slices/misc';

import { settle, startStore } from '../../testing/store';
import { miscWatchers } from './misc';

// In the first row 5 is both stored and newly viewed, yet is kept once: `[3, 5]` and `[5, 8]` give
// `[3, 5, 8]`.
test.each([
  ['new stories follow the stored ones', [3, 5], [viewed([5, 8])], [3, 5, 8], [5, 8]],
  ['a damaged list counts as none', 'three', [hydrateViewedStories(), viewed([4])], [4], [4]],
  ['two quick ones are both kept', [3], [viewed([4]), viewed([5])], [3, 4, 5], [4, 5]],
  ['the stored ones come back', [3, 5], [hydrateViewedStories()], [3, 5], [3, 5]],
  ['with none stored, none is written', undefined, [hydrateViewedStories()], undefined, []],
])('%s', async (_rule, before, actions, onDevice, inStore) => {
  await setData('cmsViewedStories', before);
  const { store } = await startStore(miscWatchers);
  // No waiting in between, so the second action cancels the first one's run before it has written.
  for (const action of actions) store.dispatch(action);
  await settle();

  expect(await getData('cmsViewedStories')).toEqual(onDevice);
  expect(store.getState().misc.viewedStories).toEqual(inStore);
});
