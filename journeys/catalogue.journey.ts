/*
 * Scrolls a long product list in a browser to see that it pages on without repeats, keeps few rows
 * in the document and doesn't load the cart again on the way, then shares a product from far down.
 * The app is opened twice: first to fill its stored state, then by link with a chosen customer
 * written into that state. Counts are taken from the requests the service received.
 */
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { WHOLE_SHOP_LIST } from '../service/pages/catalogue';
import { expect, test } from './phone';

const ROW_HEIGHT = 199;
const FAR_ROW = 60;

test('the long list pages on without doubles or cart loads, and a product is shared', async ({
  page,
  open,
  service,
}) => {
  await open({ as: leaderPhones.approved });
  // The script below adds to the stored state, so it has to wait until the leader has been written
  // there.
  await page.waitForFunction(() => localStorage.getItem('root')?.includes('Sunita'));
  // Runs in a new document before the page's own scripts, so the app finds the customer at
  // start-up. The customer goes into root as a JSON string, not as an object.
  await page.addInitScript(() => {
    const customer = JSON.stringify({ selectedContact: { user_id: 70001, user_name: 'Asha' } });
    const kept = JSON.parse(localStorage.getItem('root') ?? '{}');
    localStorage.setItem('root', JSON.stringify({ ...kept, customer }));
  });
  await open({
    link: `pelorin-leader://open?app_screen=DynamicCMSListing&entityId=${WHOLE_SHOP_LIST}`,
  });

  const list = page.getByTestId('sku-list');
  const row = (index: number) => list.getByTestId(`product_details_infinite_list${index}`);
  const cartLoads = async () => (await service.requests('/leader/view-cart-light')).length;
  await expect(row(0)).toBeVisible();
  await expect(page.getByText('Asha', { exact: true }).filter({ visible: true })).toBeVisible();
  // The first cart load must be over before counting, or it would be blamed on the scrolling.
  await expect.poll(cartLoads).toBeGreaterThan(0);
  const loadsBefore = await cartLoads();

  const names = new Set<string>();
  await list.hover();
  for (let index = 0; index <= FAR_ROW; index++) {
    // The name is read as the row passes, since a row may leave the document once it is scrolled
    // away.
    names.add(
      await row(index)
        .getByText(/, \d+ /)
        .innerText(),
    );
    await page.mouse.wheel(0, ROW_HEIGHT);
  }
  expect(names.size).toBe(FAR_ROW + 1);
  // After 61 rows fewer than 30 links may remain, which shows that passed rows are taken out.
  expect(await list.getByRole('link').count()).toBeLessThan(FAR_ROW / 2);
  expect(await cartLoads()).toBe(loadsBefore);
  const offsets = (await service.requests('/cms/item'))
    .filter(({ query }) => query.id === String(WHOLE_SHOP_LIST))
    .map(({ query }) => Number(query.offset));
  // Pages hold 10, so three requests must read 0, 10, 20. A page asked for twice or skipped breaks
  // the sequence.
  expect(offsets).toEqual(offsets.map((_, at) => at * 10));

  const share = { name: 'शेयर करें' };
  const card = row(FAR_ROW)
    .or(row(FAR_ROW - 1))
    .filter({ has: page.getByRole('button', share) })
    .first();
  const name = await card.getByText(/, \d+ /).innerText();
  // The slug is taken from the picture's file name: /toor-dal-1kg.webp gives toor-dal-1kg, which
  // the shared link must carry.
  const slug = /([\w-]+)\.webp/.exec((await card.locator('img').first().getAttribute('src')) ?? '');
  await card.getByRole('button', share).click();
  await expect.poll(() => service.outbox('share')).toHaveLength(1);
  const [sent] = await service.outbox('share');
  expect(sent?.message).toContain(name);
  expect(sent?.message).toContain(`app_screen=ProductDetails&slug=${slug?.[1]}&channel=`);
  await expect(list).toBeVisible();
  expect(await service.outbox('crash')).toEqual([]);
});
