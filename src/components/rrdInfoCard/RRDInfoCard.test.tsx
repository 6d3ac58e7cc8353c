/*
 * Puts an overview in the store, draws the card on Home and checks where a tap leads, when the
 * completion event goes out and how a failed load is repeated. The last test lets the card load
 * from the local service instead.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { RrdOverview } from '@/api/records/delivery';
import { rrdInfoWatchers } from '@/effects/rrdInfo';
import { setRRDInfo } from '@/store/slices/rrd';

import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { RRDInfoCard } from './RRDInfoCard';

const remote = withLocalService();

const HEADING = 'Your refund, pickup and delivery work';

beforeEach(() => remote.signIn({ language: 'en' }));

const show = (overviewData: RrdOverview) =>
  renderScreen('Home', { draw: RRDInfoCard, after: [setRRDInfo({ overviewData })] });

// Only pickups that are present with both counts at 0 lead to Refund. One completed pickup, or no
// pickup part at all, leads to DeliveryReturn, and a null status disables the card, so the route
// stays Home.
test.each<[RrdOverview, string]>([
  [{ status: 'pending', pickups_overview: { Total: 0, Completed: 0 } }, 'Refund'],
  [{ status: 'pending', pickups_overview: { Total: 0, Completed: 1 } }, 'DeliveryReturn'],
  [{}, 'DeliveryReturn'],
  [{ status: null }, 'Home'],
])('a tap with %j ends on %s', async (overview, name) => {
  await show(overview);
  fireEvent.press(screen.getByText(HEADING));
  expect(shownRoute().name).toBe(name);
});

test('"All markings done" goes out when the work turns completed, not at every reload', async () => {
  const store = await show({ status: 'completed' });
  // The overview shown first sends one event. Pending then arms the card again, so the next
  // completed sends the second, while the repeats send none.
  for (const status of ['completed', 'pending', 'completed', 'completed']) {
    act(() => void store.dispatch(setRRDInfo({ overviewData: { status } })));
  }
  const sent = outbox('event').filter(({ name }) => name === 'All markings done');
  expect(sent).toHaveLength(2);
});

test('after a refused first load it offers to try again', async () => {
  // No overview is put in the store here, so the status is still undefined when the load fails,
  // and that brings the button.
  await remote.fail('GET', '/leader/my-deliveries-v2/overview', 404);
  await renderScreen('Home', { draw: RRDInfoCard, effects: [rrdInfoWatchers] });
  await act(remote.quiet);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await act(remote.quiet);
  expect(screen.getByText('Refund : 2')).toBeOnTheScreen();
});
