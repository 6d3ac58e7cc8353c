import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { withLocalService } from '../../testing/service';

const remote = withLocalService();

type Operation = (...values: unknown[]) => Promise<unknown>;

/** No screen leads to these, so the service has no room for them. */
const NEVER_CALLED = ['editUserFundAccount', 'getHomePage', 'reopenTicket'];

/** Their address comes from a reply or from a setting. */
const WITHOUT_PATH = ['postActionCall', 'uploadMediaImage'];

/** Stands for an id as well as for a record, with the fields that paths are made of. */
const SAMPLE = {
  id: 1,
  orderId: 1,
  pollId: 1,
  category_url: 'food',
  subtype: 'cart',
  type: 'accept',
  toString: () => '1',
};

const holdsOperations = (file: string) =>
  /^\w+\.ts$/.test(file) && readFileSync(join(__dirname, file), 'utf8').includes("from './client'");

const operations = readdirSync(__dirname)
  .filter(holdsOperations)
  .flatMap((file) => Object.entries(jest.requireActual<object>(`./${file}`)))
  .filter((entry): entry is [string, Operation] => typeof entry[1] === 'function')
  .filter(([name]) => !WITHOUT_PATH.includes(name));

test('the local service knows every operation that the app calls', async () => {
  const unknown: string[] = [];
  for (const [name, operation] of operations) {
    await remote.reset();
    await operation(SAMPLE, [SAMPLE]).catch(() => {});
    const [request] = await remote.requests();
    if (!request || request.status === 501) unknown.push(name);
  }
  expect(unknown.sort()).toEqual(NEVER_CALLED);
});
