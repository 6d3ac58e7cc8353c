/*
 * Sends links to the app, at its start and while it runs, and checks which screen they open and
 * how it is closed again. Links within a session go through the service's inbox, while the first
 * one is handed over on opening. The last test cuts off part of the app's scripts to see that the
 * first link survives a retry.
 */
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { expect, test } from './phone';

/**
 * The name must be 32 hex digits and nothing else, so a script with a prefix before its hash still
 * loads.
 */
const LATER_SCRIPTS = /\/[0-9a-f]{32}\.js$/;

const leader = { as: leaderPhones.approved, record: { language: 'en' } };

test("links open screens above the tabs; Escape and the browser's Back close them", async ({
  page,
  open,
  service,
}) => {
  const title = (name: string) => page.getByRole('heading', { name });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const receive = (url: string) => service.deliver({ kind: 'link', url });
  // Set up before the app opens, as a response that came earlier would be missed.
  const inbox = page.waitForResponse('**/_local/inbox');

  await open({ ...leader, link: 'pelorin-leader://pz/ProductRequests' });
  await expect(title('Requested Items')).toBeVisible();
  await inbox;

  // Both ways back must uncover the screen below, and the second round shows that the same link
  // works again.
  for (const goBack of [
    () => page.keyboard.press('Escape'),
    () => page.evaluate('history.back()'),
  ]) {
    await receive('pelorin-leader://open?app_screen=AddProductRequest');
    await expect(title('Request Product')).toBeVisible();
    await goBack();
    await expect(title('Request Product')).toBeHidden();
    await expect(title('Requested Items')).toBeVisible();
  }

  await receive('pelorin-leader://pz/main/home/Customers');
  await expect(tab('Customers')).toHaveAttribute('aria-selected', 'true');
  await expect(title('Requested Items')).toBeHidden();
  await page.evaluate('history.back()');
  await expect(tab('Home')).toHaveAttribute('aria-selected', 'true');
});

test("when the app's code doesn't arrive, trying again still opens the link", async ({
  page,
  open,
}) => {
  await page.route(LATER_SCRIPTS, (route) => route.abort());
  await open({ ...leader, link: 'pelorin-leader://pz/ProductRequests' });
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();

  // The block is lifted first, or the retry would fail too. The link isn't sent again, so the app
  // must have kept it.
  await page.unroute(LATER_SCRIPTS);
  await tryAgain.click();
  await expect(page.getByRole('heading', { name: 'Requested Items' })).toBeVisible();
});
