/*
 * Makes the accounts that exist when the service starts. Each country gets the same basic rows
 * from `seedsOf`, and Australia the special ones after them. `accountsIn` then completes each row:
 * the country's home gives surname, address and number, the row's place gives id, first name and
 * the end of the number, and the row's own fields win over all of these. A row's place therefore
 * matters, and new rows belong at the end of their list.
 */
import type { CountryCode } from '../app/base/settings';
import type { Account } from './Account';
import type { Address } from './address';

// The people whom the service knows at the start. All are invented.

export const SEEDED_PASSWORD = 'otter-lantern-42';

/**
 * `accountsIn` has no default for the email and the description, so a row must bring both. A field
 * left out takes the default, while an explicit null replaces it.
 */
type Seed = Partial<Account> & Pick<Account, 'email' | 'about'>;

/** What every country has: "au@example.com", "new.au@example.com" and so on. */
const seedsOf = (countryCode: CountryCode): Seed[] => {
  const at = `${countryCode.toLowerCase()}@example.com`;
  return [
    { email: at, about: 'orders of every kind, some overdue', frequentFlyer: flyers[countryCode] },
    { email: `new.${at}`, about: 'new', hasHistory: false },
    { email: `hardship.${at}`, about: 'in hardship', status: 'HARDSHIP' },
    { email: `arrangement.${at}`, about: 'pays by arrangement', status: 'PAYMENT_ARRANGEMENT' },
    { email: `written-off.${at}`, about: 'written off', status: 'WRITTEN_OFF' },
    // In Canada the code comes in the phone's language.
    ...(countryCode === 'CA'
      ? [{ email: `two-factor.${at}`, about: 'login needs a code', needsCode: true }]
      : []),
  ];
};

/** Australians, each good for one thing. A feature that needs another one adds its row. */
const specialSeeds: Seed[] = [
  { email: 'unfinished@example.com', about: 'sign-up unfinished', profile: null },
  { email: 'two-factor@example.com', about: 'login needs a code', needsCode: true },
  {
    email: 'sms-only@example.com',
    about: 'login needs a code, by SMS alone',
    needsCode: true,
    takesEmailCodes: false,
  },
  {
    email: 'no-sms@example.com',
    about: 'login needs a code, no SMS arrives',
    needsCode: true,
    takesSms: false,
  },
  { email: 'no-mobile@example.com', about: 'has no mobile number', mobile: null },
  {
    email: 'questions@example.com',
    about: 'password reset asks questions',
    recoveryCard: { firstSix: '400000', ending: '0042' },
  },
  { email: 'locked@example.com', about: 'locked until a password reset', wrongPasswords: 5 },
  { email: 'closed@example.com', about: 'closed', refusal: 'account_closed' },
  { email: 'suspended@example.com', about: 'suspended', refusal: 'account_suspended' },
  { email: 'disabled@example.com', about: 'disabled', refusal: 'account_disabled' },
  { email: 'regular@example.com', about: '3 active orders, 12 paid off' },
  { email: 'overdue@example.com', about: 'overdue on two orders' },
  { email: 'paid-off@example.com', about: 'owes nothing' },
  { email: 'odd-dates@example.com', about: 'amount pending, no due date, two due on a day' },
  { email: 'long-history@example.com', about: '25 paid orders between two active ones' },
  { email: 'no-card@example.com', about: 'owes on orders, holds no card', hasNoCard: true },
  { email: 'early-payer@example.com', about: 'four instalments open; an order without Amex' },
  { email: 'returns@example.com', about: 'orders to return: a gift card, one due tomorrow' },
  { email: 'stray-refunds@example.com', about: 'two refunds without their orders' },
];

/**
 * `seedsOf` stands above this constant but runs only once `seededAccounts` is called, when the
 * module has loaded. Countries without an entry get undefined.
 */
const flyers: Partial<Record<CountryCode, Account['frequentFlyer']>> = {
  AU: { memberId: '1900000042', surname: 'Penrose', linkedAt: '2024-05-14T02:10:00.000Z' },
};

/**
 * Taken by the row's place. There are 20 names, so Australian rows from the 21st on are called
 * Robin.
 */
