/*
 * Checks how the app starts, and restarts, under many conditions: signed out or in, with the
 * service failing or unreachable, offline, with a refused token, from a link, suspended, with its
 * script missing or with storage denied. The helpers read and write the browser's storage
 * directly, because what survives a reload is often the point. Before disturbing a signed-in app,
 * most tests wait until its start has fully synced, so that leftover requests do not blur the
 * result.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import type { RemoteControl } from '../service/remote';
import { expect, HOTSPOT_PAGE, test } from './phone';
import { signIn } from './signIn';

const BOOT = '/leader/setup-3';
const sunita = { as: leaderPhones.approved, record: { language: 'en' } };

const tabs = (page: Page) => page.getByRole('tablist');
const noInternet = (page: Page) => page.getByText('Oops! No Internet');

/**
 * The function runs inside the page and cannot see variables of the test, so the key is handed
 * over as an argument.
 */
const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(name), key);

const keep = (page: Page, name: string, text: string) =>
  page.evaluate((row) => localStorage.setItem(row.name, row.text), { name, text });

/**
 * The stored root is JSON whose slices are JSON strings themselves, so it takes two parses. When
 * nothing is stored yet, both fall back to an empty object, and a poll can go on instead of
 * throwing.
 */
async function storedSlice(page: Page, slice: 'auth' | 'customer') {
  const slices = JSON.parse((await stored(page, 'root')) ?? '{}');
  return JSON.parse(slices[slice] ?? '{}');
}

/** The push registration is the last thing that a signed-in start does. */
const untilSynced = (service: RemoteControl, times = 1) =>
  expect.poll(() => service.requests('/leader/set-one-signal-user-id')).toHaveLength(times);

const refuseToken = (service: RemoteControl) =>
  service.answer({ method: 'GET', path: BOOT, status: 401 });

/**
 * Signed out means three things at once: no token in storage, an emptied auth slice and the phone
 * field on screen.
 */
async function expectSignedOut(page: Page) {
  await expect.poll(() => stored(page, 'user_token')).toBeNull();
  await expect
    .poll(() => storedSlice(page, 'auth'))
    .toMatchObject({ userToken: null, user: { name: '' } });
  await expect(page.getByTestId('enter_phone')).toBeVisible();
}

test('a cold start, signed out, asks for the boot parameters and shows sign-in', async ({
  page,
  open,
  service,
}) => {
  await open();
  // The requests may be judged only after the start is complete; earlier, an empty list would pass
  // for no authorization.
  await expect.poll(() => storedSlice(page, 'auth')).toMatchObject({ fetchMeCompleted: true });

  const requests = await service.requests();
  expect(requests.filter(({ headers }) => headers.authorization)).toEqual([]);
  expect(requests.filter(({ path }) => path === BOOT)).toHaveLength(1);
  await expectSignedOut(page);
  expect(await service.outbox('crash')).toEqual([]);
});

test('a cold start, signed in, reaches the tabs and registers for push', async ({
  page,
  open,
  service,
}) => {
  await open(sunita);
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
  await untilSynced(service);

  // The token has a key of its own and must not appear in the persisted state as well.
  expect(await stored(page, 'root')).not.toContain(await stored(page, 'user_token'));
  // A request that has no status yet counts as 0 and is not taken for a failure.
  expect((await service.requests()).filter(({ status = 0 }) => status >= 400)).toEqual([]);
  expect(await service.outbox('crash')).toEqual([]);
});

test('with the service broken the session stays, and the app catches up by itself', async ({
  page,
  open,
  service,
}) => {
  await open(sunita);
  await untilSynced(service);
  const token = await stored(page, 'user_token');

  let failures = 0;
  await page.route(/\/api(\/|$)/, (route) => {
    // The whole API answers 503, but only the boot calls are counted.
    if (route.request().url().endsWith(BOOT)) failures++;
    return route.fulfill({ status: 503, json: {} });
  });
  await page.reload();
  // More than the client's own four tries: the sync has failed and is at it again.
  await expect.poll(() => failures).toBeGreaterThan(4);
  await expect(tabs(page)).toBeVisible();
  await expect(noInternet(page)).toBeHidden();
  // A broken service is no refusal: unlike after a 401, the token has to stay.
  expect(await stored(page, 'user_token')).toBe(token);

  // Renamed while the app is cut off. When the new name arrives without a reload, the app must
  // have fetched it by itself.
  await service.setLeader(sunita.as, { name: 'Sunita Verma' });
  await page.unrouteAll();
  await expect.poll(async () => (await storedSlice(page, 'auth')).user.name).toBe('Sunita Verma');
});

