import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { html, raw } from 'hono/html';
import type { Site } from './Site';
import type { Content } from './sitePage';

const behaviours = readFileSync(join(import.meta.dirname, 'checkoutForms.js'), 'utf8');

interface CheckoutForm {
  /** What sets it apart. */
  title: string;
  lang?: 'fr';
  /** One of checkoutForms.js. */
  does?: string;
  fields: string;
  /** Other forms on the same page. */
  beside?: string;
}

const labelled = (label: string, name: string, more = '') =>
  `<label>${label}<input name="${name}" ${more}></label>`;
const number = labelled('Card number', 'cardNumber', 'inputmode="numeric"');
const code = labelled('Security code', 'cvc', 'maxlength="4"');
const holder = labelled('Name on card', 'cardHolder');
const expiry = (more: string, label = 'Expiry date') => labelled(label, 'expiry', more);
const choice = (name: string, label: string, options: string[]) =>
  `<select name="${name}" ${label}>${options.map((each) => `<option>${each}`).join('')}</select>`;

const years = Array.from({ length: 12 }, (_, year) => String(new Date().getFullYear() + year));
const months = Array.from({ length: 12 }, (_, month) => String(month + 1).padStart(2, '0'));
const monthNames = months.map((month) =>
  new Date(2000, Number(month) - 1).toLocaleString('en', { month: 'long' }),
);

/** Shops ask for a card in many ways. Each of these is common, and each is a trap for who fills it in. */
const checkoutForms: Record<string, CheckoutForm> = {
  redraws: {
    title: 'Draws itself anew after each change',
    does: 'redraws',
    fields: number + expiry('placeholder="MM/YY"') + code + holder,
  },
  forgets: {
    title: 'Loses its values after each change',
    does: 'forgets',
    fields: number + expiry('placeholder="MM/YY"') + code,
  },
  reloads: {
    title: 'Loads its page anew after each change',
    does: 'reloads',
    fields: number + expiry('placeholder="MM/YY"') + code,
  },
  formats: {
    title: 'Formats what is typed',
    does: 'formats',
    fields: number + expiry('placeholder="MM / YY"') + code,
  },
  placeholders: {
    title: 'Labels only as placeholders',
    fields: `
      <input name="cardNumber" placeholder="Card number"> <input name="cardHolder" placeholder="Name on card">
      <input name="expiry" placeholder="MM/YYYY"> <input name="cvc" placeholder="CVV">`,
  },
  spoken: {
    title: 'Labels only for screen readers',
    fields: `
      <input name="cardNumber" aria-label="Card number"> <input name="cvc" aria-label="CVC">
      <input name="expiry" aria-label="Expiration date, month / year" pattern="\\d{2} / \\d{2}">`,
  },
  lists: {
    title: 'Expiry in two lists, name in two fields',
    fields: `${number}${code}
      <label>Expiry date ${choice('month', '', ['MM', ...months])}</label>
      ${choice('year', 'aria-label="Year"', ['YYYY', ...years])}
      ${labelled('Cardholder first name', 'firstName')}${labelled('Cardholder last name', 'lastName')}`,
  },
  names: {
    title: 'Months by their names',
    fields: `${number}${code}${choice('month', 'aria-label="Expiry month"', ['Month', ...monthNames])}
      ${choice('year', 'autocomplete="cc-exp-year"', ['Year', ...years.map((year) => year.slice(-2))])}`,
  },
  french: {
    title: 'En français',
    lang: 'fr',
    fields: `${labelled('Numéro de carte', 'cardNumber')}${labelled('Titulaire de la carte', 'cardHolder')}
      ${expiry('placeholder="MM/AA"', 'Date d’expiration')}${labelled('Code de sécurité', 'cvc')}
      ${labelled('Code postal de facturation', 'billingPostcode')}`,
  },
  'sign-in': {
    title: 'Sign in with a code',
    fields: `${labelled('Enter the security code we sent to your phone', 'sent')}
      ${labelled('Verification code', 'verification')}
      ${labelled('Security code', 'once', 'autocomplete="one-time-code"')}`,
  },
  'gift-card': {
    title: 'Payment, with a gift card and a newsletter beside it',
    fields: `${number}${expiry('maxlength="5"')}${code}
      <fieldset><legend>Gift card</legend>${labelled('Card number', 'giftNumber')}${labelled('Security code', 'giftCode')}</fieldset>
      ${labelled('Member card number', 'member')}
      ${labelled('Card number of the order', 'note', 'autocomplete="nickname"')}`,
    beside: `<h2>Newsletter</h2>${labelled('Email', 'newsletter')}${labelled('Postcode', 'where')}`,
  },
  traps: {
    title: 'Fields that nobody sees',
    fields: `${number}${expiry('placeholder="MM/YY"')}${code}
      <input name="helper" autocomplete="cc-csc" aria-hidden="true">
      <input name="away" autocomplete="cc-name" style="position: absolute; left: -9999px">
      <input name="dot" autocomplete="cc-exp" style="width: 1px; padding: 0; border: 0">`,
  },
  methods: {
    title: 'One part for each way to pay',
    fields: `<details><summary>Credit card</summary>${number}${expiry('placeholder="MM/YY"')}${code}</details>
      <details><summary>Debit card</summary>${labelled('Card number', 'debitNumber')}
        ${labelled('Expiry date', 'debitExpiry')}${labelled('Security code', 'debitCode')}</details>`,
  },
  steps: {
    title: 'Asks for the number first',
    does: 'asksInSteps',
    fields: `${number}<button type="button">Next</button>
      <template>${expiry('placeholder="MM/YY"')}${code}</template>`,
  },
  late: {
    title: 'Comes two seconds later',
    does: 'comesLate',
    fields: number + expiry('type="month"') + code,
  },
  choice: {
    title: 'Asks for more after a choice',
    does: 'growsAfterChoice',
    fields: `${number}${expiry('placeholder="MM/YY"')}
      <label><input type="radio" name="kind" value="credit"> Credit card</label>
      <template>${code}</template>`,
  },
  framed: { title: 'Card fields of another company', fields: holder },
};

export function checkoutFormPage(site: Site, name: string): Content | undefined {
  const wanted = Object.hasOwn(checkoutForms, name) ? checkoutForms[name] : undefined;
  if (!wanted) return undefined;
  const { title, lang = 'en', does = '', fields, beside = '' } = wanted;
  const frame = site.local('https://pay.velo-checkout.example/checkout/placeholders');
  return {
    title,
    main: html`<section lang="${lang}">
      <h1>${title}</h1>
      <form method="post" action="/checkout" data-does="${does}">
        <div class="fields">${raw(fields)}</div>
        ${name === 'framed' && html`<iframe src="${frame}" title="Card" width="100%"></iframe>`}
        <br><button>Pay</button>
      </form>
      ${beside && html`<form class="fields">${raw(beside)}</form>`}
      <script type="module">${raw(behaviours)}</script>
    </section>`,
  };
}

export const otherFormsList = () =>
  html`<details><summary>Other ways to ask for a card</summary>${Object.entries(checkoutForms).map(
    ([name, { title }]) => html`<p><a href="/checkout/${name}">${title}</a></p>`,
  )}</details>`;
