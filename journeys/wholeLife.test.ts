/*
 * Takes a consumer from sign-up to a last login by PIN in three set-ups: the flags as shipped,
 * everything switched on, and Canada in French. Each test starts watchForSecrets before anything
 * is typed, then signs up, buys, pays and logs out. Its own expectOwed compares a running debt in
 * cents with the service and with the app's screens. These totals build on one another, so a
 * purchase added or left out shifts the figures after it. The closing call of expectNoSecrets
 * searches what was kept meanwhile for the secrets gathered on the way.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { testCards } from '../server/cards/testCards';
import { chooseFromList, choosePin, enterPin, field, fillInCard } from './forms';
import { addToGooglePay, openCardTab, readCardTutorial } from './inStoreCardSteps';
import { type Opened, openPhone } from './openPhone';
import { moveNextPayment, pick, returnByMail } from './orderOptions';
import { visitMerchant } from './visitMerchant';
import { watchForSecrets } from './watchForSecrets';

type Phone = Opened['phone'];

const email = 'ada@example.com';
const mobile = '0491579455';
const password = 'heron-candle-7';
// With a nought in front, so that no count or duration in a text equals them.
const pin = '0852';
const cardPin = '0481';
const securityCode = '047';
/**
 * Known before a test starts. Secrets that arise during it, such as the barcode's code and the
 * card's token, are added in the closing call.
 */
const typed = [password, pin, securityCode, testCards.visa.number];

const store = 'Otter & Pine';
const LIMIT = 100_000;
const PAID = 'Your payment was successfully made!';

test('a consumer’s whole life, with the flags as shipped', async () => {
  const opened = await openPhone({ device: 'iphone', contactless: 'no' });
  const { phone, service } = opened;
  const { app, press, sees } = phone;
  const expectNoSecrets = await watchForSecrets(opened);

  // With 9000 owed, In-Store must show 100,000 - 9000 = 91,000 cents, or $910.00. A call ends on
  // the Orders tab, where the next step can press the store's name.
  async function expectOwed(cents: number) {
    await expectAtService(opened, cents);
    await openTab(phone, 'In-Store');
    await expectAmount(app.getByTestId('amountToSpend'), LIMIT - cents);
    await openTab(phone, 'Orders');
    if (!cents) return sees(/first time/i);
    await expectAmount(
      shown(phone, /60 days/i)
        .locator('..')
        .getByText('$'),
      cents,
    );
  }

  await press('Create an account');
  await field(phone, 'email').fill(email);
  await field(phone, 'password').fill(password);
  await field(phone, 'mobile').fill(mobile);
  await press('next button');
  await sees('Enter the code we sent you');
  await phone.type('code input', await service.lastCode());
  await sees('What’s your name?');
  await phone.keys('Ada\n\nLark\n07031990');
  await press('next button');
  // phone.keys names no field, so the search box must have the focus before the address is typed.
  await field(phone, 'searchText').and(app.locator(':focus')).waitFor();
  await phone.keys('12 Wat');
  await press(/^12 Wattle Lane/);
  await press('next button');
  const licence = await agreeAndProveIdentity(opened);

  await sees('Add a payment method');
  await fillInCard(phone, testCards.visa.number, securityCode);
  await press('next button');

  await press(/No thanks/);
  await press('allow-pin-code');
  await choosePin(phone, pin);
  await press('allow-notifications');
  await phone.page.getByRole('alertdialog').getByText('Allow', { exact: true }).click();

  await favourStore(opened);
  // Goes through the tab's introduction here, so that expectOwed can open the tab and read the
  // amount straight away.
  await openTab(phone, 'In-Store');
  await press('Next');
  await press('Got it');
  await expectOwed(0);

  await openTab(phone, 'In-Store');
  await press('Create a barcode');
  await sees(/Expires in/);
  const { orderId, code } = await payAtTill(opened);
  await press('View Order');
  await seesOrder(phone, '$90.00');
  await press('Back button');
  // The till charges $120.00. A quarter, $30.00, is paid at once, so 9000 cents stay owed.
  await expectOwed(9000);

  await shown(phone, store).click();
  await seesOrder(phone, '$90.00');
  await press('pay now');
  await press('confirmButton');
  await sees(PAID);
  await phone.seesNo('Payment total');
  await seesOrder(phone, '$60.00');
  await press('Back button');
  await expectOwed(6000);

  await press('Profile');
  await press('Log out');
  await sees('Enter your pincode to login');
  await enterPin(phone, pin);
  await expectOwed(6000);

  // toMatchObject compares an array's length too, so there must be exactly one taken payment: the
  // $30.00 paid by hand. The quarter paid at the till isn't in this list.
  await expect.poll(() => service.takenPayments()).toMatchObject([{ orderId, cents: 3000 }]);
  await expectNoSecrets([...typed, licence, code, await cardToken(opened)]);
});

