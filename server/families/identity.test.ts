/*
 * Takes seeded accounts through the identity checks by profile, credit records, document and
 * photo. `as` signs in, puts the account into a named case if one is given, and reads the person
 * and papers back to build documents that agree with them. The tests send these as they are or
 * with a field changed. The server remembers earlier attempts, so the order of calls within a test
 * matters.
 */
import { expect, test } from 'vitest';
import type { IdentityCase } from '../identity/cases';
import type { ShownIdentity } from '../identity/controlRoutes';
import { testClient } from '../testClient';

async function as(email: string, name?: IdentityCase) {
  const client = testClient();
  await client.signIn(email);
  // Must come before `held`, so that the papers read are those of the chosen case.
  if (name) await client.call('POST /control/identity', { email, case: name });
  const held = async (): Promise<ShownIdentity> =>
    (await client.call(`GET /control/identity?email=${email}`)).body;
  const { person, papers, other } = await held();
  // The Medicare card is written as a person might type it: other letter case, two spaces, and an
  // expiry on the 31st given as the 1st of that month. It must still agree with the record.
  return {
    ...client,
    held,
    other,
    read: async () => (await client.call('GET consumers/identities')).body,
    // Gives the error code of a refused call or else the status, so that a test can compare either
    // as one word.
    async check(path: string, body?: object) {
      const reply = await client.call(`POST consumers/identities/${path}`, body);
      return reply.body.errorCode ?? reply.body.status;
    },
    documents: {
      'drivers-licence': {
        name: person.name,
        dob: person.dob,
        state: papers.licence.state,
        licenceNumber: papers.licence.number,
        versionNumber: papers.licence.version ?? '',
      },
      medicare: {
        name: 'isla  PENROSE',
        dob: person.dob,
        colour: 'GREEN',
        medicareNumber: papers.medicare?.number,
        referenceNumber: '1',
        expiryDate: papers.medicare?.expiryDate.replace(/31$/, '01'),
      },
      passport: { ...person.name, dob: person.dob, ...papers.passport },
    },
  };
}

test.each([
  ['au', 'VERIFIED'],
  ['nz', 'VERIFIED'],
  ['gb', 'VERIFIED'],
  ['us', 'NOT_REQUIRED'],
  ['ca', 'NOT_REQUIRED'],
])('a seeded account of %s is %s', async (country, status) => {
  expect((await (await as(`${country}@example.com`)).read()).identityCheckStatus).toBe(status);
});

// An empty change sends the document as held. An unreadable date is an `invalid_object`, while a
// readable but wrong one is `REJECTED`. A passport may lack its expiry date in Australia but not
// in New Zealand.
test.each([
  ['au', 'drivers-licence', {}, 'VERIFIED'],
  ['au', 'drivers-licence', { state: 'VIC' }, 'REJECTED'],
  ['au', 'drivers-licence', { dob: '1990-03-08' }, 'REJECTED'],
  ['au', 'drivers-licence', { dob: 'Invalid date' }, 'invalid_object'],
  ['nz', 'drivers-licence', { versionNumber: '999' }, 'REJECTED'],
  ['au', 'medicare', {}, 'VERIFIED'],
  ['au', 'medicare', { colour: 'BLUE' }, 'REJECTED'],
  ['au', 'medicare', { expiryDate: '2020-08-01' }, 'REJECTED'],
  ['au', 'passport', { expiryDate: '' }, 'VERIFIED'],
  ['au', 'passport', { surname: 'Pernose' }, 'REJECTED'],
  ['nz', 'passport', {}, 'VERIFIED'],
  ['nz', 'passport', { expiryDate: '' }, 'REJECTED'],
] as const)('%s, %s with %j: %s', async (country, path, change, outcome) => {
  const { check, documents } = await as(`${country}@example.com`, 'agrees');
  expect(await check(path, { ...documents[path], ...change })).toBe(outcome);
});

test('a verified document corrects the profile; that of somebody else counts for nothing', async () => {
  // In this case the profile says "Pernose" while the papers say "Penrose", so the profile check
  // fails and the licence can put the name right.
  const { check, documents, other, held } = await as('au@example.com', 'typo');
  const licence = documents['drivers-licence'];
  expect(await check('profile')).toBe('REJECTED');
  // The consumer's own name and birth date with the licence number of somebody else.
  const foreign = { ...licence, licenceNumber: other?.papers.licence.number };
  // Three times, to show that repeats neither change the profile nor block the consumer's own
  // licence, which is accepted afterwards.
  for (const _ of [1, 2, 3])
    expect(await check('drivers-licence', foreign)).toBe('duplicate_identity');
  expect(await held()).toMatchObject({
    status: 'NOT_VERIFIED',
    profile: { name: { surname: 'Pernose' } },
  });
  await check('drivers-licence', licence);
  expect(await held()).toMatchObject({
    status: 'VERIFIED',
    profile: { name: { surname: 'Penrose' } },
  });
});

test('New Zealand: an unknown address uses up no attempt, and one document twice is one proof', async () => {
  const { check, documents, read } = await as('nz@example.com', 'unknownAddress');
  expect(await check('profile')).toBe('invalid_address');
  await check('passport', documents.passport);
  // The same passport again: the status below stays `PARTIAL_VERIFIED`, so the second one adds no
  // proof.
  await check('passport', documents.passport);
  // Two attempts are left although the profile check was called, because the unknown address did
  // not count.
  expect(await read()).toMatchObject({
    identityCheckStatus: 'PARTIAL_VERIFIED',
    identityCheckMetadata: { numberOfProfileCheckAttemptsLeft: 2 },
  });
});

test('the credit bureaus are asked once', async () => {
  const { check, read } = await as('au@example.com', 'creditRefuses');
  expect(await check('profile-credit-header')).toBe('REJECTED');
  // The flag drops after any outcome, a rejection included, and the next call makes no check.
  expect((await read()).identityCheckMetadata.shouldPerformCreditHeaderCheck).toBe(false);
  expect(await check('profile-credit-header')).toBe('verification_not_performed');
});

test.each([
  [true, 'VERIFIED'],
  [false, 'FAILED'],
])('a capture that passes (%s) gives %s', async (passes, status) => {
  const email = 'gb@example.com';
  const { call, check, read } = await as(email, 'unlisted');
  // Only an applicant id that the server has given out is accepted, so the next step asks for one.
  expect(await check('biometric/checks', { applicantId: 'made-up' })).toBe('not_found');
  const { applicantId } = (await call('POST consumers/identities/biometric/applicants')).body;
  await check('biometric/checks', { applicantId });
  expect((await read()).biometricCheckProgress).toBe('CHECK_SUBMITTED');
  // The submitted check waits until this control call settles it, and `passes` alone decides
  // between the two results.
  await call('POST /control/identity/capture', { email, passes });
  expect((await read()).identityCheckStatus).toBe(status);
});
