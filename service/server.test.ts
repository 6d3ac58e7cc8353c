/*
 * Runs the real service on a free port and talks to it over HTTP: restart and reset, planned
 * answers, refused requests and a port already taken. Each test gets its own service, started
 * before and stopped after it, while the ledger file is the same for all of them.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import axios from 'axios';

import { remoteControl } from './remote';
import { type RunningService, startService } from './server';

/**
 * Made once in a fresh temporary folder, so runs do not meet each other's data. What one test
 * saves is still there for the next.
 */
const ledgerFile = path.join(mkdtempSync(path.join(tmpdir(), 'ledger-')), 'ledger.json');
let service: RunningService;

beforeEach(async () => {
  service = await startService({ port: 0, ledgerFile });
});
afterEach(() => service.stop());

/**
 * `validateStatus: null` makes axios return any status instead of throwing, so refusals can be
 * checked like other answers. `proxy: false` keeps proxy settings of the machine from rerouting
 * the calls.
 */
const ask = (address: string, headers = {}) =>
  axios.get(service.origin + address, { headers, proxy: false, validateStatus: null });

test('the ledger survives a restart, and a reset brings back the first day', async () => {
  await remoteControl(service.origin).setLeader('9876543210', { name: 'Meera' });
  await service.stop();
  // Assigned to the shared variable, so `afterEach` stops this second service and not the one
  // already stopped.
  service = await startService({ port: 0, ledgerFile });
  const meera = expect.objectContaining({ name: 'Meera' });
  expect((await ask('/_local/leaders')).data).toContainEqual(meera);

  await remoteControl(service.origin).reset();
  expect((await ask('/_local/leaders')).data).not.toContainEqual(meera);
});

test('a planned answer holds as often as asked, and an unknown operation answers 501', async () => {
  const remote = remoteControl(service.origin);
  await remote.answer({ path: 'leader/nothing', status: 429, times: 2 });
  // Three calls against an answer planned for two: the first two get 429 and the third falls
  // through to 501. The differing `page` shows that the query plays no part in the match.
  for (const page of [1, 2, 3]) await ask(`/api/leader/nothing?page=${page}`);

  expect(await remote.requests('/leader/nothing')).toMatchObject([
    { status: 429, query: { page: '1' } },
    { status: 429 },
    { status: 501 },
  ]);
});

// The slash is written as `%2F` because a plain `..` would be folded away while the URL is parsed
// and never reach the service. `%E0%A4` is a character cut short, which cannot be decoded.
test.each([
  ['another site', '/_local/requests', { Origin: 'https://evil.example' }, 403],
  ['a name that points here', '/_local/requests', { Host: 'evil.example' }, 403],
  ['a path out of the folder', '/app/..%2Fpackage.json', {}, 404],
  ['a malformed path', '/app/%E0%A4', {}, 400],
])('%s is refused', async (_what, address, headers, status) => {
  expect((await ask(address, headers)).status).toBe(status);
});

test('a port in use is one clear line', async () => {
  // The service from `beforeEach` already holds this port, so a second start on it must fail.
  const port = Number(service.origin.split(':').at(-1));
  await expect(startService({ port })).rejects.toThrow(`Port ${port} is in use`);
});
