/*
 * Follows one product from a list card through a variant and its gallery to a share, and another
 * from the Home feed through online payment to the leader's orders. The steps are taken on the
 * page, while the results are read from the service: its recorded requests, the shared message and
 * the crash outbox, which must stay empty.
 */
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { WHOLE_SHOP_LIST } from '../service/pages/catalogue';
import { expect, test } from './phone';
import { scrollUntil } from './scrolling';

const as = leaderPhones.approved;

test('from a card, through a variant and its gallery, to a share', async ({
  page,
  open,
  service,
}) => {
  await open({
    as,
    link: `pelorin-leader://open?app_screen=DynamicCMSListing&entityId=${WHOLE_SHOP_LIST}`,
  });
  // Finds a title such as "सुनहरी चक्की आटा, 5 किलो": the name, a comma, then a number. The click
  // fails if several texts match.
  await page
    .getByTestId('sku-list')
    .getByText(/^सुनहरी चक्की.*, \d+ /)
    .click();
  const product = page.getByTestId('product_screen_details');
  await product.getByRole('radio', { name: '10 किलो' }).click();
  await expect(product.getByText('पैक: 10 किलो')).toBeVisible();

  await product.getByRole('button', { name: 'फ़ोटो 1' }).click();
  const gallery = page.getByTestId('gallery');
  await gallery.getByRole('button', { name: 'अगली फ़ोटो' }).click();
  // The whole picture must be in view, so a slide that is still half way does not pass.
  await expect(gallery.getByRole('img', { name: 'फ़ोटो 2' })).toBeInViewport({ ratio: 1 });
  await page.goBack();
  await expect(gallery).toHaveCount(0);

  await page.getByTestId('share-product').click();
  await expect.poll(() => service.outbox('share')).toHaveLength(1);
  const [sent] = await service.outbox('share');
  // The slug ends in 10kg, which ties the shared link to the variant chosen above and not to the
  // card first opened.
  expect(sent?.message).toMatch(/slug=sunehri-chakki-atta-10kg&channel=pl_product_share$/);
  expect(await service.outbox('crash')).toEqual([]);
});

test('a custom product is bought online, and stands among the own orders', async ({
  page,
  open,
  service,
}) => {
  const shelf = { list_items: [{ id: 1002, type: 'PL_NON_INVENTORY_SKU_LIST' }] };
  // The answer has to be set before the app opens and loads its Home.
  await service.answer({ method: 'GET', path: '/cms/home-page-2', body: shelf });
  await open({ as });
  const buy = page.getByRole('button', { name: 'अभी खरीदें' }).first();
  await scrollUntil(page, () => buy.isVisible());
  await buy.click();
  await page.getByTestId('add_product_to_cart').click();
  // Two quick presses; the request count at the end must still be one.
  await page.getByTestId('order_kre_bottom_strip').dblclick();
  await page.getByTestId('payment-paid').click();

  const number = await page.getByTestId('order-number').innerText();
  await page.getByRole('button', { name: 'ऑर्डर डिटेल्स देखें' }).click();
  // Until this number is hidden, the count below could be met by the confirmation and not by the
  // order's details.
  await expect(page.getByTestId('order-number')).toBeHidden();
  await expect(page.getByText(number).filter({ visible: true })).toHaveCount(1);
  expect(await service.requests('/leader/create-custom-order')).toHaveLength(1);
  expect(await service.outbox('crash')).toEqual([]);
});
