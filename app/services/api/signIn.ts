import { getUniqueId } from '../device/deviceFacts';
import { KnownError } from '../typed/callErrors';
import {
  get,
  lookedUp,
  type MaybeRegion,
  path,
  post,
  toConsumerApi,
  toConsumerApiV2,
  unseen,
} from './call';

// Called before there is a session. They take all their arguments at once.

type NotificationToken = string | null | undefined;

const fingerprint = (seonDeviceInfo: string) => ({ 'X-SEON-Device-Info': seonDeviceInfo });

export const doLoginRequest = (
  email: string,
  password: string,
  notificationToken: NotificationToken,
  region: MaybeRegion,
  seonDeviceInfo: string,
) =>
  toConsumerApiV2(
    unseen(
      post(
        'login/basic',
        {
          deviceId: getUniqueId(),
          email,
          password,
          notificationToken,
          shouldCheckEmailVerificationEligibility: true,
        },
        fingerprint(seonDeviceInfo),
      ),
    ),
    region,
  );

export const doDeviceLoginRequest = (
  credential: string,
  notificationToken: NotificationToken,
  region: MaybeRegion,
) =>
  toConsumerApi(
    unseen(post('login/device', { deviceId: getUniqueId(), credential, notificationToken })),
    region,
  );

export const doRequestPasswordRequest = (email: string, sendBy: string, region: MaybeRegion) =>
  toConsumerApi(unseen(post('reset-password/send', { email, sendBy })), region);

export const do2FAVerificationCodeRequest = (
  email: string,
  sendBy: string,
  region: MaybeRegion,
  preferredLocale: string | null | undefined,
) =>
  toConsumerApiV2(
    unseen(post('two-factor-authentication/send', { email, sendBy, preferredLocale })),
    region,
  );

export const doPasswordResetTokenCheckRequest = (
  email: string,
  code: string,
  region: MaybeRegion,
  seonDeviceInfo: string,
) =>
  toConsumerApi(
    unseen(
      post(
        'reset-password/enhanced-check',
        { deviceId: getUniqueId(), email, code },
        fingerprint(seonDeviceInfo),
      ),
    ),
    region,
  );

export const doEmailRecoveryTwoFactorChallengesCheck = (
  email: string,
  code: string,
  twoFactorChallenges: unknown,
  countryCode: string,
  region: MaybeRegion,
) =>
  toConsumerApi(
    unseen(
      post('reset-password/check-two-factor-challenges', {
        email,
        code,
        twoFactorChallenges,
        countryCode,
      }),
    ),
    region,
  );

export const doEmailRecoveryPasswordResetConfirm = (
  email: string,
  password: string,
  code: string,
  twoFactorChallenges: unknown,
  countryCode: string,
  region: MaybeRegion,
) =>
  toConsumerApi(
    lookedUp(
      post('reset-password/confirm-with-two-factor-challenges', {
        email,
        password,
        code,
        twoFactorChallenges,
        countryCode,
        deviceId: getUniqueId(),
      }),
    ),
    region,
  );

export const do2FAVerificationCheckRequest = (
  email: string,
  code: string,
  notificationToken: NotificationToken,
  region: MaybeRegion,
) =>
  toConsumerApiV2(
    lookedUp(
      post('two-factor-authentication/check', {
        deviceId: getUniqueId(),
        email,
        code,
        notificationToken,
      }),
    ),
    region,
  );

export const doPasswordRequest = (
  email: string,
  newPassword: string,
  code: string,
  region: MaybeRegion,
) => toConsumerApi(lookedUp(post('reset-password/confirm', { newPassword, email, code })), region);

export const doLogoutRequest = (accessToken: string, region: MaybeRegion) =>
  toConsumerApi({ ...unseen(post('logout')), accessToken }, region);

export const doCreateDeviceCredentialRequest = (accessToken: string, region: MaybeRegion) =>
  toConsumerApi({ ...unseen(post('consumers/device-credentials')), accessToken }, region);

/** Whether there is an account, and what may be done to get into it. */
export const doEmailInformation = (
  email: string,
  region: MaybeRegion,
  notificationToken: NotificationToken,
  seonDeviceInfo: string,
) =>
  toConsumerApi(
    unseen(
      post(
        'emails/lookup',
        { email, deviceId: getUniqueId(), notificationToken },
        fingerprint(seonDeviceInfo),
      ),
    ),
    region,
  );

/** Region and country of the account. */
export const doFetchGlobalConsumer = async (email: string, region: MaybeRegion) =>
  toConsumerApi(get(path`global/consumers/emails/${email}`), region);

/** Answers as typed calls do: the reply is in `data`. A refusal is an API error, as of every other call here. */
export const doRegisterRequest = async (
  email: string,
  password: string,
  mobile: string,
  countryCode: string,
  notificationToken: NotificationToken,
  preferredLocale?: string | null,
) =>
  (await import('../typed/registrationsClient')).registrationsClient
    .registrations({
      countryCode,
      notificationToken,
      mobile,
      password,
      email,
      deviceId: getUniqueId(),
      preferredLocale,
    })
    .catch((error: unknown) => {
      throw error instanceof KnownError ? { error: error.status, json: error.data } : error;
    });

export const doVerifyRequest = async (registrationId: string, code: string, region: MaybeRegion) =>
  toConsumerApi(unseen(post(path`registrations/${registrationId}/verify`, { code })), region);

export const doResendVerifyRequest = async (registrationId: string, region: MaybeRegion) =>
  toConsumerApi(unseen(post(path`registrations/${registrationId}/mobile-resend`)), region);