test('a consumer’s whole life, with everything on', async () => {
  const opened = await openPhone({ device: 'android', flags: 'everything' });
  const { phone, service } = opened;
  const { app, page, panel, press, sees } = phone;
  const expectNoSecrets = await watchForSecrets(opened);

  async function expectOwed(cents: number) {
    await expectAtService(opened, cents);
    await openCardTab(phone);
    await expectAmount(app.getByTestId('availableToSpend'), LIMIT - cents);
    await openTab(phone, 'Orders');
    const header = shown(phone, 'Total you owe').locator('..').getByText('$');
    // Two amounts stand beside the label, the debt first and then what is left to spend. With
    // 22,125 owed they are $221.25 and $778.75.
    await expectAmount(header.nth(0), cents);
    await expectAmount(header.nth(1), LIMIT - cents);
  }

  await press('Create an account');
  await field(phone, 'email').click();
  await phone.keys(`${email}\n${password}\n${mobile}`);
  await press('Continue');
  await sees('Enter the 6-digit code we sent');
  await phone.type('code input', await service.lastCode());
  await field(phone, 'firstName').click();
  await phone.keys('Ada\n\nLark\n07031990');
  await field(phone, 'Residential address').click();
  await phone.type('searchText', '12 Wat');
  await press(/^12 Wattle Lane/);
  const licence = await agreeAndProveIdentity(opened);

  await fillInCard(phone, testCards.visa.number, securityCode);
  await press('Add your card');

  await press('allow-pin-code');
  await typePin(phone, 'Enter a 4 digit code', pin);
  await typePin(phone, 'Repeat your 4 digit code', pin);
  await sees('$1000.00');
  await press('Start shopping');

  await favourStore(opened);

  await openCardTab(phone);
  await readCardTutorial(phone);
  await press('Create a PIN now');
  await typePin(phone, 'Manage PIN for your Tolvenar Card', cardPin);
  await typePin(phone, 'Confirm the PIN for your card', cardPin);
  await addToGooglePay(opened);
  await press('When you’re ready to pay in-store');
  await expectOwed(0);

  await openCardTab(phone);
  await press('in-store barcode');
  await app.getByLabel('barcode', { exact: true }).waitFor();
  const { orderId, code } = await payAtTill(opened);
  await press('View Order');
  await sees('$90.00');
  await leaveOrder(phone);
  await expectOwed(9000);

  await openCardTab(phone);
  await press('Pay in-store now with Google Pay');
  // The terminal lies in the page around the app's frame, hence page and not app. comeBack then
  // returns to the app.
  await page.getByRole('button', { name: 'Hold to the terminal' }).click();
  await page.getByText(/Approved: order/).waitFor();
  await panel.comeBack();
  await sees('Order approved');
  await press('Close button');
  await expectOwed(18_000);

  await openTab(phone, 'Shop');
  await press(/^Shop in \w+ app$/);
  await app.getByRole('button', { name: store }).click();
  const singleUseNumber = await payCart(opened, 82_000);
  // A quarter of the $55.00 cart, $13.75, is paid at once: 18,000 + 5500 - 1375 = 22,125.
  await expectOwed(22_125);

  // Two orders have $90.00 remaining by now, the barcode's and the terminal's. The older is meant,
  // and orderId confirms it.
  await openOrder(phone, '$90.00', orderId);
  await press('Make a payment');
  await press('Pay $30.00');
  await app.getByTestId('confirmPaymentButton').click();
  await sees(PAID);
  await leaveOrder(phone);
  await expectOwed(19_125);

  await openOrder(phone, '$60.00', orderId);
  // Two payments are done, one at the till and one by hand, so the next one due stands at index 2.
  const moved = await moveNextPayment(phone, dayjs((await service.dueDates(email, orderId))[2]));
  await leaveOrder(phone);
  await expectOwed(19_125);

  await openOrder(phone, '$60.00', orderId);
  await returnByMail(opened, orderId, moved);
  await leaveOrder(phone);
  await expectOwed(19_125);

  await openTab(phone, 'Shop');
  await sees('In-App Only');
  await panel.back();
  await press('Profile');
  await press(/^Log ?out$/i);
  await typePin(phone, 'Enter your pincode to login', pin);
  await expectOwed(19_125);

  await expect.poll(() => service.takenPayments()).toMatchObject([{ orderId, cents: 3000 }]);
  await expectNoSecrets([
    ...typed,
    licence,
    code,
    await cardToken(opened),
    cardPin,
    singleUseNumber,
  ]);
});

