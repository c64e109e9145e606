/*
 * Plays the rewards hub through the app against a service whose replies can be made to fail. Both
 * tests start from signedIn, which opens a phone, signs in and hands back lazy locators and small
 * actions bound to that phone. The first test claims an offer and spends it in a shop, the second
 * joins the programme and changes a payment setting. What the screen shows is checked against the
 * requests sent or the membership the service holds.
 */
import { expect, test } from 'vitest';
import { type Options, openPhone } from './openPhone';
import { signIn } from './signIn';

async function signedIn(email: string, options: Options) {
  const { phone, service } = await openPhone(options);
  await signIn(phone.page, email);
  const { app } = phone;
  return {
    phone,
    service,
    hub: app.getByTestId('rewardsHub').filter({ visible: true }),
    /** By its role alone: a section's heading has the words of its arrow. */
    push: (name: string | RegExp) => app.getByRole('button', { name, exact: true }).last().click(),
    openTab: () => app.getByRole('tab', { name: 'Rewards' }).click(),
    // Fetches the request list anew at each call, so it can be polled until a late request has
    // come in.
    asked: async (path: string) =>
      (await service.requests()).filter((request) => request.path.includes(path)),
  };
}

test('a member is introduced to the rewards, claims an offer and uses it', async () => {
  const { phone, service, hub, push, openTab, asked } = await signedIn('au@example.com', {
    flags: 'newest,rewards',
  });
  const { app } = phone;
  const claimed = hub.getByTestId('activatedOfferCard').filter({ hasText: 'Otter & Pine' });

  await openTab();
  await phone.sees('Explore Vimro Rewards');
  for (const title of ['Claim offers', 'Unlock benefits']) {
    await app.getByRole('button', { name: 'Continue' }).click(); // there is only that of the page in view
    await app.getByRole('heading', { name: title }).waitFor();
  }
  // Hovering waits until the button has stopped moving, so the box measured next is that of a page
  // at rest.
  await app.getByText('Done', { exact: true }).hover();
  // boundingBox gives null for an element that isn't drawn; expect.unreachable() then fails the
  // test here instead of letting the drag start from nowhere.
  const screen = (await app.getByTestId('hubTutorial').boundingBox()) ?? expect.unreachable();
  // Drags leftwards with 30 pixels to spare at either side: on a screen 390 wide that starts at 0,
  // from x 360 to x 30.
  await phone.drag([screen.x + screen.width - 30, screen.y + 100], [screen.x + 30, screen.y + 100]);
  await phone.seesNo('Unlock benefits');
  await phone.sees('250 points');
  await phone.sees('You can claim 2 offer(s)!');

  await phone.panel.restart();
  await openTab();
  await hub.getByRole('button', { name: 'Claim', exact: true }).first().click();
  await phone.sees('Confirm offer');
  // Has to be queued before the press, as it is the next matching request that gets the 422.
  await service.failNext('POST loyalty/v2/offers/activate', 422);
  await push('Claim offer');
  await phone.sees('Sorry, we encountered a problem');
  await app.getByRole('button', { name: 'Claim offer' }).dblclick();
  await phone.sees('Your offer will be automatically applied when you check out with Tolvenar.');
  await app.frameLocator('iframe').getByText('Otter & Pine').first().waitFor();
  // One request was refused and one went through, which makes two. The double click above may
  // therefore send a single request, or the count would be three.
  await expect.poll(() => asked('offers/activate')).toHaveLength(2);
  await push('Close button');
  await claimed.waitFor();
  await phone.sees('You can claim 1 offer.');

  await claimed.getByRole('button', { name: 'Use Offer' }).click();
  const site = app.frameLocator('iframe');
  // Not with the mouse, which misses in a phone that slides or is scaled.
  for (const name of ['Starter set', 'Add to cart', 'Go to checkout', 'Check out with Tolvenar']) {
    // A step of the shop may be a link or a button, so either role will do under the same name.
    const target = site.getByRole('link', { name }).or(site.getByRole('button', { name }));
    await target.first().dispatchEvent('click');
  }
  await site.getByText('Thank you for your order').waitFor();
  await push('Close button');
  await push('Your offers');
  await phone.sees('You’ve saved $40.00 with your offers so far.');
  // The day needs two digits: "Used Mar 07" counts, "Used Mar 7" doesn't.
  await expect.poll(() => app.getByText(/^Used \w{3} \d\d$/).count()).toBe(2);
});

test('a newcomer follows the banner, joins, and chooses to pay nothing up front', async () => {
  const email = 'new.gb@example.com';
  const { phone, service, hub, push } = await signedIn(email, {
    flags: 'rewards',
    country: 'GB',
    device: 'android',
  });
  const { app } = phone;

  await phone.sees('Vimro Rewards offers');
  await app.getByTestId('promoBanners').getByRole('button').first().click();
  await push('Skip');
  await service.failNext('PUT loyalty/v2/change-enrollment', 422);
  await push('Join Vimro Rewards');
  await phone.sees('Sorry, we encountered a problem');
  await hub.getByRole('button', { name: 'Try again' }).first().click();
  await phone.sees('Unlock next offer');

  // Before joining, a tap on an offer opens the invitation. The same tap further down, made as a
  // member, tells how many points are missing instead.
  await hub.getByTestId('offerCard').first().click();
  await phone.sees('Join Vimro Rewards today');
  await push('Join Vimro Rewards');
  await phone.seesNo('Join Vimro Rewards today');
  await expect.poll(() => service.rewards(email)).toMatchObject({ membership: 'member' });

  await push(/Pay nothing up front/);
  await app.getByRole('switch', { name: 'Pay nothing up front:' }).click();
  // Polled because the switch moves on the screen before the service need have heard of it.
  await expect.poll(() => service.rewards(email)).toMatchObject({ paysNothingUpFront: true });
  await phone.panel.back();

  await hub.getByTestId('offerCard').first().click();
  await phone.sees('You’re 100 points away from unlocking an offer.');
  await push('Continue to Otter & Pine');
  // The shop's page has to be there first. A count of zero would otherwise pass while nothing was
  // loaded yet.
  await app.frameLocator('iframe').getByText('Otter & Pine').first().waitFor();
  await expect.poll(() => app.getByText(/automatically applied/).count()).toBe(0);
});
