import { attributionClient } from '@/api/attribution';
import { apiClient, REPEATS } from '@/api/http';
import type { LeaderUser } from '@/api/records/leader';
import { connectApi } from '@/app/connectApi';
import { deliverToOutbox } from '@/platform/localService';
import { setText, USER_TOKEN } from '@/platform/storage';
import { forgetLeader } from '@/store/leaderMemory';
import { restoreToken, setTeamLeaderDetails } from '@/store/slices/auth';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { leaderByPhone } from '../service/neighbourhood/leaders';
import { remoteControl } from '../service/remote';
import { type RunningService, startService } from '../service/server';
import { settle, tellEveryStore } from './store';

const running = new Set<Promise<unknown>>();
const { request } = apiClient;

apiClient.request = ((config) => {
  const call = request(config).finally(() => running.delete(call));
  running.add(call);
  return call;
}) as typeof request;

/** Waits until every call has ended and its caller has gone on: also to see that nothing follows. */
async function quiet() {
  await settle();
  while (running.size > 0) {
    await Promise.allSettled(running);
    await settle();
  }
}

function controlOf({ origin, ledger }: RunningService) {
  const remote = remoteControl(origin);

  return {
    ...remote,
    /** The service's books, to set a scene or to see what a write did. */
    ledger,
    quiet,

    /** Signs in at the service, on the device and in the store: the approved leader by default. */
    async signIn(fields: LeaderUser = {}) {
      const phone = fields.phone_number ?? leaderPhones.approved;
      const token = await remote.setLeader(phone, fields);
      const leader: LeaderUser = JSON.parse(JSON.stringify(leaderByPhone(ledger, phone).record));
      await setText(USER_TOKEN, token);
      tellEveryStore(setTeamLeaderDetails(leader), restoreToken({ token }));
      return { token, leader };
    },

    /** Makes the next call of an operation fail, through all the client's repeats. */
    fail(method: string, path: string, status = 503, body: unknown = {}) {
      const times = method === 'GET' && status >= 500 ? 1 + REPEATS : 1;
      return remote.answer({ method, path, status, body, times });
    },

    /** Neither the next write to that path nor its immediate repeat gets an answer. */
    leaveUnanswered: (path: string) =>
      remote.answer({ method: 'POST', path, status: 504, body: {}, times: 2 }),

    /** The bodies that the app has sent to that path. */
    bodies: async (path: string) => (await remote.requests(path)).map(({ body }) => body),
  };
}

function point(client: typeof apiClient, baseURL: string) {
  // Tests see every repeat, but don't wait between them.
  Object.assign(client.defaults, { baseURL, proxy: false, 'axios-retry': { retryDelay: () => 0 } });
}

/**
 * At the top of a test file: `const remote = withLocalService()`. Each test gets a service of its
 * own on its first day, and the client talks to it and to whichever store the test starts.
 */
export function withLocalService() {
  const remote = {} as ReturnType<typeof controlOf>;
  let service: RunningService;
  let disconnect: () => void;

  beforeEach(async () => {
    forgetLeader();
    service = await startService({ port: 0 });
    point(apiClient, `${service.origin}/api`);
    point(attributionClient, `${service.origin}/api/applinks`);
    disconnect = connectApi();
    Object.assign(remote, controlOf(service));
    jest
      .mocked(deliverToOutbox)
      .mockImplementation((kind, fields) => remote.record({ ...fields, kind }).then(() => true));
  });

  afterEach(() => {
    disconnect();
    return service.stop();
  });

  return remote;
}
