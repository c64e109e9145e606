import { get, type Id, type MaybeRegion, post, proxyApi, put, unseen } from './call';

export const doLoyaltyStatusRequest = proxyApi(() => get('loyalty/v2/loyalty-status-v2'));
export const doChangeEnrollmentRequest = proxyApi((isEnrolled: boolean) =>
  put('loyalty/v2/change-enrollment', { isEnrolled }),
);
export const doGetNPUFEnrollmentRequest = proxyApi(() => get('loyalty/v2/npuf-enrollment-status'));
export const doPutNPUFEnrollmentRequest = proxyApi((enrollNPUF: boolean) =>
  put('loyalty/v2/change-npuf-enrollment', { enrollNPUF }),
);

// `suffix` is the query with the limit.
export const doGetLoyaltyOffersRequest = proxyApi((suffix = '') =>
  get(`loyalty/v2/offers${suffix}`),
);
export const doActivateLoyaltyOffersRequest = proxyApi((offerIds: readonly Id[], suffix = '') =>
  post(`loyalty/v2/offers/activate${suffix}`, { offerIds }),
);

export const doReferralLinkRequest = (
  country: string,
  accessToken?: string,
  region?: MaybeRegion,
) =>
  proxyApi((id: Id, email: string, first_name: string, last_name: string) =>
    unseen(
      post('promo/v1/referral/offer', { user: { country, id, email, first_name, last_name } }),
    ),
  )(country, accessToken, region);
