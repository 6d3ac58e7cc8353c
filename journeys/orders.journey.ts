import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { FIRST_CODE, orderIds } from '../service/trade/firstDay/orders';
import { expect, test } from './phone';

const MY_ORDERS = 'https://link.pelorin.example/myOrders0001';
const sunita = { as: leaderPhones.approved, record: { language: 'en' } };

test('a leader finds an order, and delivers it with the customer’s code', async ({
  page,
  open,
  service,
}) => {
  const button = (name: string) => page.getByRole('button', { name });
  const id = orderIds.needsCode;
  await open({ ...sunita, link: MY_ORDERS });

  await page.getByPlaceholder('Search orders').fill(String(id));
  await expect(page.getByTestId('order_no_0')).toContainText(String(id));
  await page.getByTestId('order_no_0').getByText('With you').click();
  await button('Mark delivered').click();
  await button('Yes, delivered').click();

  // A press can miss while the walkthrough still moves.
  await expect(async () => {
    await button('continue').click();
    await expect(page.getByLabel('OTP digit 1')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await page.getByLabel('OTP digit 1').fill(FIRST_CODE);
  await button('Verify OTP').click();

  const details = page.getByTestId('order_scroll_view');
  await expect(details).toHaveCount(1);
  await expect(details).toContainText('7 days left to return it');
  await expect(details).toContainText(/Order Tracking.*Delivered/);
  await expect(details).not.toContainText(/Mark deliver/i);
  expect(await service.book('orders')).toContainEqual(
    expect.objectContaining({ id, state: 'delivered' }),
  );

  await button('Back').last().click();
  await expect(page.getByPlaceholder('Search orders')).toHaveValue(String(id));
  await expect(page.getByTestId('order_no_0')).toContainText(/Delivered.*Rate Order/);
});

test('a leader cancels an order, once', async ({ page, open, service }) => {
  const cancel = page.getByRole('button', { name: 'Cancel Order' });
  await service.answer({ method: 'POST', path: '/leader/cancel', delayMs: 500 });
  await open({ ...sunita, link: `pelorin-leader://pz/OrderDetails/${orderIds.packed}` });

  await cancel.click();
  await page.getByRole('radio', { name: 'Ordered by mistake' }).click();
  await cancel.last().dblclick();
  await expect(page.getByText('Your order is canceled')).toBeVisible();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();

  const details = page.getByTestId('order_scroll_view');
  await expect(details).toContainText('refunded on original payment method');
  await expect(details).toContainText(/Order Tracking.*Cancelled.*Ordered by mistake/);
  await expect(cancel).toHaveCount(0);
  expect(await service.requests('/leader/cancel')).toHaveLength(1);
});
