/*
 * Gets a customer in two ways: out of the phone's contacts on the way to an order, and by hand
 * when access to the contacts is denied. The screens are driven by taps, and the first test also
 * compares them with the requests and the crash reports that the service has collected.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { expect, test } from './phone';

const ENGLISH = { as: leaderPhones.approved, record: { language: 'en' } };
const CUSTOMER = 'pelorin-leader://open?app_screen=Customer';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a contact becomes a customer, and gets the product of a tile on Home', async ({
  page,
  open,
  service,
}) => {
  await open(ENGLISH);
  await page.getByLabel('Order atta').tap();
  const other = button(page, 'Asha Mehta: आर्डर करें');
  await expect(other).toBeVisible();
  await page.getByLabel('Search Customer').fill('ram k');
  // Until then the row that is tapped next stands further down.
  await expect(other).toBeHidden();

  const row = button(page, 'Ram Kumar: आर्डर करें');
  // The first tap just marks the row as current, and the empty list of cart requests proves that
  // nothing is sent yet. The second tap on the same row adds the product.
  await row.tap();
  await expect(row).toHaveAttribute('aria-current', 'true');
  expect(await service.requests('/leader/add-to-cart')).toEqual([]);
  await row.tap();

  await expect(page.getByTestId('customer_select_kare_screen')).toHaveCount(0);
  await expect(page.getByText('Ram Kumar')).toBeVisible();
  await expect(page.getByText(/^1 Items/)).toBeVisible();
  // An array is matched with its length, so a second request to the cart would fail here.
  expect(await service.requests('/leader/add-to-cart')).toMatchObject([
    { body: { skuId: '40002', quantity: 1 }, status: 200 },
  ]);
  expect(await service.outbox('crash')).toEqual([]);
});

test('without the contacts, a customer is added by hand', async ({ page, open, service }) => {
  await service.setPhoneBook({ permission: 'denied' });
  await open({ ...ENGLISH, link: CUSTOMER });
  await expect(page.getByText('Add a customer from your Contacts')).toBeVisible();

  await button(page, 'Add New Customer').tap();
  await page.getByLabel('Name*').fill('Meera');
  await page.getByLabel('Mobile Number *').fill('+91 98765 43210');
  await button(page, 'Add Customer').tap();

  await expect(page.getByTestId('Home')).toBeVisible();
  await expect(page.getByText('Meera')).toBeVisible();
});
