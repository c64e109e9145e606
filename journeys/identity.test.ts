/*
 * Four journeys in which a consumer logs in, meets the identity check and deals with it along a
 * route of its own: a corrected surname, a Medicare card and then a licence, a licence together
 * with a passport, or a photographed passport. meetCheck gives the service a case for an address
 * before that address logs in, and returns the phone together with helpers that read the service's
 * side. The steps then alternate between acting on the screen and asking the service what it holds
 * or was sent, so a journey doesn't rest on messages alone.
 */
import { expect, test } from 'vitest';
import type { IdentityCase } from '../server/identity/cases';
import { chooseFromList } from './forms';
import { type Options, openPhone } from './openPhone';
import { logIn } from './signIn';

/**
 * The case is stored under the email first and the consumer logs in afterwards, so the login
 * already meets it. The helpers close over this email, this phone and this service, which keeps a
 * journey from asking about another consumer.
 */
async function meetCheck(name: IdentityCase, options: Options = {}) {
  const { phone, service } = await openPhone(options);
  const email = `${options.country?.toLowerCase() ?? 'au'}@example.com`;
  const { papers, other } = await service.setIdentity(email, name);
  await logIn(phone.page, email);
  return {
    phone,
    service,
    papers,
    other,
    // Asks the service anew at each call, so it can be polled while the state is still changing.
    held: () => service.identity(email),
    seesTabs: () => phone.app.getByRole('tab', { name: /Orders/ }).waitFor(),
    choose: (field: string, row: string) => chooseFromList(phone, field, row),
    // The bodies of the POSTs whose path ends this way, in the order in which the service lists
    // its requests. Nothing is filtered by status, so a try that was refused counts as well: the
    // indexes used below depend on that.
    async sent(path: string) {
      const requests = await service.requests();
      return requests
        .filter((each) => each.method === 'POST' && each.path.endsWith(path))
        .map(({ body }) => body);
    },
  };
}

test('an Australian skips the check, and later corrects a typing error from the profile', async () => {
  const { phone, held, seesTabs } = await meetCheck('typo', {
    device: 'android',
    flags: 'registration-redesign-v1',
  });
  await phone.sees("We weren't able to verify your identity");
  // inputValue gives what the field holds at that moment, hence the poll. The surname is the
  // misspelt one that the profile corrects further down.
  await expect.poll(() => phone.app.getByLabel('fullName').inputValue()).toBe('Isla Pernose');
  await phone.panel.back();
  await phone.press('Skip this');
  await phone.press('No, I will complete the identity verification');
  // Waits until the question answered with no has gone, so that the yes below answers a newly
  // opened one.
  await phone.seesNo('Are you sure you want to skip?');
  await phone.press('Skip this');
  await phone.press('Yes, I want to skip');
  await seesTabs();

  await phone.press('Profile');
  await phone.press('My details');
  await phone.press(/verify/i);
  await phone.sees('Edit your details');
  await phone.type('surname', 'Penrose');
  await phone.press('Continue');
  await phone.sees('Congratulations!');
  await phone.press('Continue');
  await phone.sees('Isla Penrose');
  // Anchored, so that only a text that begins with the word counts as the offer to verify.
  await phone.seesNo(/^verify/i);
  await expect
    .poll(() => held())
    .toMatchObject({
      status: 'VERIFIED',
      profile: { name: { surname: 'Penrose' } },
    });
});

