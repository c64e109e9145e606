import { expect, test } from 'vitest';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

async function openList(email: string) {
  const { phone, service } = await openPhone({ country: 'US', flags: 'ach-eligibility-enabled' });
  const { app, page, panel, press } = phone;
  await signIn(page, email);
  await panel.follow('https://www.tolvenar.example/en-US?screenName=paymentList');
  const window = page.getByRole('dialog', { name: 'Bank linking' });
  return {
    phone,
    service,
    async add(kind: string) {
      await app.getByTestId('addNewCardLink').click();
      await phone.sees('Select a payment method');
      await app.getByRole('button', { name: kind }).click();
    },
    async atBank(...buttons: string[]) {
      await press('Continue');
      for (const name of buttons) await window.getByRole('button', { name }).first().click();
    },
  };
}

const throughTo = (bank: string) => [bank, 'Sign in', 'Enter the code', 'Finish'];

test('a consumer in the United States links a checking account at the second attempt', async () => {
  const { phone, service, add, atBank } = await openList('us@example.com');
  const { app, press, sees, seesNo } = phone;
  await add('Checking account');
  await sees(/orders in USD/);
  await seesNo('Select a payment method');
  await atBank('Close');
  await atBank(...throughTo('Harbourlight Bank'));

  await sees('1 account can’t be linked because it isn’t a checking account.');
  await sees('Already linked to your Tolvenar account.');
  await sees(/Already used by two other/);
  const accounts = app.getByRole('radio', { name: /Checking/ });
  expect((await accounts.allInnerTexts()).map((text) => text.split(' ')[0])).toEqual([
    'Household',
    'Travel',
    'Everyday',
    'Family',
  ]);
  await expect.poll(() => accounts.nth(2).isDisabled()).toBe(true);
  await press('Household Checking');

  await service.failNext('POST consumers/bank-accounts/link-account', 422);
  await press('Link checking account');
  await sees('Something went wrong');
  await press('Try again');
  await seesNo('Something went wrong');
  await press('Link checking account');
  await sees('Harbourlight Bank •••• 2468');
  await app.getByText('Close', { exact: true }).click();
  await seesNo('Good to know');
  const { bankAccounts } = await service.paymentMethods('us@example.com');
  expect(bankAccounts.map(({ numberMask }) => numberMask)).toEqual(['6789', '2468']);

  await add('Debit or credit card');
  await sees('Add payment method');
  await seesNo('Select a payment method');
});

test('wherever linking breaks off, a screen says so and leads on', async () => {
  const { phone, service, add, atBank } = await openList('us@example.com');
  const { app, press, sees, seesNo } = phone;
  await service.failNext('POST consumers/bank-accounts/create-link-token', 500);
  await add('Checking account');
  await sees('Something went wrong');
  await app.getByText('Close', { exact: true }).click();
  await seesNo('Something went wrong');
  await expect
    .poll(
      async () => (await service.requests()).filter(({ path }) => /eligible$/.test(path)).length,
    )
    .toBeGreaterThan(1);

  await add('Checking account');
  await atBank('End with an error');
  await press('Try again');
  await seesNo('Something went wrong');
  await atBank('Fernhollow', 'Use the bank’s website', 'Allow', 'Finish without a token');
  await press('Try again');
  await seesNo('Something went wrong');
  await atBank(...throughTo('Quillmere Trust'));
  await sees('No eligible account');
  await press('Close button');
  await seesNo('No eligible account');
  await atBank(...throughTo('Quillmere Trust'));
  await sees('No eligible account');
  await press('Link my bank later');
  await seesNo('No eligible account');
  await app.getByTestId('addNewCardLink').hover();
});