test('a consumer’s whole life in Canada, in French on a small phone', async () => {
  const opened = await openPhone({
    device: 'iphoneSmall',
    country: 'CA',
    language: 'fr_CA',
    flags: 'everything',
  });
  const { phone, service } = opened;
  const { app, panel, press, sees } = phone;
  const expectNoSecrets = await watchForSecrets(opened);

  async function expectOwed(cents: number) {
    await expectAtService(opened, cents);
    await openTab(phone, 'En magasin');
    await expectAmount(app.getByTestId('amountToSpend'), LIMIT - cents);
    await openTab(phone, 'Commandes');
    const header = shown(phone, 'Total à payer').locator('..').getByText('$');
    await expectAmount(header.nth(0), cents);
    await expectAmount(header.nth(1), LIMIT - cents);
  }
  /** Once nothing lies over the order any more. */
  const seesOrderAlone = () => app.getByRole('button', { name: 'Faire un paiement' }).hover();
  // Earlier steps can leave a confirmation over the order, so the menu is pressed only once the
  // order is free again.
  async function chooseOption(option: string) {
    await seesOrderAlone();
    await press('Options de la commande');
    await press(option);
  }

  await press('Créer un compte');
  await app.getByRole('button', { name: 'Canada (+1)' }).waitFor(); // as the phone's language
  await field(phone, 'email').click();
  await phone.keys(`${email}\n${password}\n6135550999`);
  await press('Continuer');
  await sees('Entrez le code à 6 chiffres');
  await phone.type('code input', await service.lastCode());
  await field(phone, 'firstName').click();
  await phone.keys('Ada\n\nLark\n03071990');
  await field(phone, 'Adresse de résidence').click();
  await phone.type('searchText', 'Mésan');
  await press(/^75 Rue des Mésanges/);
  await press('Accepter et continuer');
  await fillInCard(phone, testCards.visa.number, securityCode);
  await press('confirm');
  await sees('Activer les notifications');
  await press(/^Passer cette étape/);
  await press('allow-pin-code');
  await typePin(phone, 'Entrez un code à 4 chiffres', pin);
  await typePin(phone, 'Répétez votre code à 4 chiffres', pin);
  await sees('$1000.00');
  await press('Commencer à magasiner');

  await app.getByTestId('closeFavoritesIntro').click();
  await press(/^Shop in \w+ app$/);
  await app.getByRole('button', { name: store }).click();
  const singleUseNumber = await payCart(opened, LIMIT);
  await openTab(phone, 'En magasin');
  await press('Suivant');
  await press('Compris');
  await expectOwed(4125);

  await openTab(phone, 'En magasin');
  await press('Créer un code-barres');
  await sees(/Expire dans/);
  const { orderId, code } = await payAtTill(opened, `Votre achat chez ${store} de $120.00`);
  await press('Voir la commande');
  await sees('$90.00');
  await seesOrderAlone();
  await panel.back();
  await expectOwed(13_125);

  await press('Toutes les commandes');
  await app.getByRole('link', { name: '$90.00' }).last().click();
  await seesOrderAlone();
  await press('Faire un paiement');
  await press('Payer $30.00');
  await app.getByTestId('confirmPaymentButton').click();
  await sees('Votre paiement a été effectué!');

  await chooseOption('Changer la date du prochain paiement');
  const due = dayjs((await service.dueDates(email, orderId))[2]);
  const moved = due.add(7, 'day');
  // The picker is found by the date it shows at first, three days after the due one. The seventh
  // day is chosen instead.
  await pick(phone, due.add(3, 'day').format('dddd, D'), moved.format('dddd, D'));
  await press('Confirmer la date');
  await sees('Votre prochain paiement a été reporté');

  await chooseOption('Retourner une commande');
  await press('Continuer');
  await press('Déclarer mon retour');
  await pick(phone, 'Articles déjà renvoyés?', 'Oui');
  await app.getByPlaceholder('MM').click();
  await phone.keys(dayjs().format('MMDDYYYY'));
  await pick(phone, 'Pourquoi ce retour?', 'J’ai changé d’avis');
  await press('Envoyer');
  // Counts from the moved date, not from the first one: due on the 1st and moved to the 8th, it
  // must show the 22nd.
  await sees(moved.add(14, 'day').format('MMMM DD, YYYY'));
  await press('Retour à la commande');
  await seesOrderAlone();
  await panel.back();
  // Only the $30.00 payment counts: 13,125 - 3000 = 10,125. Neither the new date nor the return
  // changes the debt.
  await expectOwed(10_125);

  await openTab(phone, 'Magasiner');
  await sees('In-App Only');
  await panel.back();
  await press('Profil');
  await press('Me déconnecter');
  await typePin(phone, 'Entrez votre NIP pour vous connecter', pin);
  await expectOwed(10_125);

  await expectNoSecrets([...typed, code, await cardToken(opened), singleUseNumber]);
});

