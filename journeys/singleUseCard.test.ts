/*
 * Pays in merchants' shops, shown inside the app, with cards made for one purchase. shopAt opens a
 * phone, signs in and enters the shop, and visitMerchant supplies the actions on the shop's page
 * and on the payment portal. A card comes about in a fixed order: fill the cart, reach a form, ask
 * to pay later, approve in the portal. The tests then follow the card number to see where it is
 * filled in, where it must be missing, and what ends it.
 */
import { expect, test } from 'vitest';
import { type Options, openPhone } from './openPhone';
import { signIn } from './signIn';
import { visitMerchant } from './visitMerchant';

async function shopAt(merchant: string, email: string, options: Options) {
  const { phone, service } = await openPhone(options);
  await signIn(phone.page, email);
  await phone.press(/^Shop in \w+ app$/);
  await phone.press(merchant);
  return visitMerchant({ phone, service }, merchant);
}

test('a consumer pays a merchant’s cart with a single-use card, which no other shop gets', async () => {
  const { phone, service, site, click, clickInPortal, cardNumber, reachForm, ...shop } =
    await shopAt('Otter & Pine', 'new.au@example.com', {
      flags: 'ghost-card',
    });
  const { app, panel } = phone;
  await click('Starter set');
  await click('Add to cart');
  await reachForm('Go to checkout');
  await site.getByLabel('Email').fill('kim@example.com');
  // Held back before paying later is pressed, so that the loader stays long enough to be seen.
  await service.hold('POST single_use_cards/analyze_checkout');
  await shop.payLater();
  await app.getByTestId('amountLoader').waitFor();
  // Releases in each round, not just once, in case the app's request arrives after an earlier
  // release.
  await expect
    .poll(() => service.release().then(() => app.getByTestId('amountLoader').count()))
    .toBe(0);
  await phone.sees('We’ve included shipping and tax in this amount');

  await shop.continueToPortal();
  await clickInPortal('Cancel');
  await app.locator('iframe[src*="checkout.tolvenar"]').waitFor({ state: 'detached' });
  // Cancelling in the portal returns to the amount that was found, with nothing lost.
  await expect.poll(() => app.getByLabel('purchase amount').inputValue()).toBe('55.00');

  // Applies to the next page loaded, so it is set right before the portal is opened again.
  await panel.world((phone) => phone.webView.nextLoad.set('fails'));
  await shop.continueToPortal();
  await phone.page.getByText('Failed to load').waitFor();
  await phone.page.getByRole('button', { name: 'Retry' }).click();
  await clickInPortal('terms');
  await expect
    .poll(() => panel.world((phone) => phone.links.shown.get()))
    .toBe('https://www.tolvenar.example/legal/terms');
  await panel.comeBack();

  await service.failNext('POST single_use_cards/confirm', 500);
  await clickInPortal('Approve');
  await phone.sees('Sorry, something went wrong.');
  await phone.press('Try again');
  await phone.sees('Ready to use at Otter & Pine in your Tolvenar App');
  await expect.poll(cardNumber).toMatch(/^4\d{15}$/);
  // Kept to compare with later: the same card must come back on the shop's own pages and must show
  // up nowhere else.
  const number = await cardNumber();
  await shop.closeToast();

  await reachForm('Our partner’s offer of the week');
  await phone.sees(/^finch-sons\.example$/);
  // The partner's page has another host, so its form must stay empty although the card is still
  // valid. Going back to the shop fills the same number in again.
  await expect.poll(() => cardNumber()).toBe('');
  await phone.press('Previous page');
  await expect.poll(cardNumber).toBe(number);

  // A form that is drawn anew after each change, as on many sites.
  await site.getByText('Other ways to ask for a card').dispatchEvent('click');
  await reachForm('Draws itself anew after each change');
  await expect.poll(cardNumber).toBe(number);
  await expect.poll(() => site.getByLabel('Security code').inputValue()).toMatch(/^\d{3}$/);
  await phone.page.waitForTimeout(500); // until it has come to rest
  await click('Pay');
  await site.getByText('Thank you for your order').waitFor();
  await app.getByTestId('buyNowPayLater').waitFor();
  await click('Keep shopping');
  await click('Starter set');
  await reachForm('Express checkout');
  // Gives a late filling time to happen. Without the wait, the empty field would prove nothing
  // about the card already spent.
  await phone.page.waitForTimeout(500);
  expect(await cardNumber()).toBe('');
  const requests = await service.requests();
  // The latest request for a card, with what was read from the shop: the item put in the cart and
  // the email typed into its form.
  expect(requests.findLast(({ path }) => path === '/au/single_use_cards')?.body).toMatchObject({
    items: [
      { name: 'Starter set', pageUrl: 'https://www.otter-pine.example/products/starter-set' },
    ],
    scrapedDetail: { email: 'kim@example.com' },
    userInput: { usingSuggestedAmount: true },
  });
  // The number may be in the shop's form, but not in what the phone tells or in the requests
  // collected above.
  expect(JSON.stringify([await panel.told(), requests])).not.toContain(number);
  await expect.poll(() => app.locator('body').textContent()).not.toContain(number);
});

