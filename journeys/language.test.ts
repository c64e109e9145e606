/*
 * A Canadian reads the app in French on a phone set to that language. After the session has run
 * out an American logs in on the same phone and must find English, with nothing French left over.
 */
import { test } from 'vitest';
import { enterLogin } from './forms';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

test('a Canadian reads French up to the terms, and an American on the same phone English', async () => {
  const { phone } = await openPhone({ language: 'fr_CA', flags: 'show-bottom-tab-labels' });
  await signIn(phone.page, 'ca@example.com');
  await phone.press('Commandes');
  await phone.sees('Payer maintenant');

  // One minute more than the idle hour that ends a session, so the terms are opened by somebody
  // signed out.
  await phone.panel.forward(61);
  await phone.press('Conditions');
  await phone.app.frameLocator('iframe').getByText('Canada · français').waitFor();
  await phone.press('Close button');

  await phone.press('Me connecter');
  await enterLogin(phone, 'us@example.com');
  await phone.press('Orders');
  await phone.sees('Pay now');
  await phone.seesNo(/Payer|Commandes/);
});
