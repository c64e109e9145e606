/*
 * Returns the signed-in consumer and stores the profile. Posting and putting a profile share one
 * reader, which checks body, age and address before anything is stored, so a refused profile
 * leaves the old one as it was. The address can also be changed alone, once there is a profile to
 * hold it.
 */
import { z } from 'zod';
import type { Profile } from '../Account';
import { checkedAddress, typedAddress } from '../address';
import { walletOf } from '../cards/wallets';
import type { Call, Family } from '../Family';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

/**
 * Names are trimmed before their length is checked, so one made of blanks is refused. The date
 * must exist in the calendar: 1990-02-31 does not pass.
 */
const typedProfile = z.object({
  name: z.object({
    givenNames: z.string().trim().min(1),
    surname: z.string().trim().min(1),
    otherGivenNames: z.string().nullish(),
  }),
  dob: z.iso.date(),
  address: typedAddress,
  /** Named at the sign-up alone. */
  preferredLocale: z.string().optional(),
});

/** The signed-in consumer, and the profile: names, date of birth, residential address. */
export const consumer: Family = (routes, data) => {
  routes.get('/v1/consumers', (c) => {
    const account = signedIn(c);
    const { countryCode } = account;
    return c.json({
      id: account.id,
      email: account.email,
      mobileNumber: account.mobile,
      profileConfirmed: account.profile !== null,
      profile: account.profile,
      countryCode,
      accountStatus: account.status,
      preferredPaymentMethod: walletOf(data, account).preferredMethod,
      posCardEligible: ['AU', 'NZ', 'US'].includes(countryCode),
      posBarcodeEligible: ['AU', 'NZ'].includes(countryCode),
      orderHistoryPresent: account.hasHistory,
      qantasFrequentFlyer: account.frequentFlyer ?? null,
    });
  });

  routes.post('/v1/consumers/profile', async (c) => {
    const profile = await readProfile(c);
    signedIn(c).profile = profile;
    return c.json(profile);
  });

  routes.put('/v1/consumers/profile', async (c) => {
    signedIn(c).profile = await readProfile(c);
    return c.json({});
  });

  routes.put('/v1/consumers/profile/address', async (c) => {
    const { profile, countryCode } = signedIn(c);
    if (!profile) return refuse('invalid_object');
    profile.address = checkedAddress(await readBody(c, typedAddress), countryCode);
    return c.json({});
  });
};

async function readProfile(c: Call): Promise<Profile> {
  const { countryCode, profile } = signedIn(c);
  const { name, dob, address, ...language } = await readBody(c, typedProfile);
  const age = yearsSince(dob);
  // Both limits are themselves allowed: 18 and 110 pass, 17 and 111 do not.
  if (age < 18) refuse('under_age');
  if (age > 110) refuse('over_age');
  // The old profile comes first, so a preferredLocale given at the sign-up outlives a later change
  // that does not mention it.
  return {
    ...profile,
    ...language,
    name: { ...name, otherGivenNames: name.otherGivenNames ?? '' },
    dob,
    address: checkedAddress(address, countryCode),
  };
}

/** Whole years from the day to today. */
function yearsSince(day: string) {
  const [year = 0, month = 0, date = 0] = day.split('-').map(Number);
  const now = new Date();
  // The days count only if the months are equal, as a difference of 0 falls through to them. On 10
  // May 2024 a birth on 2006-05-11 gives 10 - 11 = -1, so the age is 2024 - 2006 - 1 = 17; a birth
  // on 2006-05-10 gives 0, and 18.
  const sinceBirthday = now.getMonth() + 1 - month || now.getDate() - date;
  return now.getFullYear() - year - (sinceBirthday < 0 ? 1 : 0);
}
