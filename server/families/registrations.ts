/*
 * Takes a new consumer from a typed sign-up form to an open session: the form is checked and kept
 * under a random id, a code goes out by SMS, and the right code turns the entry into an account.
 * Entries live in a map held by the shared data, so a form must be posted before its id can be
 * verified or get another code. Accounts made here join the list that the checks for taken
 * addresses and numbers read. The control route reads that list too, to offer sample values for
 * each country that are still free.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { CountryCode } from '../../app/base/settings';
import type { Account } from '../Account';
import { accounts, findAccount } from '../accounts';
import { countries, countryCodes } from '../countries';
import type { Data } from '../Data';
import type { Call, Family } from '../Family';
import { sendCode } from '../messages';
import { homeNumber, isForeign } from '../mobileNumber';
import { OneTimeCode } from '../OneTimeCode';
import { describePlace, samplePlaces } from '../places/samplePlaces';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { SEEDED_PASSWORD } from '../seeds';
import { device, openSession } from '../sessions';
import type { SignUpSample } from './registrationsControl';

const SHORTEST_PASSWORD = 8;
/**
 * Ids of accounts made here count up from this number: the first gets 900001, the second 900002.
 */
const FIRST_NEW_ID = 900_001;

const typedRegistration = device.extend({
  email: z.string().trim().toLowerCase(),
  password: z.string(),
  mobile: z.string(),
  countryCode: z.enum(countryCodes),
  preferredLocale: z.string().nullish(),
});
type Typed = z.output<typeof typedRegistration>;

interface Registration extends Typed {
  /**
   * One object serves the whole registration: sendSms renews it, and the verify route checks
   * against it.
   */
  code: OneTimeCode;
  /** Once the number is proved. */
  account?: Account;
}

const registrationsById = () => new Map<string, Registration>();

/** A sign-up until its mobile number is proved. */
export const registrations: Family = (routes, data) => {
  // An id that is unknown, or was dropped by a later sign-up with the same address, ends the
  // request with 404.
  const registrationOf = (c: Call) =>
    data.get(registrationsById).get(c.req.param('id') ?? '') ??
    refuse('registration_not_found', 404);

  routes.post('/v1/registrations', async (c) => {
    // The checks come before anything is dropped or stored, so a refused form leaves an earlier
    // registration in place.
    const typed = checked(data, await readBody(c, typedRegistration));
    const known = data.get(registrationsById);
    // Consumers go back and try again.
    for (const [id, { email, account }] of known) {
      // An entry that already has its account stays, so that its code can be sent again. Deleting
      // the current entry while walking through a Map is allowed in JavaScript and skips none.
      if (email === typed.email && !account) known.delete(id);
    }
    const id = randomUUID();
    const registration = { ...typed, code: new OneTimeCode() };
    known.set(id, registration);
    sendSms(data, registration);
    return c.json({ id, countryCode: typed.countryCode }, 201);
  });

  routes.post('/v1/registrations/:id/verify', async (c) => {
    const registration = registrationOf(c);
    const { code } = await readBody(c, z.object({ code: z.string() }));
    const outcome = registration.code.check(code);
    if (outcome === 'wrong') refuse('invalid_sms_code', 412);
    // A wrong code is dealt with above, so whatever else is not right is answered as too many
    // attempts.
    if (outcome !== 'right') refuse('max_sms_code_attempts', 412);
    // The right code may come twice: the first reply may have been lost.
    registration.account ??= createAccount(data, registration);
    // The verify body holds nothing but the code. The device's fields were kept with the sign-up,
    // so the session is opened for the device that began it.
    const { account, deviceId, notificationToken } = registration;
    return c.json(openSession(data, account, { deviceId, notificationToken }));
  });

  routes.post('/v1/registrations/:id/mobile-resend', (c) => {
    sendSms(data, registrationOf(c));
    return c.json({});
  });

  routes.get('/control/sign-up-samples', (c) =>
    c.json(Object.fromEntries(countryCodes.map((code) => [code, sampleIn(data, code)]))),
  );
};

