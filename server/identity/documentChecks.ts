/*
 * Checks typed document details against the papers issued to the signed-in account. One shared
 * handler does the work for all three documents; each supplies its body's shape, a test for whose
 * number it is and a test for the remaining details. A pass is recorded on the identity and
 * corrects the account's profile, while a rejection only raises the count of refused documents.
 */
import { z } from 'zod';
import type { Profile } from '../Account';
import { accounts } from '../accounts';
import type { Family } from '../Family';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';
import { isNameOnCard, isSame, isSameMonth, isSamePerson } from './compare';
import { type IdentityDocument, identityOf } from './identities';
import { type Papers, papersOf } from './papers';

const name = z.object({
  givenNames: z.string(),
  otherGivenNames: z.string().nullish(),
  surname: z.string(),
});
const dob = z.iso.date();

interface Check<Shape extends z.ZodType> {
  type: IdentityDocument['type'];
  shape: Shape;
  /** Whether the number is that of one of these papers. */
  isAmong: (typed: z.output<Shape>, papers: Papers) => boolean;
  /** Whether all else is as on the document. */
  agrees: (typed: z.output<Shape>, papers: Papers, person: Profile) => boolean;
}

/** Driver licence, Medicare card and passport. No answer repeats what was sent. */
export const documentChecks: Family = (routes, data) => {
  // The type parameter ties a document's two tests to the shape of its own body.
  function add<Shape extends z.ZodType>(path: string, check: Check<Shape>) {
    routes.post(`/v1/consumers/identities/${path}`, async (c) => {
      const account = signedIn(c);
      const typed = (await readBody(c, check.shape)) as z.output<Shape>;
      const identity = identityOf(data, account);
      const { person } = identity;
      if (!person || !account.profile) return refuse('invalid_object');

      const papers = papersOf(account);
      const isOwn = check.isAmong(typed, papers);
      // Looks through every account's papers, the signed-in one's included, which is why the next
      // test also asks whether the number is the account's own.
      const isKnown = data.get(accounts).some((other) => check.isAmong(typed, papersOf(other)));
      // Leaves before the count below, so somebody else's number is a conflict and not a refused
      // document.
      if (isKnown && !isOwn) refuse('duplicate_identity', 409);
      if (!isOwn || !check.agrees(typed, papers, person)) {
        // Counts numbers that nobody has as well as wrong details. At three the status becomes
        // FAILED, unless something else has verified the account.
        identity.refusedDocuments++;
        return c.json({ status: 'REJECTED' });
      }
      identity.documents.push({ type: check.type, status: 'VERIFIED' });
      // The profile takes over the recorded name and birth date, which puts a typing error right;
      // the address is left alone. The name is copied so that later edits to the profile don't
      // reach the records.
      Object.assign(account.profile, { name: { ...person.name }, dob: person.dob });
      return c.json({ status: 'VERIFIED' });
    });
  }

  add('drivers-licence', {
    type: 'DRIVERS_LICENCE',
    shape: z.object({
      name,
      dob,
      state: z.string().optional(),
      licenceNumber: z.string(),
      versionNumber: z.string(),
    }),
    // A licence without a state matches when the state is left out or blank.
    isAmong: (typed, { licence }) =>
      isSame(typed.licenceNumber, licence.number) && isSame(typed.state, licence.state),
    // Only New Zealand licences carry a version here, "207"; for the others the typed version has
    // to be blank.
    agrees: (typed, { licence }, person) =>
      isSamePerson(typed, person) && isSame(typed.versionNumber, licence.version),
  });

  add('medicare', {
    type: 'MEDICARE',
    shape: z.object({
      name: z.string(),
      dob,
      colour: z.enum(['GREEN', 'BLUE', 'YELLOW']),
      medicareNumber: z.string(),
      referenceNumber: z.string(),
      expiryDate: z.iso.date(),
    }),
    // Without a Medicare card the right side is undefined, which no typed string equals.
    isAmong: (typed, { medicare }) => typed.medicareNumber === medicare?.number,
    // The name is a single line on this card, and of the expiry date only the year and month
    // count.
    agrees: (typed, { medicare }, person) =>
      typed.referenceNumber === medicare?.reference &&
      typed.colour === medicare.colour &&
      isSameMonth(typed.expiryDate, medicare.expiryDate) &&
      isNameOnCard(typed.name, person.name) &&
      typed.dob === person.dob,
  });

  add('passport', {
    type: 'PASSPORT',
    shape: name.extend({
      dob,
      number: z.string(),
      countryCode: z.string(),
      expiryDate: z.string().nullish(),
    }),
    isAmong: (typed, { passport }) =>
      isSame(typed.number, passport.number) && typed.countryCode === passport.countryCode,
    // The name's parts lie at the top level of this body, so the body itself can stand in for the
    // name. Australian passports pass whatever expiry is sent; for others a missing one becomes
    // blank text, which matches no month and so is rejected.
    agrees: (typed, { passport }, person) =>
      isSamePerson({ name: typed, dob: typed.dob }, person) &&
      (passport.countryCode === 'AU' || isSameMonth(typed.expiryDate ?? '', passport.expiryDate)),
  });
};
