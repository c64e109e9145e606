/*
 * Cuts off the request for the app's later screens, restarts the app and expects the launch screen
 * to report the failure. Once the request is let through again, pressing the same button must
 * bring the form.
 */
import { test } from 'vitest';
import { openPhone } from './openPhone';

test('when the rest of the app can’t be had the launch screen says so, and the next try brings it', async () => {
  const { phone } = await openPhone();
  await phone.sees('Log in instead');
  // Stands before the restart, so that the restarted app can't fetch the screens unhindered.
  await phone.page.route('**/laterScreens*', (route) => route.abort());
  await phone.panel.restart();
  await phone.press('Create New Account');
  await phone.sees('Something went wrong. Please try again.');

  await phone.page.unrouteAll();
  await phone.press('Create New Account');
  await phone.app.getByLabel(/mail/).last().waitFor();
});
