import { everyStop } from '../../testing/visits';
import { familyRoutes } from './families';

// A route without one would show the apology under its own name, and pass every walk.
test('every route has its screen', () => {
  expect(everyStop.map(({ route }) => route).filter((route) => !familyRoutes[route])).toEqual([]);
});