/** The records don't know the newcomer, so a driver's licence is asked for. Gives its number. */
async function agreeAndProveIdentity({ phone, service }: Opened) {
  // The check begins as soon as the app hears that the profile is saved.
  await phone.page.route(
    '**/consumers/profile',
    async (saving) => {
      // The order matters. The profile is saved first, then the identity is set while the app
      // still waits, and only then does the app get its answer. Answered earlier, it could begin
      // the check before the refusal is in place. The route serves one request, so later saves
      // pass untouched.
      const response = await saving.fetch();
      await service.setIdentity(email, 'creditRefuses');
      await saving.fulfill({ response });
    },
    { times: 1 },
  );
  await phone.press('Agree and continue');
  await phone.sees("You're almost there");
  await phone.press('Continue');
  await chooseFromList(phone, 'State', 'NSW');
  const { number } = (await service.identity(email)).papers.licence;
  await phone.type('licenceNumber', number);
  await phone.press('Agree and continue');
  await phone.sees('Congratulations!');
  await phone.press('Continue');
  await expect.poll(() => service.identity(email)).toMatchObject({ status: 'VERIFIED' });
  return number;
}

/**
 * Closes the introduction, finds the store by part of its name and ticks its card. The poll at the
 * end waits until the service holds this store as the sole favourite, so a tick that is never
 * saved fails here.
 */
async function favourStore({ phone, service }: Opened) {
  const { app } = phone;
  await app.getByTestId('closeFavoritesIntro').click();
  await phone.press('Search brands, products, stores...');
  await phone.sees('Your recent searches will show up here');
  await phone.keys('otter');
  await app.getByTestId('searchPanel').getByRole('button', { name: store }).click();
  await phone.sees('1 Result');
  await app.getByTestId('storeCard').filter({ visible: true }).getByRole('checkbox').last().click();
  await expect.poll(async () => (await service.favourites(email)).stores).toEqual([store]);
}

/** In the older design, once it stands still. */
async function seesOrder({ app, sees }: Phone, remaining: string) {
  // Nothing is pressed: Playwright's hover waits until the button has stopped moving, which makes
  // it a test for stillness.
  await app.getByRole('button', { name: 'Change card' }).hover();
  await sees(remaining);
}