test('in Great Britain, at a payment page of its own host: a grown cart ends one card, the consumer the next', async () => {
  const { phone, site, portal, click, clickInPortal, cardNumber, reachForm, ...shop } =
    await shopAt('Velo North', 'new.gb@example.com', {
      country: 'GB',
      device: 'android',
      flags: 'ghost-card,ghost-card-update-using-cancel,ghost-card-fill-billing-address',
    });
  // One round through the portal, used for both cards. The heading is checked before approving, so
  // a wrong amount stops the test there. Closing the toast clears the screen for the next press.
  const approve = async (amount: string) => {
    await shop.continueToPortal();
    await portal.getByRole('heading', { name: amount }).waitFor();
    await clickInPortal('Approve');
    await phone.sees('Ready to use at Velo North');
    await shop.closeToast();
  };

  await click('Starter set');
  // Going straight to the form passes over the cart, so its contents aren't known yet; opening the
  // cart afterwards makes them known.
  await reachForm('Express checkout');
  await phone.sees('We have not detected your cart contents for Velo North.');
  await phone.press('Ok, got it');
  await click('Cart (1)');
  await phone.sees('We have detected your cart contents for Velo North.');
  await reachForm('Go to checkout');
  await phone.sees('pay.velo-checkout.example');

  // Who types into the form has the button above the keyboard.
  const button = phone.app.getByTestId('buyNowPayLater');
  // The space between the button and the lower edge: in a window 800 high, a button ending at 500
  // leaves 300, which clears a keyboard of 260.
  const roomBelow = () =>
    button.evaluate((each) => innerHeight - each.getBoundingClientRect().bottom);
  await phone.panel.world(({ keyboard }) => keyboard.show('letters'));
  // Read while the keyboard is up, as the same height also serves as the measure once it is
  // hidden.
  const covered = Number(await phone.panel.world(({ keyboard }) => keyboard.height.get()));
  await expect.poll(roomBelow).toBeGreaterThan(covered);
  await phone.panel.world(({ keyboard }) => keyboard.hide());
  await expect.poll(roomBelow).toBeLessThan(covered);

  await shop.payLater();
  await phone.sees('You are paying at velo-checkout.example');
  await approve('£55.00');
  await expect.poll(cardNumber).toMatch(/^\d{16}$/);
  // One or more capitals and then a digit, as in SW1, show that the billing address was filled in
  // along with the card.
  await expect.poll(() => site.getByLabel('Billing postcode').inputValue()).toMatch(/^[A-Z]+\d/);

  await phone.panel.back();
  // One more set takes the cart from £55.00 to £104.99. The first card no longer fits, so a new
  // amount has to be approved.
  await click('One Starter set more');
  await phone.press('Update single-use payment');
  await approve('£104.99');
  await reachForm('Go to checkout');
  await expect.poll(cardNumber).toMatch(/^\d{16}$/);

  await phone.press('Single-use payment options');
  await phone.press('Cancel single-use payment');
  await phone.sees('Do you want to cancel your single-use payment?');
  // The same words as two presses before, but now on the question that asks for confirmation.
  await phone.press('Cancel single-use payment');
  await phone.sees('We’ve successfully cancelled the single-use payment.');
  await phone.press('Ok, got it');
  await phone.app.getByTestId('buyNowPayLater').waitFor();
  // The form was filled with the second card before it was cancelled. Paying must now be declined
  // by the shop.
  await click('Pay £104.99');
  await site.getByText('Your card was declined.').waitFor();
});
