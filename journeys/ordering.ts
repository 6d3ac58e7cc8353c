import { expect, type Locator, type Page } from '@playwright/test';

import { skuBySlug } from '../service/catalogue/shelves';
import { firstCustomers } from '../service/neighbourhood/customers';
import type { RemoteControl } from '../service/remote';

/** Units by slug. */
type Products = Record<string, number>;

type Wish = {
  /** One of the first day's customers: Asha Mehta, whose cart is empty, unless told. */
  customerId?: number;
  /** Added to what the cart holds. Without any: ghee for ₹304. */
  products?: Products;
};

async function fillCart(page: Page, service: RemoteControl, userId: number, products: Products) {
  const token = await page.evaluate(() => localStorage.getItem('user_token'));
  for (const [slug, quantity] of Object.entries(products)) {
    const added = await page.request.post(`${service.origin}/api/leader/add-to-cart`, {
      headers: { Authorization: token ?? '' },
      data: { userId, skuId: skuBySlug(slug)?.id, quantity },
    });
    await expect(added).toBeOK();
  }
}

/** Sent again until it shows: a link is lost while the app, just started, does not listen yet. */
const followLink = (service: RemoteControl, screen: string, shown: Locator) =>
  expect(async () => {
    await service.deliver({ kind: 'link', url: `pelorin-leader://open?app_screen=${screen}` });
    await expect(shown).toBeInViewport({ ratio: 1, timeout: 3000 });
  }).toPass();

/** From any screen: fills a customer's cart, chooses the customer, and opens the cart page. */
export async function openCart(page: Page, service: RemoteControl, wish: Wish = {}) {
  const { customerId = 70001, products = { 'kolhu-desi-ghee-500ml': 1 } } = wish;
  const name = firstCustomers().find(({ id }) => id === customerId)?.name;
  const search = page.getByLabel(/^(Search Customer|कस्टमर सर्च करें)$/).last();
  await fillCart(page, service, customerId, products);
  await followLink(service, 'Customer', search);
  await search.fill(name ?? '');
  await page.getByRole('button', { name: `${name}: आर्डर करें` }).click();
  await followLink(service, 'ConfirmOrder', orderButton(page));
}

export const orderButton = (page: Page) => page.getByTestId('place-order').last();

/** Waits for the success screen, and gives the order that it names, as the ledger holds it. */
export async function placedOrder(page: Page, service: RemoteControl) {
  const number = await page.getByTestId('order-number').first().innerText();
  const order = (await service.book('orders')).find(({ id }) => String(id) === number);
  if (!order) throw new Error(`The ledger has no order ${number}.`);
  return order;
}

/** After `open`: places an order in cash, and ends on a fresh Home with nobody chosen. */
export async function placeOrder(page: Page, service: RemoteControl, wish?: Wish) {
  await openCart(page, service, wish);
  await orderButton(page).click();
  const order = await placedOrder(page, service);
  await page.getByTestId('leave-to-home').click();
  await expect(page.getByTestId('order-number')).toHaveCount(0);
  return order;
}
