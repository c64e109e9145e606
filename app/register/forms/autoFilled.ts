import { autoFill, testDev } from '../../base/buildSwitches';
import { testPassword } from '../../login/testPassword';

// What the forms of a development build begin with. Nothing in all other builds.

export const autoFilledCredentials = () =>
  autoFill
    ? {
        email: testDev,
        password: testPassword(),
        mobile: `027${10_000_000 + Math.floor(Math.random() * 90_000_000)}`,
        countryCode: 'NZ' as const,
      }
    : undefined;

export const autoFilledDetails = () =>
  autoFill
    ? { givenNames: 'Robin', otherGivenNames: 'Kim', surname: 'Tester', dob: '10/10/1980' }
    : undefined;
