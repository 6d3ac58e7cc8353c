/*
 * Follows customers and their requests through the leader's lists: finding, contacting and
 * deleting a customer, coming back to a long list, and accepting or rejecting a request. Rows that
 * lie further down are reached through scrollTo, which scrolls until the target shows. The first
 * test also checks the links, the shared picture and the deletion that reach the service; the
 * others judge by the screens.
 */
import type { Locator, Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { expect, test } from './phone';
import { scrollUntil } from './scrolling';

const record = { language: 'en' };

/**
 * The condition is asked anew after scrolling, and isVisible answers at once instead of waiting
 * for the target.
 */
const scrollTo = (page: Page, target: Locator) => scrollUntil(page, () => target.isVisible());

test('a leader finds a customer, reads the profile and deletes the customer', async ({
  page,
  open,
  service,
}) => {
  // With a string, exact asks for the whole name in the same case; with a pattern it has no
  // effect.
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  await open({ as: leaderPhones.approved, record });
  await page.getByTestId('Customers').click();
  await page.getByPlaceholder('Search Customer').fill('sandeep');
  await expect(button(/Asha Mehta/)).toHaveCount(0);
  await button(/Sandeep Dahiya/).click();

  await expect(page.getByText('+ 91 - 9000000107')).toBeVisible();
  await expect(page.getByText(/House 150, Gali 2/).first()).toBeVisible();
  await expect(page.getByText('Sales graph')).toBeVisible();
  await expect(page.getByText("Sandeep Dahiya's Cart")).toBeVisible();

  // Every one of the three buttons is pressed twice in a row, yet the outbox may hold one share
  // and one link for each of the other two. The arrays are compared with their lengths, so a
  // doubled entry fails.
  await button('Call').dblclick();
  await button('Message').dblclick();
  await button('शेयर करें').last().dblclick();
  await expect
    .poll(() => service.outbox('share'))
    .toMatchObject([{ recipient: '919000000107', types: ['image/jpeg'] }]);
  expect(await service.outbox('link')).toMatchObject([
    { url: 'tel:9000000107' },
    { url: 'whatsapp://send?phone=+919000000107' },
  ]);

  await button('View All Orders').click();
  await expect(page.getByText("Sandeep Dahiya's Orders")).toBeVisible();
  await page.keyboard.press('Escape');

  await button('More options').click();
  await page.getByRole('menuitem', { name: 'Delete customer' }).click();
  await page.getByRole('radio', { name: 'This customer lives far away!' }).click();
  await button('Submit').click();
  // The double press must lead to a single deletion, which the one-element list of requests below
  // confirms.
  await button('Yes').dblclick();

  await expect(page.getByText('Customer deleted successfully')).toBeVisible();
  await expect(page.getByText('No customer was found')).toBeVisible();
  expect(await service.requests('/leader/delete-pl-user/70008')).toMatchObject([
    { query: { reason: 'CX_DIST_FAR' } },
  ]);
});

test('back from a profile, the list stands where the leader left it', async ({ page, open }) => {
  await open({ as: leaderPhones.busy, record });
  await page.getByTestId('Customers').click();
  const customer = page.getByRole('button', { name: /Kiran Thakur/ });
  await scrollTo(page, customer);
  await customer.click();
  await expect(page.getByText('Ask your customer')).toBeVisible();

  // The wait starts before going back, because a response that came earlier would be missed. It is
  // for the rows from offset 10 on, so the position is judged after more than the first rows have
  // been loaded.
  const pages = page.waitForResponse(/customers\?.*offset=10/);
  await page.goBack();
  await pages;
  await expect(customer).toBeInViewport();
});

test('a request accepted on Home is a new customer in the tab', async ({ page, open }) => {
  const connect = page.getByRole('button', { name: 'जोड़ें', exact: true });
  await open({ as: leaderPhones.busy, record });
  await scrollTo(page, page.getByText('Kavita Nair'));
  await connect.click();
  await page.getByRole('button', { name: 'Understood' }).click();
  // The first press has brought up an explanation, and it takes this second one to accept the
  // request.
  await connect.click();
  await expect(page.getByText('Kavita Nair is your customer now')).toBeVisible();
  await expect(page.getByText('रमेश गुप्ता')).toBeVisible();

  await page.getByTestId('Customers').click();
  await expect(page.getByRole('button', { name: /Kavita Nair/ })).toBeVisible();
  await expect(page.getByText('Added by Pelorin')).toBeVisible();
});

test('a request rejected in the list moves to the rejected ones', async ({ page, open }) => {
  await open({ as: leaderPhones.approved, record });
  const toList = page.getByRole('button', { name: 'See the list' });
  await scrollTo(page, toList);
  await toList.click();
  // This takes the topmost request, so the test relies on Pooja Rawat standing first.
  await page.getByRole('button', { name: 'नहीं जोड़ें' }).first().click();
  await page.getByRole('radio', { name: 'They live too far away' }).tap();
  await page.getByRole('button', { name: 'सबमिट करें' }).click();
  await expect(page.getByText('नई : 2').last()).toBeVisible();
  // Her name has to be looked for before the scrolling, since it appears again among the rejected
  // requests further down.
  await expect(page.getByText('Pooja Rawat')).toHaveCount(0);

  await scrollTo(page, page.getByText('Rejected requests'));
  await expect(page.getByText('Pooja Rawat')).toBeVisible();
});
