import axios from 'axios';

import { leaderPhones } from '../../service/neighbourhood/leaderPhones';
import type { RunningService } from '../../service/server';
import { isNavigatorName, ROUTE_NAMES, type ScreenName } from '../../src/routes/tree';
import { familyVisits } from './families';
import type { Visit } from './types';

/** The kit's page is no part of the app, and `ModalScreen` has no screen. */
const NOT_VISITED: string[] = ['Kit', 'ModalScreen'];

export type Stop = Visit & { route: ScreenName; as: string | null };

/** Every screen of the app, each with the way to open it. */
export const everyStop: Stop[] = ROUTE_NAMES.filter(
  (name): name is ScreenName => !isNavigatorName(name) && !NOT_VISITED.includes(name),
).map((route) => ({ route, as: leaderPhones.approved, ...familyVisits[route] }));

export async function paramsOf(
  { params }: Stop,
  { origin, ledger }: Pick<RunningService, 'origin' | 'ledger'>,
  token = '',
) {
  if (typeof params !== 'function') return params;
  const api = axios.create({
    baseURL: `${origin}/api`,
    headers: { Authorization: token },
    proxy: false,
  });
  return params({
    origin,
    ledger,
    get: async (path) => (await api.get(path)).data,
    post: async (path, body = {}) => (await api.post(path, body)).data,
  });
}
