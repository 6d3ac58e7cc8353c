import AxeBuilder from '@axe-core/playwright';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { linkingConfig } from '../src/navigation/links/paths';
import { everyStop } from '../testing/visits';
import { expect, test } from './phone';
import { linkedPaths, oddLinksTo } from './walk/oddLinks';
import { ODD_REPLIES } from './walk/oddReplies';
import { Walker } from './walk/Walker';

const NAME_RULES = [
  'aria-command-name',
  'aria-input-field-name',
  'aria-tab-name',
  'aria-toggle-field-name',
  'button-name',
  'input-button-name',
  'label',
  'link-name',
  'select-name',
];

/** Writes that only note a visit, or that ask a question with a body. */
const HARMLESS_WRITES =
  /^\/(applinks|analytics)\/|^\/leader\/get-pzocx-near-pl-v3$|^\/wall\/v3\/community\/post-list$/;

const linkPatterns = new Map(linkedPaths(linkingConfig as object));

test.use({ viewport: { width: 360, height: 640 } });
test.describe.configure({ timeout: 600_000 });

async function unnamedControls({ page }: Walker) {
  const { violations } = await new AxeBuilder({ page }).withRules(NAME_RULES).analyze();
  return violations.flatMap(({ nodes }) => nodes.map(({ html }) => html));
}

/** Runs the step, and returns the requests that it caused. */
async function requestsDuring({ remote }: Walker, step: () => Promise<unknown>) {
  const before = (await remote.requests()).length;
  await step();
  return (await remote.requests()).slice(before);
}

async function tryOddReplies(walker: Walker, path: string, leadsHome: boolean) {
  const { page, stop } = walker;
  let mayBeOpenedAgain = false;

  for (const [name, answer] of Object.entries(ODD_REPLIES)) {
    const when = `GET ${path} answers ${name}`;
    let wasAsked = false;
    const answerOddly = () =>
      page.route(
        ({ pathname }) => pathname === `/api${path}`,
        (route) => {
          if (route.request().method() !== 'GET') return route.fallback();
          wasAsked = true;
          return answer(route);
        },
      );

    if (mayBeOpenedAgain) {
      await answerOddly();
      await walker.open();
    }
    // A screen that keeps what it has loaded asks only after a fresh start.
    if (!wasAsked) {
      await page.unrouteAll({ behavior: 'ignoreErrors' });
      if (!stop.isFirstScreen) await walker.start();
      await answerOddly();
      await (stop.isFirstScreen ? walker.start() : walker.open());
    }
    await walker.expectInOrder(when);
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    // It was not this screen's request, but a late one of the start.
    if (!wasAsked) return;
    if (!leadsHome) continue;
    mayBeOpenedAgain = await walker.goHome();
    expect.soft(mayBeOpenedAgain, `${when}: no way back`).toBe(true);
  }
}

for (const stop of everyStop) {
  test(`${stop.route} stands, names its controls and bears odd replies`, async ({
    page,
    running,
  }) => {
    const walker = new Walker(page, running, stop);
    await walker.signIn('en');
    const atStart = await requestsDuring(walker, () => walker.start());
    const leadsHome = !stop.isFirstScreen && !stop.holdsBackKey && (await walker.isAtHome);
    const own = await requestsDuring(walker, async () => {
      await walker.open();
      await walker.expectInOrder('as usual');
    });

    if (!stop.isFirstScreen) expect(await walker.isAtHome, 'it did not open').toBe(false);
    expect.soft(await unnamedControls(walker), 'controls without a name').toEqual([]);
    expect.soft(own.filter(({ status }) => status === 501).map(({ path }) => path)).toEqual([]);
    if (leadsHome) expect.soft(await walker.goHome(), 'no way back').toBe(true);

    // The start's own requests are tried once, with Home.
    const asked = (stop.route === 'Home' ? atStart : own).filter(({ method }) => method === 'GET');
    for (const path of new Set(asked.map(({ path }) => path))) {
      await test.step(path, () => tryOddReplies(walker, path, leadsHome));
    }
  });

  const pattern = linkPatterns.get(stop.route);
  if (!pattern) continue;

  test(`${stop.route} takes odd links without a crash or a write`, async ({ page, running }) => {
    const walker = new Walker(page, running, { route: stop.route, as: leaderPhones.approved });
    await walker.signIn('hi');
    await walker.start();

    for (const { text, url } of oddLinksTo(pattern)) {
      const caused = await requestsDuring(walker, async () => {
        await walker.remote.deliver({ kind: 'link', url });
        await walker.rest();
      });
      await walker.expectUnharmed(text);
      const writes = caused.filter(
        ({ method, path }) => method !== 'GET' && !HARMLESS_WRITES.test(path),
      );
      expect
        .soft(
          writes.map(({ method, path }) => `${method} ${path}`),
          text,
        )
        .toEqual([]);
      if (!(await walker.goHome())) await walker.start();
    }
  });
}
