/*
 * Registers tests for each entry of everyStop. The first signs in, starts the app, opens the
 * stop's screen, checks it and the way back to Home, then replays its GET requests with every odd
 * reply. If linkingConfig has a pattern for the route, a second test delivers odd links and allows
 * only harmless writes. Both share one Walker per test, whose remote lists the requests made, and
 * most checks are soft, so that one run reports many faults.
 */
import AxeBuilder from '@axe-core/playwright';
import { expect } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { ODD_REPLIES } from '../service/oddReplies';
import type { OddReply } from '../service/phone';
import { linkingConfig } from '../src/navigation/links/paths';
import { everyStop } from '../testing/visits';
import { linkedPaths, oddLinksTo } from './walk/oddLinks';
import { test } from './walk/test';
import { Walker } from './walk/Walker';

/**
 * Only these axe rules run, so a breach of another accessibility rule does not fail the journey.
 */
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

/**
 * Keyed by route. A route that is not in this map gets no test with odd links.
 */
const linkPatterns = new Map(linkedPaths(linkingConfig as object));

test.describe.configure({ timeout: 600_000 });

/**
 * One broken rule can hold several nodes, so the result is flattened to the HTML of each element,
 * which then shows in the failure message.
 */
async function unnamedControls({ page }: Walker) {
  const { violations } = await new AxeBuilder({ page }).withRules(NAME_RULES).analyze();
  return violations.flatMap(({ nodes }) => nodes.map(({ html }) => html));
}

/** Runs the step, and returns the requests that it caused. */
async function requestsDuring({ remote }: Walker, step: () => Promise<unknown>) {
  // The position in the service's list marks the start: with 12 requests before the step and 15
  // after it, the last three are returned. A late request of an earlier step is counted too.
  const before = (await remote.requests()).length;
  await step();
  return (await remote.requests()).slice(before);
}

/**
 * Tries each odd reply on one path. A screen with a way back to Home is simply reopened from there
 * for as long as it asks again; otherwise the app is started afresh for each reply.
 */
async function tryOddReplies(walker: Walker, path: string, leadsHome: boolean) {
  const { remote, stop } = walker;
  let isAtHome = leadsHome;
  let asksAgain = true;

  for (const reply of Object.keys(ODD_REPLIES) as OddReply[]) {
    const when = `GET ${path} answers ${reply}`;
    // The quick way. Once a reopened screen has not taken the odd reply, asksAgain stays false and
    // the remaining replies go the slow way.
    if (isAtHome && asksAgain) {
      await remote.answerOddly({ path, reply });
      await walker.open();
      asksAgain = await remote.hasAnsweredOddly();
    }
    // A screen that keeps what it has loaded asks only after a fresh start.
    if (!isAtHome || !asksAgain) {
      // The odd reply is withdrawn during the start, so that the start cannot use it up before the
      // screen under test opens. For the first screen the start is the opening, so there the reply
      // is set before it.
      await remote.answerOddly();
      if (!stop.isFirstScreen) await walker.start();
      await remote.answerOddly({ path, reply });
      await (stop.isFirstScreen ? walker.start() : walker.open());
    }
    await walker.expectInOrder(when);
    // It was not this screen's request, but a late one of the start.
    const isLate = !(await remote.hasAnsweredOddly());
    // Withdrawn before the way back is tried, so that Home gets ordinary replies.
    await remote.answerOddly();
    if (leadsHome) {
      isAtHome = await walker.goHome();
      expect.soft(isAtHome, `${when}: no way back`).toBe(true);
    }
    // Even this opening did not ask for the path, so the remaining replies would tell nothing
    // about this screen.
    if (isLate) return;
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
    // A way back is expected only if the start itself ends at Home, and the stop is neither the
    // first screen nor one that holds the back key.
    const leadsHome = !stop.isFirstScreen && !stop.holdsBackKey && (await walker.isAtHome);
    const own = await requestsDuring(walker, async () => {
      await walker.open();
      await walker.expectInOrder('as usual');
    });

    // Not soft, unlike the checks below: if the app were still at Home, they would judge the wrong
    // screen.
    if (!stop.isFirstScreen) expect(await walker.isAtHome, 'it did not open').toBe(false);
    expect.soft(await unnamedControls(walker), 'controls without a name').toEqual([]);
    expect.soft(own.filter(({ status }) => status === 501).map(({ path }) => path)).toEqual([]);
    if (leadsHome) expect.soft(await walker.goHome(), 'no way back').toBe(true);

    // The start's own requests are tried once, with Home.
    const asked = (stop.route === 'Home' ? atStart : own).filter(({ method }) => method === 'GET');
    // The Set leaves one round for each path, however often the screen asked for it.
    for (const path of new Set(asked.map(({ path }) => path))) {
      await test.step(path, () => tryOddReplies(walker, path, leadsHome));
    }
  });

  const pattern = linkPatterns.get(stop.route);
  // Skips only the test with odd links; the one above is already registered for this stop.
  if (!pattern) continue;

  test(`${stop.route} takes odd links without a crash or a write`, async ({ page, running }) => {
    const walker = new Walker(page, running, { route: stop.route, as: leaderPhones.approved });
    await walker.signIn('hi');
    await walker.start();

    for (const { text, url } of oddLinksTo(pattern)) {
      // The rest belongs to the step, so that requests sent a little after the link arrives are
      // counted as well.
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
      // Each link should meet the app at Home. If the last one left no way back, a new start
      // restores that.
      if (!(await walker.goHome())) await walker.start();
    }
  });
}