test('an Australian whom the credit bureaus refuse tries Medicare, then the licence', async () => {
  const { phone, papers, other, choose, sent, seesTabs } = await meetCheck('creditRefuses');
  await phone.sees("You're almost there");
  await phone.press('Continue');
  await phone.sees('for that purpose by Illion, Equifax.');

  await phone.press('MEDICARE');
  await choose('Card colour', 'Green');
  // A plain "name" would match any label that contains it, such as one for a surname. The pattern
  // wants the whole label.
  await phone.type(/^name$/, 'Isla Penrose');
  await phone.type('medicareNumber', '1111111111');
  await phone.type('referenceNumber', '1');
  await phone.page.keyboard.press('Enter');
  // The digits go to whatever has the focus, so this relies on Enter having moved it on from the
  // reference number. 082030 is August 2030, and the service gets it as 2030-08-01, the first day
  // of the month.
  await phone.keys('082030');
  await phone.press('Agree and continue');
  await phone.sees('We are unable to verify your identity with the information provided');
  await expect
    .poll(() => sent('medicare'))
    .toMatchObject([{ colour: 'GREEN', expiryDate: '2030-08-01' }]);
  // After the refusal the form must still hold what was typed.
  await expect.poll(() => phone.app.getByLabel('medicareNumber').inputValue()).toBe('1111111111');

  await phone.press('LICENCE');
  await choose('State', 'NSW');
  // The number of another consumer's licence, to be refused as already used. The consumer's own
  // number follows in the same field.
  await phone.type('licenceNumber', other?.papers.licence.number ?? '');
  await phone.press('Agree and continue');
  await phone.sees('This document is already used in another profile');
  await phone.type('licenceNumber', papers.licence.number);
  await phone.press('Agree and continue');
  await phone.sees('Congratulations!');
  // Two licences were sent, the other consumer's and then the right one, so index 1 is the second
  // try. No version was typed, and it goes out as an empty text.
  expect((await sent('drivers-licence'))[1]).toMatchObject({
    state: 'NSW',
    dob: '1990-03-07',
    versionNumber: '',
  });
  await phone.press('Continue');
  await seesTabs();
});

test('a New Zealander whose profile is refused needs licence and passport', async () => {
  const { phone, papers, held, seesTabs } = await meetCheck('unlisted', { country: 'NZ' });
  await phone.sees('New Zealand Driver Licence or Passport');
  await phone.press('Continue');
  await phone.type('licenceNumber', papers.licence.number);
  await phone.type('versionNumber', papers.licence.version ?? '');
  await phone.press('Verify');
  await phone.sees('we will need an additional form of ID documentation');
  expect((await held()).status).toBe('PARTIAL_VERIFIED');

  await phone.press('Country of issue');
  // A leading space, small letters and half a word: the search has to find New Zealand all the
  // same.
  await phone.type('Search Country', ' new Z');
  await phone.app.getByLabel('Country List').getByText('New Zealand', { exact: true }).click();
  // The list has to be gone before the form behind it is filled in further.
  await phone.app.getByLabel('Country List').waitFor({ state: 'detached' });
  await phone.type('Passport number', papers.passport.number);
  // The surname is expected to be locked here. The poll allows for a form that is still being set
  // up.
  await expect.poll(() => phone.app.getByLabel('Surname').isEditable()).toBe(false);
  await phone.app.getByLabel('Passport Expiry Date').first().click();
  // The date is typed with the day first: 2031-05-09 would become 09052031.
  await phone.keys(papers.passport.expiryDate.split('-').reverse().join(''));
  await phone.press('Verify');
  await phone.sees('Thank you!');
  await phone.press('Continue');
  await seesTabs();
});

test('a Briton sends the details again, then photographs a passport', async () => {
  const { phone, service, held, sent, seesTabs } = await meetCheck('unlisted', { country: 'GB' });
  // Looked for on the page and not in the app's frame: the camera's dialog belongs to the phone
  // around the app.
  const camera = phone.page.getByRole('dialog', { name: 'Document camera' });
  await phone.press('Update Details');
  await phone.type('otherGivenNames', 'May');
  await phone.press('Continue');
  await phone.type('suburb', 'Otley');
  await phone.press('Resubmit');
  await phone.sees('by scanning your Driving Licence or Passport');
  expect((await held()).profile).toMatchObject({
    name: { otherGivenNames: 'May' },
    address: { suburb: 'Otley' },
  });

  await phone.press('Scan ID');
  await phone.press("Driver's licence");
  await camera.getByRole('button', { name: 'Cancel' }).click();
  await phone.press(/^Passport$/);
  await camera.getByText('Passport (GBR)').waitFor();
  // Has to stand before the picture is taken, because it is the next check posted that gets the
  // 500.
  await service.failNext('POST consumers/identities/biometric/checks', 500);
  await camera.getByRole('button', { name: 'Take the picture' }).click();
  await phone.sees("We couldn't submit verification");
  await phone.press('Retry');
  await phone.sees('Almost set!');
  // The failed try and the retry are both listed. They must be equal: a retry sends the same
  // capture again and loses nothing of it.
  const [first, second] = await sent('biometric/checks');
  expect(second).toEqual(first);
  expect((await held()).capture).toBe('CHECK_SUBMITTED');
  await phone.press('Continue');
  await seesTabs();
});
