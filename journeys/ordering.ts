import { expect, type Page } from '@playwright/test';

import { skuBySlug } from '../service/catalogue/shelves';
import { firstCustomers } from '../service/neighbourhood/customers';
import type { RemoteControl } from '../service/remote';

type Wish = {
  /** One of the first day's customers: Asha Mehta, whose cart is empty, unless told. */
  customerId?: number;
  /** Units by slug, added to what the cart holds. Without any: ghee for ₹304. */
  products?: Record<string, number>;
};

/** Fills a customer's cart, and starts the app anew on Home with that customer chosen. */
export async function chooseWithCart(page: Page, service: RemoteControl, wish: Wish = {}) {
  const { customerId = 70001, products = { 'kolhu-desi-ghee-500ml': 1 } } = wish;
  await page.goto(`${service.origin}/app/version.json`);
  const token = await page.evaluate(() => localStorage.getItem('user_token'));
  for (const [slug, quantity] of Object.entries(products)) {
    const added = await page.request.post(`${service.origin}/api/leader/add-to-cart`, {
      headers: { Authorization: token ?? '' },
      data: { userId: customerId, skuId: skuBySlug(slug)?.id, quantity },
    });
    await expect(added).toBeOK();
  }

  const { name, phone } = firstCustomers().find(({ id }) => id === customerId) ?? {};
  const selectedContact = { user_id: customerId, user_name: name, user_phone: phone };
  await page.evaluate((customer) => {
    const root = JSON.parse(localStorage.getItem('root') ?? '{}');
    localStorage.setItem('root', JSON.stringify({ ...root, customer }));
  }, JSON.stringify({ selectedContact }));
  await page.goto(`${service.origin}/app/`);
}

export const openCart = (page: Page) =>
  page.getByTestId('order_kre_bottom_strip').filter({ visible: true }).last().click();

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
  await chooseWithCart(page, service, wish);
  await openCart(page);
  await orderButton(page).click();
  const order = await placedOrder(page, service);
  await page.getByTestId('leave-to-home').click();
  await expect(page.getByTestId('order-number')).toHaveCount(0);
  return order;
}
