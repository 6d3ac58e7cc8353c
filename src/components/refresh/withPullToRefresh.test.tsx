/*
 * Draws a bare refresh control under a route, calls its handler as a pull would, and reads its
 * props back to see whether the wrapper still shows the pull. The route's name decides what is
 * reloaded, so the two tests differ in little but the name they open.
 */
import { act, screen } from '@testing-library/react-native';

import { getAllUsersFailure } from '@/store/slices/leader';

import { renderScreen } from '../../../testing/screen';
import { RefreshControl } from './RefreshControl';
import { type PullToRefreshProps, withPullToRefresh } from './withPullToRefresh';

function List({ isPulled, pulledFunc }: PullToRefreshProps) {
  return <RefreshControl refreshing={isPulled} onRefresh={() => pulledFunc(undefined, true)} />;
}

const draw = withPullToRefresh(List);
const control = () => screen.UNSAFE_getByType(RefreshControl).props;

test("a pull lasts until its route's reload has ended, also in failure", async () => {
  const store = await renderScreen('Customers', { draw });
  act(() => void control().onRefresh());
  expect(control().refreshing).toBe(true);

  // The failure ends the fetching just as an answer would, so the pull is over though no users
  // have arrived.
  act(() => void store.dispatch(getAllUsersFailure()));
  expect(control().refreshing).toBe(false);
});

test('a pull on a route with nothing to reload ends at once', async () => {
  await renderScreen('Passbook', { draw });
  act(() => void control().onRefresh());
  expect(control().refreshing).toBe(false);
});
