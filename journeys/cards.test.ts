import { expect, test } from 'vitest';
import { faceOf, testCards } from '../server/cards/testCards';
import { type Opened, openPhone } from './openPhone';
import { signIn } from './signIn';

type Phone = Opened['phone'];

const { year } = faceOf(testCards.visa.number);

async function openAddCard({ panel, sees }: Phone) {
  await panel.follow('https://www.tolvenar.example/en-AU?screenName=addCard');
  await sees('Add payment method');
}

const typedIn = ({ app }: Phone, field: string) => app.getByLabel(field).last().inputValue();

test('a consumer in Australia gets a card saved, after some that are refused', async () => {
  const { phone, service } = await openPhone({ device: 'android' });
  const { app, keys, page, panel, press, sees, seesNo, type } = phone;
  await signIn(page, 'au@example.com');
  await openAddCard(phone);
  await expect.poll(() => app.getByText('Billing address').count()).toBe(0);

  await app.getByLabel('cardNumber').click();
  await keys('4111111111111112Isla Penrose');
  await sees('This is not a valid card number');
  await app.getByLabel('cardValidDate').click();
  await keys(`8${year}123`);
  await expect.poll(() => typedIn(phone, 'cardNumber')).toBe('4111 1111 1111 1112');
  await expect.poll(() => typedIn(phone, 'cardValidDate')).toBe(`08/${year}`);
  await expect
    .poll(() => app.getByTestId('submitCardBtn').getAttribute('aria-disabled'))
    .toBe('true');

  await type('cardNumber', testCards.noFunds.number);
  await press('confirm');
  await sees(/isn’t enough money/);
  expect((await typedIn(phone, 'cardNumber')).replaceAll(' ', '')).toBe(testCards.noFunds.number);

  await type('cardNumber', testCards.foreign.number);
  await press('confirm');
  await sees('Whoops!');
  await sees('Please use a card that was issued in your country.');
  await press('Close button');

  await panel.offline();
  await type('cardNumber', testCards.visa.number);
  await press('confirm');
  await sees('Sorry, we couldn’t add your card. Please try again.');
  await panel.online();

  // A number of no brand brings the scan button back.
  await type('cardNumber', '0');
  await app.getByTestId('scanCardBtn').click();
  await page.getByRole('button', { name: 'Don’t allow' }).click();
  await app.getByTestId('scanCardBtn').click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  const scanner = page.getByRole('dialog', { name: 'Card scanner' });
  await scanner.getByText('The consumer’s saved card').waitFor();
  await scanner.getByText('Mastercard').click();
  await expect.poll(() => typedIn(phone, 'cardNumber')).toBe('5555 5555 5555 4444');
  await type('cardSecurityCode', '737');
  await press('confirm');
  await seesNo('Add payment method');

  const preferredCards = async () =>
    (await service.savedCards('au@example.com')).filter(({ preferred }) => preferred);
  await expect
    .poll(preferredCards)
    .toMatchObject([{ brand: 'MASTERCARD', truncatedNumber: '4444', expiry: `20${year}-08-31` }]);
});

test('a consumer in Great Britain changes the billing address and passes the bank’s check', async () => {
  const { phone, service } = await openPhone({
    device: 'iphone',
    country: 'GB',
    flags: '3DS-enabled',
  });
  const { app, page, panel, press, sees, seesNo, type } = phone;
  const bank = app.frameLocator('iframe');
  await signIn(page, 'new.gb@example.com');
  await openAddCard(phone);

  await page.getByText('Test cards').click();
  await page.getByRole('button', { name: testCards.visa.number }).click();
  await press(/3 Larkspur Mews, Leeds, West Yorkshire, LS1 4DY, GB/);
  await sees('Change billing address');
  await press('Enter manually instead');
  await type('street1', '9 Teasel Row');
  await type('city', '');
  await press('Continue');
  await sees('City is required');
  await sees('County');
  await type('city', 'Otley');
  await press('Continue');
  await sees('9 Teasel Row, Otley, West Yorkshire, LS1 4DY, GB');

  await press('confirm');
  await bank.getByText('Is this you?').waitFor();
  await app.getByRole('button', { name: 'Dismiss' }).click({ position: { x: 8, y: 300 } });
  await sees(/^Authentication cancelled/);
  await press('Close button');

  await press('confirm');
  await bank.getByText('Decline').click();
  await sees(/^Authentication failed/);
  await app.getByRole('button', { name: 'Dismiss' }).waitFor({ state: 'detached' });
  await press('Close button');
  await expect.poll(() => service.savedCards('new.gb@example.com')).toEqual([]);

  await service.hold('POST consumers/threeDS/finalise');
  await press('confirm');
  await bank.getByText('Approve').click();
  await sees('Verifying...');
  await expect
    .poll(async () => (await service.requests()).filter(({ path }) => path.endsWith('finalise')))
    .toHaveLength(2);
  await service.release();
  await seesNo('Add payment method');
  await expect
    .poll(() => service.savedCards('new.gb@example.com'))
    .toMatchObject([{ truncatedNumber: '1111', preferred: true }]);

  const requests = await service.requests();
  expect(requests.findLast(({ path }) => path === '/v1/tokenize')).toMatchObject({
    email: null,
    body: { address: { street1: '9 Teasel Row', city: 'Otley', country: 'GB' } },
  });
  expect(JSON.stringify([await panel.told(), requests, page.url()])).not.toMatch(
    /4111 ?1111|Robin Tester/,
  );
});

test('a barcode that is out is cancelled when a card is deleted: it might be the one that pays', async () => {
  const consumer = 'paid-off@example.com';
  const { phone, service } = await openPhone({ device: 'android', contactless: 'no' });
  const { app, press, sees } = phone;
  await signIn(phone.page, consumer);
  await app.getByRole('tab', { name: 'In-Store' }).last().click();
  await press('Next');
  await press('Got it');
  await press('Create a barcode');
  await sees(/Expires in 1[45]:/);

  await press(/1234/);
  const row = (ending: string) => app.getByRole('radio', { name: ending }).last();
  await row('5678').click();
  await press(/^EDIT$/);
  await row('1234').locator('..').getByTestId('deleteCardBtn').click();
  await expect
    .poll(async () => (await service.inStore(consumer)).preApprovals)
    .toMatchObject([{ status: 'CANCELLED' }]);
});
