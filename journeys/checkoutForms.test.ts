import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { fillScript, WATCH_SCRIPT } from '../app/single-use-card/autofill/autofillScripts';
import { ghostCardMappers } from '../app/single-use-card/model/ghostCardMappers';
import { toLocalAddress } from '../server/pages/localSites';
import { startService } from '../server/startService';
import { patience } from '../tests/patience';
import { launchBrowser } from './launchBrowser';

// The forms that shops have, filled by the scripts that the app runs in their pages.

const { mapCreditCardToPellixPayload, mapConsumerProfile, containsCreditCardFields } =
  ghostCardMappers;
const card = { cardType: 'VISA', cardNumber: '4111111111117001', cvc: '123', expiry: '2031-04' };
const values = {
  ...mapCreditCardToPellixPayload(card),
  ...mapConsumerProfile({ postcode: 'H2X 1Y4' }),
};

let browser: Browser;
let service: Awaited<ReturnType<typeof startService>>;
beforeAll(async () => {
  browser = await launchBrowser();
  service = await startService();
});
afterAll(async () => {
  await browser.close();
  service.stop();
});

/** A shop's form, with an app that fills it by itself whenever the page tells of card fields. */
async function openForm(name: string) {
  const context = await browser.newContext();
  context.setDefaultTimeout(patience);
  const page = await context.newPage();
  const run = (script: string) => page.evaluate(`(function () {${script}})()`);
  const told: string[][] = [];
  await page.exposeFunction('tell', async (text: string) => {
    const { type, payload } = JSON.parse(text);
    if (type === 'formDetected') told.push(payload.fields);
    const isCardForm = type === 'formDetected' && containsCreditCardFields(payload.fields);
    if (isCardForm || type === 'formRedrawn') await run(fillScript(values, false));
  });
  await page.addInitScript('window.ReactNativeWebView = { postMessage: (text) => tell(text) }');
  const { port } = new URL(service.url);
  await page.goto(toLocalAddress(`https://www.otter-pine.example/checkout/${name}`, port));
  await run(WATCH_SCRIPT);
  return { page, run, told, close: () => context.close() };
}

const typed = (page: Page) =>
  page.evaluate<Record<string, string>>(`Object.fromEntries(
    [...document.querySelectorAll('input:not([type=radio]), select')].map(({ name, value }) => [name, value])
  )`);

const number = card.cardNumber;
test.each([
  [
    'redraws',
    { cardNumber: number, expiry: '04/31', cvc: '123', cardHolder: 'Tolvenar Single Use' },
  ],
  ['formats', { cardNumber: '4111 1111 1111 7001', expiry: '04 / 31', cvc: '123' }],
  [
    'placeholders',
    { cardNumber: number, expiry: '04/2031', cvc: '123', cardHolder: 'Tolvenar Single Use' },
  ],
  ['spoken', { cardNumber: number, expiry: '04 / 31', cvc: '123' }],
  [
    'lists',
    {
      cardNumber: number,
      month: '04',
      year: '2031',
      cvc: '123',
      firstName: 'Tolvenar',
      lastName: 'Single Use',
    },
  ],
  ['names', { cardNumber: number, month: 'April', year: '31', cvc: '123' }],
  [
    'french',
    {
      cardNumber: number,
      cardHolder: 'Tolvenar Single Use',
      expiry: '04/31',
      cvc: '123',
      billingPostcode: 'H2X 1Y4',
    },
  ],
  ['sign-in', { sent: '', verification: '', once: '' }],
  [
    'gift-card',
    {
      cardNumber: number,
      expiry: '04/31',
      cvc: '123',
      giftNumber: '',
      giftCode: '',
      member: '',
      note: '',
      newsletter: '',
      where: '',
    },
  ],
  ['traps', { cardNumber: number, expiry: '04/31', cvc: '123', helper: '', away: '', dot: '' }],
  ['late', { cardNumber: number, expiry: '2031-04', cvc: '123' }],
  ['framed', { cardHolder: 'Tolvenar Single Use' }],
])('the form "%s" gets what it asks for, and nothing else', async (name, expected) => {
  const { page, told, close } = await openForm(name);
  await expect.poll(() => typed(page)).toEqual(expected);
  await page.waitForTimeout(500); // what is filled stays, and nothing more is
  expect(await typed(page)).toEqual(expected);
  expect(told.some(containsCreditCardFields)).toBe(Object.values(expected).some(Boolean));
  for (const frame of page.frames().slice(1)) {
    expect(await frame.getByPlaceholder('Card number').inputValue()).toBe('');
  }
  await close();
});

