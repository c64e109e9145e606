/*
 * Enters the app by links in two journeys. On an iPhone, a link opened while logged out must
 * survive the login and its offers, and a later login by someone else must show none of the first
 * consumer's orders. On Android, a web page opens in a frame inside the app, and a link sent from
 * outside then leads to a page with a way back.
 */
import { test } from 'vitest';
import { HAS_BEEN_PROMPTED_FOR_PUSH } from '../app/base/constants/storageKeys';
import { enterLogin } from './forms';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

test('a consumer logs in to follow a link, swipes back, and leaves nothing for the next one', async () => {
  const { phone } = await openPhone({ device: 'iphone' });
  const { press, sees, seesNo, swipeBack, panel } = phone;
  await panel.world(
    ({ storage }, key) => storage.items.set({ [key as string]: 'true' }),
    HAS_BEEN_PROMPTED_FOR_PUSH,
  );
  await sees('Log in instead');
  await panel.follow('https://www.tolvenar.example/en-AU/order/100016014');
  await press('Log in instead');
  await enterLogin(phone, 'regular@example.com');
  await sees('Face ID login');
  // The swipe doesn't spare the consumer the refusals: both offers are still declined before the
  // linked order appears.
  await swipeBack();
  await press(/^No thanks/);
  await sees('Set up a PIN');
  await press('No thanks');

  await sees('ORDER # 100016014');
  await swipeBack();
  await sees('Total owing');

  await press(/100016013/);
  await sees('Change card');
  await swipeBack(60); // too short, and no swipe to the next order either
  await sees('$80.00');

  await panel.forward(61);
  await press('Log In');
  await enterLogin(phone, 'new.au@example.com');
  await press('Orders');
  await sees('First time?');
  // Checked after the new consumer's page is seen; on a page still loading, the absence would
  // prove nothing.
  await seesNo('Velo North');
});

test('an Android gives pages of our own back to the app, which shows them and leads on', async () => {
  const { phone } = await openPhone({ device: 'android', flags: 'hardship-payments' });
  const { app, press, sees, panel } = phone;
  await signIn(phone.page, 'arrangement.au@example.com');
  await press('Orders');
  await press('View your payment schedule');
  await sees(/^portal\.tolvenar\.example$/);
  await app.frameLocator('iframe').getByText('portal.tolvenar.example').first().waitFor();
  await press('Close button');
  await app.locator('iframe').waitFor({ state: 'detached' });

  await panel.world(({ hostUrls }) => {
    hostUrls.send('https://www.tolvenar.example/fr-CA/payment-schedule');
  });
  // Without the anchors this would also match "portal.tolvenar.example", the page closed before.
  await sees(/^tolvenar\.example$/);
  await panel.back();
  await sees('View your payment schedule');
});