test('a first start that cannot reach the service goes on when it can', async ({ page, open }) => {
  // Aborted requests stand for a service that cannot be reached, as against one that answers with
  // an error. The route has to exist before the first request goes out.
  await page.route(/\/api(\/|$)/, (route) => route.abort());
  await open(sunita);
  await expect(page.getByRole('dialog').getByText(/इंटरनेट नहीं है$/)).toBeVisible();

  await page.unrouteAll();
  // The trial passes only when nothing covers the tab, so it also shows that the dialog has gone.
  await page.getByRole('tab', { name: 'Home' }).click({ trial: true });
});

test('offline, a screen covers the app until the network is back', async ({
  page,
  context,
  open,
  service,
}) => {
  await open(sunita);
  await expect(tabs(page)).toBeVisible();
  await untilSynced(service);

  await context.setOffline(true);
  // Neither trying again without a network nor Escape may remove the screen.
  await page.getByRole('dialog').getByRole('button', { name: 'Try again' }).click();
  await page.keyboard.press('Escape');
  await expect(noInternet(page)).toBeVisible();

  await context.setOffline(false);
  await expect(noInternet(page)).toBeHidden();
  await expect(tabs(page)).toBeVisible();
});

test('an expired session leads back to sign-in, once', async ({ page, open, service }) => {
  await open(sunita);
  await untilSynced(service);
  await refuseToken(service);
  await page.reload();
  await expectSignedOut(page);

  await page.reload();
  // One boot request for each start: accepted with the token, refused with it, then accepted
  // without one. A repeated attempt after the refusal would add a fourth row.
  await expect
    .poll(async () =>
      (await service.requests(BOOT)).map((one) => [one.status, !!one.headers.authorization]),
    )
    .toEqual([
      [200, true],
      [401, true],
      [200, false],
    ]);
  await expectSignedOut(page);
});

test("after a refused token, the next leader finds nothing of the former one's", async ({
  page,
  open,
  service,
}) => {
  const chosen = async () => (await storedSlice(page, 'customer')).selectedContact;
  await open(sunita);
  await untilSynced(service);
  // Written straight into storage; the reload then lets the app take the contact into its customer
  // slice.
  await keep(page, 'selectedContact', JSON.stringify({ value: { user_id: 70001 } }));
  await page.reload();
  await expect.poll(chosen).toMatchObject({ user_id: 70001 });

  await refuseToken(service);
  await page.reload();
  await expectSignedOut(page);

  // Marks where the next leader's requests begin, so that the former one's are not searched below.
  const before = (await service.requests()).length;
  await signIn(page, service, leaderPhones.feePaid);
  // The new leader must be fully loaded first. Checked sooner, the contact could be missing merely
  // because nothing had been read yet.
  await expect
    .poll(() => storedSlice(page, 'auth'))
    .toMatchObject({ fetchMeCompleted: true, user: { phone_number: leaderPhones.feePaid } });
  expect(await chosen()).toBeFalsy();
  expect(await stored(page, 'selectedContact')).toBeNull();
  const queries = (await service.requests()).slice(before).map(({ query }) => query);
  // As text, the queries can be searched for the contact's number wherever it might stand in them.
  expect(JSON.stringify(queries)).not.toContain('70001');
});

test('a link that names its screen opens it when a signed-in leader starts the app', async ({
  page,
  open,
  service,
}) => {
  await open(sunita);
  await untilSynced(service);
  // No leader is named here, so this start relies on the session that the first one left in
  // storage.
  await open({ link: 'pelorin-leader://open?app_screen=ProductRequests' });

  await expect(page.getByRole('heading', { name: 'Requested Items' })).toBeVisible();
});