/** Once nothing lies over the order any more. */
async function leaveOrder({ app, panel }: Phone) {
  // hover also waits until the button itself would receive the pointer, so a sheet still lying
  // over it holds up the step back.
  await app.getByRole('button', { name: 'Make a payment' }).hover();
  await panel.back();
}

/** From a merchant's tile and back to it: pays a cart of $55.00. Gives the card's number. */
async function payCart(opened: Opened, available: number) {
  const { phone } = opened;
  const shop = await visitMerchant(opened, store);
  await shop.click('Starter set');
  await shop.click('Add to cart');
  await shop.reachForm('Go to checkout');
  await shop.payLater();
  const balance = shown(phone, 'Your Available Balance').locator('..').getByText('$');
  // The balance before this purchase counts, so callers pass the limit less the earlier debt:
  // 100,000 - 18,000 = 82,000.
  await expectAmount(balance, available);
  await phone.sees('We’ve included shipping and tax in this amount');
  await shop.continueToPortal();
  await shop.clickInPortal('Approve');
  // The number reaches the merchant's form some time after the approval. Read at once, the field
  // could still be empty.
  await expect.poll(shop.cardNumber).toMatch(/^4\d{15}$/);
  const number = await shop.cardNumber();
  await shop.closeToast();
  await shop.click('Pay $55.00');
  await shop.site.getByText('Thank you for your order').waitFor();
  await phone.press('Close button');
  return number;
}

/** The till scans the barcode that the phone shows. */
async function payAtTill(
  { phone, service }: Opened,
  confirmation = `Your purchase with ${store} for $120.00 is confirmed`,
) {
  // expect.unreachable throws when it is called, and a fallback runs only if the value is missing.
  // So a missing barcode or order number fails here, and neither result can be undefined.
  const code =
    (await service.inStore(email)).preApprovals[0]?.barCode?.code ?? expect.unreachable();
  const { orderId = expect.unreachable() } = await service.scanBarcode({ consumer: email, code });
  await phone.sees(confirmation);
  return { orderId, code };
}

/** The newer designs have cells in place of a keypad. */
async function typePin(phone: Phone, request: string, digits: string) {
  // Choosing a PIN shows the same input twice. Waiting for the request's own words keeps the
  // repeated digits from going into the first screen.
  await phone.sees(request);
  await phone.type('PIN code input', digits);
}

/** The oldest of those on which so much remains. */
async function openOrder(phone: Phone, remaining: string, orderId: string) {
  await phone.press('All orders');
  await phone.app
    .getByRole('link', { name: `${remaining} remaining` })
    .last()
    .click();
  await phone.sees(`IN-STORE # ${orderId}`);
}

/**
 * Asks for exactly one saved card, ending in 1111, so the token given is the one that belongs to
 * the card typed at sign-up.
 */
async function cardToken({ service }: Opened) {
  const cards = await service.savedCards(email);
  expect(cards).toMatchObject([{ truncatedNumber: '1111' }]);
  return cards[0]?.token ?? expect.unreachable();
}

/**
 * Adds up the open orders, such as 9000 + 9000 + 4125 = 22,125, and gives 0 when there are none.
 * The service is asked once, without polling, so callers first wait for the screen that confirms a
 * purchase or payment.
 */
async function expectAtService({ service }: Opened, cents: number) {
  const open = await service.openOrders();
  expect(open.reduce((sum, { owedCents }) => sum + owedCents, 0)).toBe(cents);
}

/**
 * Polls, since the screen may lag behind the service. "$1,000.00" becomes 1000 and is compared
 * with 100,000 / 100. Missing text becomes NaN, which equals no amount, so the poll goes on.
 */
const expectAmount = (amount: ReturnType<typeof shown>, cents: number) =>
  expect
    .poll(async () => Number((await amount.textContent())?.replace(/[$,]/g, '')))
    .toBe(cents / 100);

/**
 * Hidden matches are dropped before the first is taken. The other way round, a hidden one standing
 * first would leave nothing to find.
 */
const shown = ({ app }: Phone, text: string | RegExp) =>
  app.getByText(text).filter({ visible: true }).first();

/** By its role: the shops' tiles and tabs say "In-Store" too. */
const openTab = ({ app }: Phone, name: string) => app.getByRole('tab', { name }).last().click();
