import { pageAddress } from '../service/media/addresses';
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { SHOWCASE_PAGE } from '../service/pages/entry';
import { SELLING_TIPS_PAGE } from '../service/pages/sellingTips';
import type { RemoteControl } from '../service/remote';
import { failsWhenAsked } from '../src/components/ui/frames/failsWhenAsked';
import { expect, test } from './phone';
import { scrollUntil } from './scrolling';

const TIPS = Array.from({ length: 28 }, (_, index) => `banner-${SELLING_TIPS_PAGE + 1 + index}`);
const OWN_CARD_BANNER = 24;

const pageLink = (id: number) => ({
  as: leaderPhones.approved,
  link: `pelorin-leader://pz/DynamicCMSListing/${id}`,
});

const tipOffsets = async (service: RemoteControl) =>
  (await service.requests('/cms/item'))
    .filter(({ query }) => query.id === `${SELLING_TIPS_PAGE}`)
    .map(({ query }) => query.offset);

test('a page opened by a link is paged to its end, with nothing twice', async ({
  page,
  open,
  service,
}) => {
  await open(pageLink(SELLING_TIPS_PAGE));
  await expect(page.getByText('ज़्यादा बेचने के तरीके')).toBeVisible();
  await scrollUntil(page, async () => (await tipOffsets(service)).includes('28'));
  await scrollUntil(page, () => page.getByTestId(TIPS.at(-1)!).isVisible());

  expect(await tipOffsets(service)).toEqual(['0', '10', '25', '28']);
  for (const tip of TIPS) await expect(page.getByTestId(tip)).toHaveCount(1);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('a page with every kind of widget is drawn to its end without a fault', async ({
  page,
  open,
  service,
}) => {
  await open(pageLink(SHOWCASE_PAGE));
  await scrollUntil(page, () => page.getByLabel('अपने घर का सामान भी मंगाएं').isVisible());

  expect(await service.outbox('crash')).toEqual([]);
  expect((await service.requests()).filter(({ status }) => Number(status) >= 400)).toEqual([]);
});

test('a page inside a page asks for more only when its end comes near', async ({
  page,
  open,
  service,
}) => {
  const tips = TIPS.slice(0, 10).map((_, index) => ({
    type: 'BANNER',
    cms_item_id: SELLING_TIPS_PAGE + 1 + index,
  }));
  const inner = { type: 'PAGE', cms_item_id: SELLING_TIPS_PAGE, data: { list_items: tips } };
  await service.answer({
    method: 'GET',
    path: '/cms/item',
    body: { type: 'PAGE', cms_item_id: 210, list_items: [inner] },
  });
  await open(pageLink(210));
  await expect(page.getByTestId(TIPS[9]!)).toBeAttached();
  expect(await tipOffsets(service)).toEqual([]);

  await scrollUntil(page, async () => (await tipOffsets(service)).length > 0);
  await expect(page.getByTestId(TIPS[24]!)).toBeAttached();
  expect(await tipOffsets(service)).toEqual(['10']);
});

test('a banner is shared as a picture of itself with the leader’s card', async ({
  page,
  open,
  service,
}) => {
  await open(pageLink(OWN_CARD_BANNER));
  await page.getByRole('button', { name: 'घर का सामान, मुझसे मंगाएं' }).click();
  await expect
    .poll(() => service.outbox('share'))
    .toMatchObject([
      {
        message: expect.stringMatching(/मेरी दुकान से:\nhttps:/),
        urls: [expect.stringMatching(/^data:image\/jpeg/)],
      },
    ]);
});

test('another origin’s error page is told from a page that the app may only not read', async ({
  page,
  service,
}) => {
  await page.goto(`${service.origin}/app/version.json`);
  const other = service.origin.replace('localhost', '127.0.0.1');
  const fails = (url: string) => page.evaluate(failsWhenAsked, url);

  await expect(page.evaluate((url) => fetch(url), pageAddress(other, 'tip'))).rejects.toThrow();
  expect(await fails(pageAddress(other, 'tip'))).toBe(false);
  expect(await fails(`${other}/pages/no-such-page`)).toBe(true);
  expect(await fails('http://127.0.0.1:1/')).toBe(true);
});