const changes = (page: Page) => page.evaluate('Number(document.forms[0].dataset.changes)');

test('a form that draws itself anew is filled once, one that keeps losing its values three times', async () => {
  const redrawn = await openForm('redraws');
  const forgetful = await openForm('forgets');
  await expect.poll(() => changes(forgetful.page)).toBe(9);
  await forgetful.page.waitForTimeout(1500);
  expect([await changes(redrawn.page), await changes(forgetful.page)]).toEqual([4, 9]);
  await redrawn.close();
  await forgetful.close();
});

test('a page that loads anew after each change is given up, too, until the consumer does something', async () => {
  const { page, run, close } = await openForm('reloads');
  page.on('load', () => run(WATCH_SCRIPT).catch(() => {})); // it may be gone again
  const loads = () => page.evaluate('Number(sessionStorage.loads)').catch(() => 0);
  await expect.poll(loads).toBe(4);
  await page.waitForTimeout(1500);
  expect(await loads()).toBe(4);
  await page.getByLabel('Security code').fill('1');
  await page.getByLabel('Card number').click();
  await expect.poll(loads).toBeGreaterThan(5);
  await close();
});

test('what the consumer has changed stays until they ask for the card again, which then comes as a whole', async () => {
  const { page, run, close } = await openForm('redraws');
  await expect.poll(() => typed(page)).toMatchObject({ cardNumber: number, cvc: '123' });
  await page.waitForTimeout(500);
  await page.getByLabel('Card number').fill('5555555555554444');
  await page.getByLabel('Security code').fill('');
  await page.getByLabel('Name on card').click();
  await page.waitForTimeout(800);
  await run(fillScript(values, false));
  expect(await typed(page)).toMatchObject({ cardNumber: '5555555555554444', cvc: '' });

  await run(fillScript(values, true));
  await expect
    .poll(() => typed(page))
    .toMatchObject({ cardNumber: number, expiry: '04/31', cvc: '123' });
  await close();
});

test('a part of the form that opens is filled, and not before', async () => {
  const { page, told, close } = await openForm('methods');
  await page.waitForTimeout(500);
  expect([told.some(containsCreditCardFields), Object.values(await typed(page)).join('')]).toEqual([
    false,
    '',
  ]);
  await page.getByText('Credit card').click();
  const credit = { cardNumber: number, expiry: '04/31', cvc: '123' };
  await expect.poll(() => typed(page)).toMatchObject({ ...credit, debitNumber: '' });
  await page.getByText('Debit card').click();
  const debit = { debitNumber: number, debitExpiry: '04/31', debitCode: '123' };
  await expect.poll(() => typed(page)).toEqual({ ...credit, ...debit });
  await close();
});

test('a form that asks for the number first gets the rest in its next step', async () => {
  const { page, close } = await openForm('steps');
  await expect.poll(() => typed(page)).toEqual({ cardNumber: number });
  await page.getByText('Next').click();
  await expect.poll(() => typed(page)).toEqual({ expiry: '04/31', cvc: '123' });
  await close();
});

test('a field that comes after a choice is filled, too', async () => {
  const { page, close } = await openForm('choice');
  await expect.poll(() => typed(page)).toEqual({ cardNumber: number, expiry: '04/31' });
  await page.getByLabel('Credit card').click();
  await expect.poll(() => typed(page)).toMatchObject({ cvc: '123' });
  await close();
});

test('a page of two thousand fields goes on while it is watched', async () => {
  const page = await browser.newPage();
  await page.setContent(
    '<form id="form"></form><script>window.ReactNativeWebView = { postMessage() {} }</script>',
  );
  await page.evaluate(`form.innerHTML = '<label>Expiry date <input></label>'.repeat(2000)`);
  await page.evaluate(`(function () {${WATCH_SCRIPT}})()`);
  const longest = await page.evaluate(`new Promise((resolve) => {
    const began = performance.now();
    let last = began;
    let longest = 0;
    const clock = document.body.appendChild(document.createElement('p'));
    const timer = setInterval(() => {
      const now = performance.now();
      longest = Math.max(longest, now - last);
      last = now;
      clock.textContent = now;
      if (now - began < 2000) return;
      clearInterval(timer);
      resolve(longest);
    }, 10);
  })`);
  expect(longest).toBeLessThan(1000); // to compare each field with all others takes some seconds
  await page.close();
});
