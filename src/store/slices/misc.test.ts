/*
 * Checks the `misc` cases whose result depends on the former state or on the exact payload.
 */
import { stateAfter } from '../../../testing/state';
import * as misc from './misc';

// The first action of the location rows moves the flag off its default, so an ignored second
// action would show.
test.each([
  [
    [misc.updateViewedStories([3, 5]), misc.updateViewedStories([8, 3, 8])],
    { viewedStories: [3, 5, 8] },
  ],
  [
    [misc.setShowLocationSearch(true), misc.setShowLocationSearch('yes')],
    { showLocationSearch: false },
  ],
  [
    [misc.setAskLocationInside(false), misc.setAskLocationInside(null)],
    { askLocationInside: true },
  ],
  [
    [misc.pauseAllVideoBanners(), misc.pauseAllVideoBanners(), misc.refetchOrderDetails()],
    { pauseAllVideoBanners: false, toggleOrderDetailsRefetch: true },
  ],
])('%j gives %j', (actions, expected) => {
  expect(stateAfter(...actions).misc).toMatchObject(expected);
});
