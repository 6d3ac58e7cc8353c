import { type BrowserContext, test as base } from '@playwright/test';

import { phoneScreen } from '../../scripts/chromium';
import { remoteControl } from '../../service/remote';
import { type RunningService, startService } from '../../service/server';
import { watchOver } from '../phone';

type Shared = { service: RunningService; browserProfile: BrowserContext };

/**
 * The walk has hundreds of starts. Those of one worker share a service, reset for each screen, and a
 * browser's cache: so the app's scripts are read and compiled once, not for each test.
 */
export const test = base.extend<{ running: RunningService }, Shared>({
  service: [
    async ({}, use) => {
      const service = await startService({ port: 0 });
      await use(service);
      await service.stop();
    },
    { scope: 'worker' },
  ],
  browserProfile: [
    async ({ browser }, use) => {
      const profile = await browser.newContext({
        ...phoneScreen,
        viewport: { width: 360, height: 640 },
      });
      await use(profile);
      await profile.close();
    },
    { scope: 'worker' },
  ],
  async page({ browserProfile }, use) {
    const page = await browserProfile.newPage();
    await use(page);
    await page.close();
  },
  async running({ page, service }, use) {
    await remoteControl(service.origin).reset();
    await watchOver(page, service, () => use(service));
  },
});