for (const arrival of ['at the start', 'while the app runs']) {
  test(`a link that comes ${arrival}, signed out, opens after sign-in`, async ({
    page,
    open,
    service,
  }) => {
    const url = 'pelorin-leader://open?app_screen=ProductRequests';
    const title = page.getByRole('heading', { name: 'Requested Items' });
    // Begun before the app opens, so that its first look into the inbox is not missed. Once that
    // is answered, a link delivered afterwards meets an app that is already running.
    const inbox = page.waitForResponse('**/_local/inbox');
    // Sets the language before sign-in, because the start itself names no leader and the heading
    // is looked for in English.
    await service.setLeader(sunita.as, sunita.record);
    await open(arrival === 'at the start' ? { link: url } : {});
    await inbox;
    if (arrival !== 'at the start') await service.deliver({ kind: 'link', url });
    await signIn(page, service, sunita.as);
    await expect(title).toBeVisible();

    await page.keyboard.press('Escape');
    await expect(title).toBeHidden();
    await expect(tabs(page)).toBeVisible();
  });
}

test('a suspended leader meets the modal at the start, which only its cross turns into the card', async ({
  page,
  open,
}) => {
  await open({ ...sunita, as: leaderPhones.suspended });
  const modal = page.getByRole('dialog').filter({ hasText: 'Account suspended' });
  await expect(modal).toBeVisible();
  // Escape must not close the modal; if it did, the press on its cross would find nothing and
  // fail.
  await page.keyboard.press('Escape');
  await modal.getByRole('button', { name: 'Close' }).click();

  await expect(modal).toBeHidden();
  await expect(page.getByText('Your account has been suspended.')).toBeVisible();
});

test('the help button can be dragged, within the screen, and only a press opens help', async ({
  page,
  open,
  service,
}) => {
  const help = page.getByRole('button', { name: 'Help', exact: true });
  const ticketsStarted = async () =>
    (await service.outbox('event')).filter(({ name }) => name === 'Support Ticket Started');
  await open(sunita);
  await help.hover();
  await page.mouse.down();
  await page.mouse.move(20, 300, { steps: 10 });
  await page.mouse.up();
  // The button comes to rest 8 from the left edge. One 60 wide, held by its middle and drawn to x
  // = 20, would otherwise begin at -10, outside the screen.
  await expect.poll(async () => (await help.boundingBox())?.x).toBe(8);
  // Letting go of the mouse after a drag must not count as a press.
  expect(await ticketsStarted()).toEqual([]);

  await help.tap();
  await expect(help).toBeHidden();
  await expect.poll(ticketsStarted).toHaveLength(1);
});

test('a main script that fails is asked for again; when it never comes, the page says so', async ({
  page,
  open,
}) => {
  // The first request fails, the second gets HOTSPOT_PAGE instead of the script, and later ones go
  // through. The app must therefore cope with both and ask a third time.
  let asked = 0;
  await page.route('**/main-*.js', (route) => {
    asked++;
    if (asked === 1) return route.abort();
    return asked === 2 ? route.fulfill(HOTSPOT_PAGE) : route.fallback();
  });
  await open();
  await expect(page.getByTestId('enter_phone')).toBeVisible();

  await page.unrouteAll();
  await page.route('**/main-*.js', (route) => route.abort());
  // Installed before the reload, so that the page's timers run on this clock from the start.
  await page.clock.install();
  await page.reload();
  const tryAgain = page.getByRole('button', { name: 'दुबारा कोशिश करें' });
  // Each round moves the page's clock on by ten seconds and looks briefly for the button. The
  // retries mix timers with real requests, so one long jump might not reach the end.
  await expect(async () => {
    await page.clock.runFor(10_000);
    await expect(tryAgain).toBeVisible({ timeout: 100 });
  }).toPass();
  await expect(page.getByRole('alert')).toContainText('कुछ कारण से ऍप नहीं चल रही है');

  await page.unrouteAll();
  await tryAgain.tap();
  await expect(page.getByTestId('enter_phone')).toBeVisible();
});

test('a browser that is to keep nothing starts the app all the same', async ({ page, open }) => {
  // Runs before the page's own scripts, and again on every load.
  await page.addInitScript(() =>
    Object.defineProperty(window, 'localStorage', {
      get() {
        // Reading the property already throws, before any getItem call. A guard around the call
        // alone would not be enough.
        throw new DOMException('Denied', 'SecurityError');
      },
    }),
  );
  await open();
  await expect(page.getByTestId('enter_phone')).toBeVisible();
});
