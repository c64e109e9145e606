/*
 * Checks the identity calls against the European consumer service, one row per request. The
 * document rows matter most: they show how form fields become the body, with dates turned round
 * and some fields renamed, filled in or left out.
 */
import { callsOf } from './callsOf';
import * as identity from './identity';

const calls = callsOf(identity);

/**
 * Day and month differ and are both below 13, so a swap would show: 05/03/1990 must become
 * 1990-03-05.
 */
const licence = { givenNames: 'Kim', surname: 'Lee', dob: '05/03/1990', licenceNumber: '1' };

// The first licence row gives creditPolicyAgree and expects it not to be sent. The second omits
// state and version: state is absent from the body, while the version goes as an empty text. The
// passport rows cover an empty expiry date, which stays empty, and a filled one.
calls(['token', 'EUROPE'], { to: 'http://europe/v1/consumers/identities', token: true }, [
  ['doFetchConsumerIdentities', [], 'GET '],
  ['doFetchPassportCountries', [], 'GET /passport/countries'],
  ['doVerifyConsumerProfile', [], 'POST /profile'],
  ['doVerifyCreditHeader', [], 'POST /profile-credit-header'],
  ['doFetchSdkTokenRequest', [], 'POST /biometric/applicants'],
  ['doSubmitCheckRequest', [{ applicantId: 'a' }], 'POST /biometric/checks', { applicantId: 'a' }],
  [
    'doCreateLicenceIdentity',
    [{ ...licence, stateCode: 'NSW', versionNumber: '3', creditPolicyAgree: true }, 'AU'],
    'POST /drivers-licence',
    {
      name: { givenNames: 'Kim', surname: 'Lee' },
      state: 'NSW',
      dob: '1990-03-05',
      licenceNumber: '1',
      versionNumber: '3',
      countryCode: 'AU',
    },
  ],
  [
    'doCreateLicenceIdentity',
    [licence, 'NZ'],
    'POST /drivers-licence',
    {
      name: { givenNames: 'Kim', surname: 'Lee' },
      dob: '1990-03-05',
      licenceNumber: '1',
      versionNumber: '',
      countryCode: 'NZ',
    },
  ],
  [
    'doCreateMedicareIdentity',
    [{ name: 'Kim Lee', dob: '05/03/1990', expiryDate: '01/12/2030', colour: 'Blue' }],
    'POST /medicare',
    { name: 'Kim Lee', dob: '1990-03-05', expiryDate: '2030-12-01', colour: 'BLUE' },
  ],
  [
    'doCreatePassportIdentity',
    [{ passportNumber: 'P1', dob: '05/03/1990', expiryDate: '' }],
    'POST /passport',
    { passportNumber: 'P1', number: 'P1', dob: '1990-03-05', expiryDate: '' },
  ],
  [
    'doCreatePassportIdentity',
    [{ passportNumber: 'P1', dob: '05/03/1990', expiryDate: '01/12/2030' }],
    'POST /passport',
    { passportNumber: 'P1', number: 'P1', dob: '1990-03-05', expiryDate: '2030-12-01' },
  ],
]);
