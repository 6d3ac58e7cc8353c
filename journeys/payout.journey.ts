import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import type { RemoteControl } from '../service/remote';
import { balanceOf } from '../service/trade/wallet';
import { expect, test } from './phone';

const sunita = { as: leaderPhones.approved, record: { language: 'en' } };
const linkTo = (screen: string) => `pelorin-leader://pz/${screen}`;

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });

const herRows = async (service: RemoteControl) =>
  (await service.book('wallet')).filter(({ leaderPhone }) => leaderPhone === sunita.as);

async function withdraw(page: Page, amount: string) {
  await field(page, 'Enter Amount').fill(amount);
  await button(page, 'Withdraw').dblclick();
}

async function confirmByCode(page: Page, service: RemoteControl) {
  await expect(button(page, 'Resend')).toBeDisabled();
  await expect(page.getByLabel(/digit/i).last()).toHaveValue((await service.lastCode()).slice(-1));
  await button(page, 'Verify').last().click();
}

test('a leader adds an account, withdraws to it and deletes it', async ({
  page,
  open,
  service,
}) => {
  const account = button(page, /12XXXXXXXX12/);
  await open({ ...sunita, link: linkTo('WithdrawMoney') });
  const before = await herRows(service);

  await button(page, 'Add new bank account').click();
  await field(page, 'Account Number').fill('123456789012');
  await field(page, 'Verify Account Number').fill('123456789012');
  await field(page, 'IFSC').fill('NAGR0000001');
  await expect(page.getByText('Nagarik Sahakari Bank')).toBeVisible();
  await field(page, "Account Holder's Name").fill('Sunita  Devi ');
  await button(page, 'Proceed').click();
  await confirmByCode(page, service);
  await expect(page.getByText('Congrats! Your new account has been added')).toBeVisible();

  await account.click();
  await withdraw(page, '5');
  await expect(page.getByText('Withdraw at least ₹10')).toBeVisible();
  await withdraw(page, '120');
  await expect(page.getByText('Congratulations!')).toHaveCount(1);
  await button(page, 'Close').click();
  const after = await herRows(service);
  expect(after.slice(before.length)).toMatchObject([
    { amount: 120, accountNumber: '123456789012' },
  ]);

  await service.deliver({ kind: 'link', url: linkTo('WithdrawMoney') });
  await expect(page.getByText(`₹${balanceOf(after)}`, { exact: true })).toBeVisible();
  await button(page, 'More options').last().click();
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await button(page, 'हाँ').click();
  await confirmByCode(page, service);
  await expect(page.getByText('Your Bank Account Deleted Successfully')).toBeVisible();
  await expect(button(page, 'More options')).toHaveCount(2);
  await expect(account).toHaveCount(0);
  expect(await service.outbox('crash')).toEqual([]);
});

test('what is withdrawn is what stood in the field, and until it has ended nothing else goes in', async ({
  page,
  open,
  service,
}) => {
  await open({ ...sunita, link: linkTo('WithdrawMoney') });
  const before = await herRows(service);
  await service.answer({ method: 'POST', path: '/leader/wallet/validate-amount', delayMs: 1500 });
  await service.answer({ method: 'POST', path: '/leader/wallet/withdraw', delayMs: 4000 });
  const amount = field(page, 'Enter Amount');

  await button(page, /50X+91/).click();
  await amount.fill('500');
  await button(page, 'Withdraw').click();
  await amount.fill('50');
  await expect(amount).toHaveValue('500');

  await expect(page.getByText('Be patient...')).toBeVisible();
  await button(page, 'Close').click();
  await amount.fill('70');
  await expect(amount).toHaveValue('');
  await expect(page.getByText('Your withdrawal is on its way.')).toBeVisible();

  await expect(page.getByText('Congratulations!')).toBeVisible();
  expect((await herRows(service)).slice(before.length)).toMatchObject([{ amount: 500 }]);
  await button(page, 'Close').click();
});

