import { SEEDED_PASSWORD } from '../server/seeds';
import type { Opened } from './openPhone';

type Phone = Opened['phone'];

export const field = ({ app }: Phone, label: string) =>
  app.getByLabel(label, { exact: true }).filter({ visible: true });

/** On the login that is open. */
export async function enterLogin({ press, type }: Phone, email: string) {
  await type('Email', email);
  await type('Password', SEEDED_PASSWORD);
  await press('login');
}

/** The older form has a field each for month and year, the redesigned one a single one. */
export async function fillInCard(phone: Phone, number: string, securityCode = '123') {
  await field(phone, 'cardNumber').fill(number);
  await field(phone, 'cardHolderName').fill('Ada Lark');
  if (await field(phone, 'cardValidDate').count()) {
    await field(phone, 'cardValidDate').fill('12/39');
  } else {
    await field(phone, 'cardExpiryMonth').fill('12');
    await field(phone, 'cardExpiryYear').fill('39');
  }
  await field(phone, 'cardSecurityCode').fill(securityCode);
}

/** From the list that a field opens. The list keeps the focus until it has gone. */
export async function chooseFromList({ app, press }: Phone, name: string, row: string) {
  await press(name);
  const backdrop = app.getByRole('button', { name: 'Dismiss' });
  await backdrop.waitFor();
  await app.getByText(row, { exact: true }).last().click();
  await backdrop.waitFor({ state: 'detached' });
}

export async function enterPin({ press }: Phone, pin: string) {
  for (const digit of pin) await press(digit);
}

export async function choosePin(phone: Phone, pin: string) {
  for (const heading of ['Enter a 4-digit pincode', 'Re-enter your pincode']) {
    await phone.sees(heading);
    await enterPin(phone, pin);
  }
}
