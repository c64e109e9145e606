/*
 * Logs in on one Android phone, then changes what surrounds it through the panel's own tabs,
 * headings and buttons while watching how the app responds. Local helpers press on the panel,
 * `phone.press` presses in the app. Each stage builds on the session, device or country that the
 * stage before has left, so the order matters.
 */
import { test } from 'vitest';
import { openPhone } from './openPhone';

test('a developer plays the world around the phone from the control panel', async () => {
  const { phone } = await openPhone({ device: 'android' });
  const panel = phone.page.getByLabel('Control panel');
  // A string matches any button whose name contains it, whatever the case, and a click fails if
  // two match.
  const press = (name: string | RegExp) => panel.getByRole('button', { name }).click();
  const unfold = (title: string) => panel.getByRole('heading', { name: title }).click();
  const openTab = (name: string) => panel.getByRole('tab', { name }).click();

  await phone.press('Log in instead');
  await press(/^AU regular@example.com/);
  await phone.press('login');
  await phone.press('allow-touch-id');
  await phone.press('No thanks');

  await openTab('Outside world');
  await unfold('Links');
  await press('Send');
  await phone.sees('Total owing');
  await openTab('Phone');
  await unfold('Clock');
  await press('1 hour');
  await press('1 minute');
  await phone.sees('Or log in with your fingerprint');

  // The same storage in another phone: its owner stays known.
  await panel.getByLabel('Device').selectOption('iPhone with notch');
  const question = phone.page.getByRole('alertdialog', { name: 'Face ID' });
  await openTab('Flags'); // what the phone waits for stays in sight
  await press('Another face');
  await question.waitFor();
  await press('Cancel');
  await question.waitFor({ state: 'hidden' });
  await phone.sees('Or log in with Face ID');

  await openTab('Phone');
  await unfold('Country and build');
  await press('United Kingdom');
  await phone.press('Log in instead');
  await openTab('Accounts and service');
  await press(/^GB gb@example.com/);
  await openTab('Phone');
  // Set before the press on login, so that the attempt itself meets the lost connection.
  await panel.getByRole('radio', { name: 'Offline' }).check();
  await phone.press('login');
  await phone.sees('Sorry, we had trouble signing in.');
});
