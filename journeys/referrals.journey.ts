/*
 * Plays both sides of a referral in two separate browser sessions. The leader copies her code, a
 * new number registers with it, and the leader then finds the newcomer and reminds her. The code
 * is passed on through the clipboard, so the test holds for whatever code the leader has.
 */
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { expect, test } from './phone';
import { signIn } from './signIn';

const NEW_NUMBER = '9876534001';

test('a leader copies her code, and finds on her page whoever registers with it', async ({
  page,
  context,
  browser,
  open,
  service,
}) => {
  // Triples the time limit, as two people go through the app in one test.
  test.slow();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const meena = {
    as: leaderPhones.busy,
    record: { language: 'en' },
    link: 'pelorin-leader://pz/ReferEarnScreen',
  };
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await open(meena);
  await expect(page.getByText('Zeno ji earned')).toBeVisible();
  await button('Invite your friends').click();
  await button('Copy Code').click();
  await expect(page.getByText('Referral code copied!')).toBeVisible();
  const code = await page.evaluate(() => navigator.clipboard.readText());

  // A page made from the browser gets its own context, so the friend shares no storage or session
  // with the leader.
  const friend = await browser.newPage();
  await friend.goto(`${service.origin}/app/`);
  await signIn(friend, service, NEW_NUMBER);
  await friend.getByTestId('enter_name_field').fill('Lata Joshi');
  await friend.getByRole('checkbox', { name: 'मेरे पास रेफरल कोड है' }).click();
  // Typed into whatever has the focus once the box is ticked; the line break presses Enter and
  // sends the form.
  await friend.keyboard.type(`${code}\n`);
  await expect(friend.getByTestId('enter_name_field')).toHaveCount(0);
  await friend.close();

  await open(meena);
  await expect(page.getByText('1 got referred though you')).toBeVisible();
  await expect(page.getByText('Lata Joshi')).toBeVisible();
  await button('Remind them').click();
  await expect.poll(() => service.outbox('link')).toMatchObject([{ url: `tel:${NEW_NUMBER}` }]);
});
