// Numbers to try things with. Any other with a right check digit is taken like the first ones.

export interface TestCard {
  /**
   * Digits without spaces, since findTestCard() compares the whole text.
   */
  number: string;
  /**
   * Where a card fails or is treated differently, the words before the colon name the step at
   * which it happens.
   */
  about: string;
  /** What the tokenisation answers in place of 0. */
  resultCode?: number;
  /** Why it cannot be saved. */
  refusal?: string;
  /**
   * How the 3-D Secure step departs from the usual: the bank asks for no challenge, or the check
   * can't be started. Absent on cards that don't try this step.
   */
  check?: 'noChallenge' | 'unavailable';
}

/**
 * `satisfies` checks the entries yet keeps their names, so a misspelt testCards.visa doesn't
 * compile. A new number needs a right check digit: in 4000000000001026, counted from the right
 * with every second digit doubled, 6 + 4 + 0 + 2 + 8 makes 20, a multiple of ten.
 */
export const testCards = {
  visa: { number: '4111111111111111', about: 'Visa' },
  mastercard: { number: '5555555555554444', about: 'Mastercard' },
  amex: { number: '378282246310005', about: 'American Express: not taken in NZ, CA, GB' },
  discover: { number: '6011111111111117', about: 'Discover: taken in the US alone' },
  lost: { number: '4000000000001026', about: 'tokenisation: lost on the way', resultCode: 2 },
  wrongDetails: {
    number: '4000000000001216',
    about: 'tokenisation: details are wrong',
    resultCode: 21,
  },
  otherAccount: {
    number: '4000000000001224',
    about: 'tokenisation: belongs to another account',
    resultCode: 22,
  },
  tooManyAttempts: {
    number: '4000000000001232',
    about: 'tokenisation: too many attempts',
    resultCode: 23,
  },
  noFunds: {
    number: '4000000000001414',
    about: 'tokenisation: insufficient funds',
    resultCode: 41,
  },
  otherResult: {
    number: '4000000000001992',
    about: 'tokenisation: a result without a text of its own',
    resultCode: 99,
  },
  expiring: {
    number: '4000000000002016',
    about: 'saving: about to expire',
    refusal: 'card_expiry',
  },
  foreign: {
    number: '4000000000002024',
    about: 'saving: issued abroad',
    refusal: 'unsupported_card_issuer',
  },
  tooManyRequests: {
    number: '4000000000002032',
    about: 'saving: too many requests',
    refusal: 'too_many_requests',
  },
  barredBank: {
    number: '4000000000002040',
    about: 'saving: its bank does not allow it',
    refusal: 'unsupported_card_issuer_bank',
  },
  noChallenge: {
    number: '4000000000003014',
    about: '3-D Secure: the bank asks for no challenge',
    check: 'noChallenge',
  },
  noCheck: {
    number: '4000000000003022',
    about: '3-D Secure: the check cannot be started',
    check: 'unavailable',
  },
} satisfies Record<string, TestCard>;

/**
 * Undefined for a number that isn't listed, which then has no special result, refusal or check.
 */
export const findTestCard = (cardNumber: string): TestCard | undefined =>
  Object.values(testCards).find(({ number }) => number === cardNumber);

/** All that is printed on a card. */
export interface CardFace {
  number: string;
  holder: string;
  /**
   * Two digits as text, such as 08; a number would lose the zero.
   */
  month: string;
  /** Two digits. */
  year: string;
  /**
   * Text for the same reason. faceOf() gives four digits to a number of 15 digits, as American
   * Express has, and three to any other.
   */
  code: string;
}

/** A card of this number, good for some years. */
export const faceOf = (number: string): CardFace => ({
  number,
  holder: 'Robin Tester',
  month: '08',
  year: String(new Date().getFullYear() + 3).slice(-2),
  code: number.length === 15 ? '1234' : '123',
});
