/*
 * Reads the terms and the privacy policy in the app's frame without an account: by link, back and
 * forward, then with the connection lost, and finally after the phone has ended the page's
 * process.
 */
import { expect, test } from 'vitest';
import { openPhone } from './openPhone';

test('a consumer reads the legal pages before signing up, and finds back without a connection', async () => {
  const { phone } = await openPhone({ country: 'NZ' });
  const page = phone.app.frameLocator('iframe');
  const shows = (heading: string) => page.getByRole('heading', { name: heading }).waitFor();

  await phone.press('Terms');
  await shows('Terms of Service');
  // The first page has none before it, so there must be no button that leads back.
  await expect.poll(() => phone.app.getByRole('button', { name: 'Previous page' }).count()).toBe(0);
  await page.getByRole('link', { name: 'Privacy Policy' }).click();
  await shows('Privacy Policy');
  await phone.press('Previous page');
  await shows('Terms of Service');
  await phone.press('Next page');
  await shows('Privacy Policy');

  await phone.panel.offline();
  // The page itself is already there. It is the load begun by this link that fails and brings the
  // notice.
  await page.getByRole('link', { name: 'Terms of Service' }).click();
  await phone.sees('The Internet connection has been lost.');
  await phone.press('Close button');
  await phone.sees('Create an account');
  await phone.panel.online();
  await phone.press('Terms');
  // The failed load must leave no trace: opened again, the terms show as they did the first time.
  await shows('Terms of Service');

  // The phone needs the memory for another app. Nothing is left over the page then.
  await phone.panel.world(({ webView }) => webView.processEnded.send());
  await page.getByRole('link', { name: 'Privacy Policy' }).click();
  await shows('Privacy Policy');
});
