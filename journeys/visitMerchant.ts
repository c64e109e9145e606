import { expect } from 'vitest';
import type { Opened } from './openPhone';

/** From the press on a merchant that takes a single-use card into its site. Gives what can be done there. */
export async function visitMerchant({ phone, service }: Opened, merchant: string) {
  const { app } = phone;
  await phone.sees(`Shop at ${merchant}, pay in 4 with`);
  await phone.press('Continue with');
  await phone.sees('Tap here to pay with');
  await phone.press('Ok, got it');

  const site = app.locator('iframe:not([src*="checkout.tolvenar"])').contentFrame();
  const portal = app.locator('iframe[src*="checkout.tolvenar"]').contentFrame();
  /** Once the app watches the page. Not with the mouse, which misses in a phone that slides or is scaled. */
  async function click(name: string) {
    const target = site.getByRole('link', { name }).or(site.getByRole('button', { name })).first();
    await expect.poll(() => target.evaluate(() => 'tolvenarLookAgain' in window)).toBe(true);
    await target.dispatchEvent('click');
  }
  async function clickInPortal(name: string) {
    await portal.getByText(name, { exact: true }).waitFor();
    const spinners = app.getByLabel('loadingIndicator').filter({ visible: true });
    await expect.poll(() => spinners.count()).toBe(0);
    await portal.getByText(name, { exact: true }).dispatchEvent('click');
  }
  const events = async () => {
    const all = await phone.panel.world((phone) => phone.reports.events.get());
    return (all as { name: string }[]).map(({ name }) => name);
  };
  const formsSeen = async () =>
    (await events()).filter((name) => name.endsWith('Viewed Payment Option in Cart')).length;

  return {
    phone,
    service,
    site,
    portal,
    click,
    clickInPortal,
    cardNumber: () => site.getByLabel('Card number').inputValue(),
    /** Follows a link to a payment form, until the app has noticed the form. */
    async reachForm(link: string) {
      const before = await formsSeen();
      await click(link);
      await expect.poll(formsSeen).toBeGreaterThan(before);
    },
    /** The one that says the card is ready: it covers the top of the page. */
    async closeToast() {
      const alert = app.getByRole('alert', { includeHidden: true });
      const toast = alert.filter({ hasText: 'Ready to use' }).locator('..');
      await toast.getByLabel('Close button').dispatchEvent('click');
      await expect
        .poll(() => toast.evaluate((panel) => panel.getBoundingClientRect().bottom))
        .toBeLessThan(1);
    },
    payLater: () => app.getByTestId('buyNowPayLater').click(),
    continueToPortal: () => app.getByRole('button', { name: 'Continue', exact: true }).click(),
  };
}