test('an account is saved as it stood when its code was asked for, and waits if it never arrived', async ({
  page,
  open,
  service,
}) => {
  await open({ ...sunita, link: linkTo('WithdrawMoney') });
  await button(page, 'Add new bank account').click();
  await field(page, 'Account Number').fill('123456789012');
  await field(page, 'Verify Account Number').fill('123456789012');
  await field(page, 'IFSC').fill('NAGR0000001');
  await field(page, "Account Holder's Name").fill('Sunita Devi');

  await service.answer({ method: 'POST', path: '/leader/wallet/get-otp', delayMs: 1500 });
  await button(page, 'Proceed').click();
  await field(page, 'Account Number').fill('999999999999');
  await expect(field(page, 'Account Number')).toHaveValue('123456789012');

  await page.route('**/leader/wallet/fund-account-v2', (route) => route.abort(), { times: 1 });
  await confirmByCode(page, service);
  await expect(button(page, 'Proceed')).toBeVisible();
  await expect(field(page, 'Account Number')).toHaveValue('123456789012');

  await button(page, 'Proceed').click();
  await confirmByCode(page, service);
  await expect(button(page, /12XXXXXXXX12/)).toBeVisible();
});

test('a withdrawal that times out is paid once, and the leader is warned', async ({
  page,
  open,
  service,
}) => {
  test.slow();
  await open({ ...sunita, link: linkTo('WithdrawMoney') });
  const before = await herRows(service);
  await service.answer({ method: 'POST', path: '/leader/wallet/withdraw', delayMs: 15_000 });

  await button(page, /50X+91/).click();
  await withdraw(page, '100');
  await expect(page.getByText('Be patient...')).toBeVisible();
  await button(page, 'Close').click();
  await withdraw(page, '100');

  await expect(page.getByRole('alertdialog')).toContainText('It may have gone already', {
    timeout: 20_000,
  });
  await button(page, 'Ok').click();
  await expect(button(page, 'Withdraw')).toHaveAttribute('aria-busy', 'false');
  const after = await herRows(service);
  await expect(page.getByText(`₹${balanceOf(after)}`, { exact: true }).last()).toBeVisible();
  expect(after.slice(before.length)).toMatchObject([{ type: 'withdrawal', amount: 100 }]);

  // She has the new balance before her, and may take the money for lost all the same.
  await withdraw(page, '100');
  await expect(page.getByRole('alertdialog')).toContainText('It may have gone already');
  expect(await service.requests('/leader/wallet/withdraw')).toHaveLength(1);
});

test('a withdrawal that a restart cuts off is asked about before the next one', async ({
  page,
  open,
  service,
}) => {
  await open({ ...sunita, link: linkTo('WithdrawMoney') });
  const before = await herRows(service);
  await service.answer({ method: 'POST', path: '/leader/wallet/withdraw', delayMs: 15_000 });

  await button(page, /50X+91/).click();
  await withdraw(page, '300');
  await expect.poll(() => herRows(service)).toHaveLength(before.length + 1);

  await open({ ...sunita, link: linkTo('WithdrawMoney') });
  await button(page, /50X+91/).click();
  await withdraw(page, '300');
  await expect(page.getByRole('alertdialog')).toContainText('It may have gone already');
  expect(await herRows(service)).toHaveLength(before.length + 1);
});

test("a UPI id that is added on the way still gets the plan's money", async ({
  page,
  open,
  service,
}) => {
  await open({ ...sunita, link: linkTo('WithdrawFromAcc?from=pcfp') });
  await expect(page.getByText('₹1250')).toBeVisible();

  await page.getByRole('tab', { name: 'UPI ID' }).click();
  await button(page, 'Add New UPI ID').click();
  await field(page, 'UPI').fill(' gudiya@upi ');
  await button(page, 'Verify').click();
  await button(page, 'Save').click();
  await confirmByCode(page, service);

  await button(page, /gudiya@upi/).click();
  await page.getByRole('checkbox', { name: 'Withdraw All Money' }).click();
  await button(page, 'Withdraw').click();
  await expect(page.getByText('₹0').last()).toBeVisible();
  expect((await service.book('savingsPlan')).at(-1)).toMatchObject({
    type: 'withdrawal',
    amount: 1250,
  });
  expect(await service.requests('/leader/wallet/withdraw')).toEqual([]);
});