/** With the number as it is dialled at home. */
function checked(data: Data, typed: Typed): Typed {
  const { email, password, countryCode } = typed;
  const country = countries[countryCode];
  const mobile = homeNumber(typed.mobile, country);
  // The address is tested here and not in the body's schema, so a malformed one gets this error
  // code with 412.
  if (!z.email().safeParse(email).success) refuse('invalid_email_address', 412);
  const owner = findAccount(data, email);
  // The region decides the answer: an address known in the same region is a conflict, one known
  // elsewhere gets a code of its own.
  if (owner && countries[owner.countryCode].region === country.region) refuse('conflict', 409);
  if (owner) refuse('email_exists_in_another_region', 412);
  if (password.length < SHORTEST_PASSWORD) refuse('weak_password');
  // isForeign needs the number as it was typed, while the country's pattern is meant for the home
  // form.
  if (isForeign(typed.mobile, country) || !country.mobile.test(mobile)) {
    refuse('invalid_phone_number', 412);
  }
  if (isTaken(data, mobile)) refuse('existing_phone_number', 412);
  // The home form replaces the typed one, because isTaken compares numbers as exact text.
  return { ...typed, mobile };
}

const isTaken = (data: Data, number: string) =>
  data.get(accounts).some(({ mobile }) => mobile === number);

function sendSms(data: Data, { code, mobile, preferredLocale }: Registration) {
  // Each send renews the code first. When renew gives nothing, the request is refused and no
  // message goes out.
  const digits = code.renew() ?? refuse('sms_verification_code_generation_not_allowed', 412);
  sendCode(data, { by: 'SMS', to: mobile, code: digits, locale: preferredLocale ?? undefined });
}

function createAccount(data: Data, { email, password, mobile, countryCode }: Registration) {
  // The id is counted from the accounts signed up here, not from the whole list: with two of them
  // the next is 900003. Ids stay unique as long as such accounts are not removed.
  const known = data.get(accounts);
  const account: Account = {
    id: String(FIRST_NEW_ID + known.filter(({ isSignedUpHere }) => isSignedUpHere).length),
    about: 'signed up here, with a password of its own',
    isSignedUpHere: true,
    countryCode,
    email,
    password,
    mobile,
    profile: null,
    status: null,
    hasHistory: false,
    wrongPasswords: 0,
    takesSms: true,
    takesEmailCodes: true,
  };
  known.push(account);
  return account;
}

// Numbers that are kept for fiction, as far as a country's last.
const australianNumbers = ['579455', '579760', '579212', '578888', '578148', '578957'];
const sampleNumbers: Record<CountryCode, (nth: number) => string> = {
  // After the six listed endings the numbers go on from 579900 plus nth, so nth 6 gives
  // 0491579906.
  AU: (nth) => `0491${australianNumbers[nth] ?? 579_900 + nth}`,
  NZ: (nth) => `0205550${170 + nth}`,
  US: (nth) => `5035550${170 + nth}`,
  CA: (nth) => `6135550${170 + nth}`,
  GB: (nth) => `07700900${700 + nth}`,
};

/**
 * The address and the number are worked out anew on each request and not reserved, so they repeat
 * until a sign-up uses them.
 */
const sampleIn = (data: Data, countryCode: CountryCode): SignUpSample => ({
  email: firstFree(
    (nth) => `newcomer${nth + 1}@example.com`,
    (email) => Boolean(findAccount(data, email)),
  ),
  password: SEEDED_PASSWORD,
  mobile: firstFree(sampleNumbers[countryCode], (number) => isTaken(data, number)),
  addresses: samplePlaces.filter((place) => place.countryCode === countryCode).map(describePlace),
});

/**
 * Counts up from 0 to the first candidate that is not used: with newcomer1 taken, newcomer2 is the
 * result. Candidates must differ with nth, or a used one would keep the loop running for good.
 */
function firstFree(candidate: (nth: number) => string, isUsed: (text: string) => boolean) {
  let nth = 0;
  while (isUsed(candidate(nth))) nth++;
  return candidate(nth);
}