const givenNames =
  'Isla Noah Ruth Owen Tess Abel Bea Cleo Dean Edith Finn Greta Hugo Iris Jonas Kit Lena Milo Nell Otto'.split(
    ' ',
  );

// Numbers that are kept for fiction, where a country keeps some. Australia has single ones; further ones follow a rule.
const australianNumbers =
  '570006 570156 570157 570158 570159 570110 570313 570737 571266 571491 571804 572549 572665 572983 573770 573087 574118 574632 575254 575789'.split(
    ' ',
  );

interface Home {
  /**
   * The countries start 100,000 apart, which keeps their ids from meeting.
   */
  firstId: number;
  surname: string;
  mobile: (nth: number) => string;
  /**
   * The country code is left out because `accountsIn` adds it from the key.
   */
  address: Omit<Address, 'countryCode'>;
}

const homes: Record<CountryCode, Home> = {
  AU: {
    firstId: 100_001,
    surname: 'Penrose',
    // The first row gets 0491570006. The list has 20 numbers, so the 21st row, where `nth` is 20,
    // gets 0491576020; the rule starts above the highest number listed and so repeats none.
    mobile: (nth) => `0491${australianNumbers[nth] ?? 576_000 + nth}`,
    address: { line1: '12 Wattle Lane', suburb: 'Brunswick', state: 'VIC', postcode: '3056' },
  },
  NZ: {
    firstId: 200_001,
    surname: 'Ridley',
    // The sum is joined on as text: the first row gets 0205550110. It stays at three digits, and
    // the number at ten, up to an `nth` of 889.
    mobile: (nth) => `0205550${110 + nth}`,
    address: { line1: '7 Kauri Road', suburb: 'Ponsonby', state: 'Auckland', postcode: '1011' },
  },
  US: {
    firstId: 300_001,
    surname: 'Hartwell',
    // Ten digits without a country code. Up to an `nth` of 89 the number stays below 555-0200,
    // within the range kept for fiction.
    mobile: (nth) => `5035550${110 + nth}`,
    address: {
      line1: '480 Juniper Street',
      line2: 'Apt 3',
      suburb: 'Portland',
      state: 'OR',
      postcode: '97205',
    },
  },
  CA: {
    firstId: 400_001,
    surname: 'Bellerose',
    mobile: (nth) => `6135550${110 + nth}`,
    address: { line1: '210 Maple Avenue', suburb: 'Ottawa', state: 'ON', postcode: 'K1P 5M7' },
  },
  GB: {
    firstId: 500_001,
    surname: 'Thorncroft',
    // Eleven digits here, the longest that the test of the seeded numbers accepts.
    mobile: (nth) => `07700900${110 + nth}`,
    address: {
      line1: '3 Larkspur Mews',
      suburb: 'Leeds',
      state: 'West Yorkshire',
      postcode: 'LS1 4DY',
    },
  },
};

/**
 * The seed is spread last so that its fields replace the defaults; put first, it would lose a null
 * mobile or profile. A row without a profile field counts as having a history, one with null does
 * not, and the row of the new consumer says false itself.
 */
const accountsIn = (countryCode: CountryCode, seeds: Seed[]): Account[] =>
  seeds.map((seed, nth) => {
    const { firstId, surname, mobile, address } = homes[countryCode];
    return {
      id: String(firstId + nth),
      countryCode,
      password: SEEDED_PASSWORD,
      mobile: mobile(nth),
      profile: {
        name: { givenNames: givenNames[nth] ?? 'Robin', surname, otherGivenNames: '' },
        dob: '1990-03-07',
        address: { ...address, countryCode },
      },
      status: null,
      hasHistory: seed.profile !== null,
      wrongPasswords: 0,
      takesSms: true,
      takesEmailCodes: true,
      ...seed,
    };
  });

/**
 * The basic rows come first in each country, so the same case has the same ending: hardship is
 * 100003 in Australia and 200003 in New Zealand. One more basic row would shift the ids, names and
 * numbers of all the special Australian ones.
 */
export const seededAccounts = (): Account[] => [
  ...accountsIn('AU', [...seedsOf('AU'), ...specialSeeds]),
  ...(['NZ', 'US', 'CA', 'GB'] as const).flatMap((code) => accountsIn(code, seedsOf(code))),
];
