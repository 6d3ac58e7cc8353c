import { expect, type Page, test as base } from '@playwright/test';

import { type RemoteControl, remoteControl } from '../service/remote';
import { type RunningService, startService } from '../service/server';
import { pressAsPeopleDo } from './press';

type Opening = {
  /** Signs in as the leader with this number. */
  as?: string;
  /** Fields laid over that leader's record first. */
  record?: object;
  link?: string;
  /** Lets the day's offers pop up over Home. Other journeys find none, and needn't close them. */
  popUps?: boolean;
};

export const NO_POP_UPS = {
  method: 'GET',
  path: '/leader/banners',
  body: { data: [] },
  times: 1000,
};

/** In place of a script. Any other page would raise an error, on which the journey fails. */
export const HOTSPOT_PAGE = { contentType: 'text/html', body: '<!-- Please sign in. -->' };

/** A screen on its way in or out. A story's cube turns, too. */
export const slidingScreen = (page: Page) =>
  page
    .locator('[style*="px) translateX("]')
    .and(page.locator(':not([style*="translateX(0px) translateX("], [style*="rotate"])'))
    .first();

async function openApp(page: Page, service: RemoteControl, opening: Opening) {
  const { as, record, link, popUps } = opening;
  if (!popUps) await service.answer(NO_POP_UPS);
  if (as) {
    const token = await service.setLeader(as, record);
    await page.goto(`${service.origin}/app/version.json`);
    // The link that starts the app is read before the user sync: only a returning leader counts.
    const stored = link ? await service.storedSession(token) : { user_token: token };
    await page.evaluate((texts) => void Object.assign(localStorage, texts), stored);
  }
  await page.goto(`${service.origin}/app/${link ? `?link=${encodeURIComponent(link)}` : ''}`);
  await expect(page.locator('#splash')).toHaveCount(0);
  // On a first visit the texts change their widths once more, and what lies beside them moves.
  await page.evaluate(() => document.fonts.ready.then(() => {}));
}

type Fixtures = {
  running: RunningService;
  service: RemoteControl;
  open: (opening?: Opening) => Promise<void>;
};

async function unknownOperations({ origin }: RunningService) {
  const requests = await remoteControl(origin).requests();
  return requests.filter(({ status }) => status === 501).map((one) => `${one.method} ${one.path}`);
}

/** A journey fails on an uncaught error, and on a call that the service doesn't know. */
export async function watchOver(page: Page, running: RunningService, journey: () => Promise<void>) {
  const uncaught: string[] = [];
  page.on('pageerror', (error) => uncaught.push(error.stack ?? error.message));
  await journey();
  expect([...uncaught]).toEqual([]);
  const unknown = await unknownOperations(running);
  expect(unknown, 'operations that the local service lacks').toEqual([]);
}

/** Every journey has a service of its own on its first day. */
export const test = base.extend<Fixtures>({
  async running({ page }, use) {
    const running = await startService({ port: 0 });
    pressAsPeopleDo(page);
    // A tap on what still slides can miss, so each waits until the screens stand.
    await page.addLocatorHandler(slidingScreen(page), async () => {});
    await watchOver(page, running, () => use(running)).finally(running.stop);
  },
  service: ({ running }, use) => use(remoteControl(running.origin)),
  open: ({ page, service }, use) => use((opening = {}) => openApp(page, service, opening)),
});

export { expect };
