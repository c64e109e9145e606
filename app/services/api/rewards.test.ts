import { callsOf } from './callsOf';
import * as rewards from './rewards';

const calls = callsOf(rewards);

calls(['NZ', 'token', 'EUROPE'], { to: 'http://europe/proxy/nz/', token: true }, [
  ['doLoyaltyStatusRequest', [], 'GET loyalty/v2/loyalty-status-v2'],
  ['doChangeEnrollmentRequest', [false], 'PUT loyalty/v2/change-enrollment', { isEnrolled: false }],
  ['doGetNPUFEnrollmentRequest', [], 'GET loyalty/v2/npuf-enrollment-status'],
  [
    'doPutNPUFEnrollmentRequest',
    [true],
    'PUT loyalty/v2/change-npuf-enrollment',
    { enrollNPUF: true },
  ],
  ['doGetLoyaltyOffersRequest', ['?limit=9'], 'GET loyalty/v2/offers?limit=9'],
  [
    'doActivateLoyaltyOffersRequest',
    [['a'], ''],
    'POST loyalty/v2/offers/activate',
    { offerIds: ['a'] },
  ],
  [
    'doReferralLinkRequest',
    [7, 'kim@example.com', 'Kim', 'Lee'],
    'POST promo/v1/referral/offer',
    {
      user: {
        country: 'NZ',
        id: 7,
        email: 'kim@example.com',
        first_name: 'Kim',
        last_name: 'Lee',
      },
    },
  ],
]);
