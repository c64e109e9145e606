/*
 * Steps that take a consumer to the in-store card's tab, through its tutorial and on to a card in
 * Google Pay, in this order. They work on a phone that is already open and signed in.
 */
import type { Opened } from './openPhone';

type Phone = Opened['phone'];

export const openCardTab = ({ app }: Phone) => app.getByRole('tab', { name: /Card/ }).click();

export async function readCardTutorial({ app }: Phone) {
  // Waiting for the heading first keeps a press of Continue from landing on the page before, whose
  // button has the same name.
  for (const name of [/Tap & pay today/, /Find participating stores/, /Authorise the Card/]) {
    await app.getByRole('heading', { name }).waitFor();
    await app.getByRole('button', { name: 'Continue' }).click();
  }
}

/** From the card with its PIN to the screen that pays. */
export async function addToGooglePay({ phone, service }: Opened) {
  const { page, press, sees, type } = phone;
  await press('Add to Google Pay');
  // The number is masked, as in 049***1234. The wait also makes sure that the code has been sent
  // before the service is asked for the last one.
  await sees(/we sent to 049\*{3}\d{4}/);
  await type('PIN code input', await service.lastCode());
  // This dialog is the phone's and not the app's, so it is looked for on the page.
  await page.getByRole('dialog').getByRole('button', { name: 'Add card' }).click();
  await sees('Your Card is set up!');
  await press('Pay in-store now');
}
