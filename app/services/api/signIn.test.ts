import { expect, test } from 'vitest';
import { callsOf, deviceId, fetch } from './callsOf';
import * as signIn from './signIn';

const calls = callsOf(signIn);

const seon = { 'x-seon-device-info': 'seon' };

calls(undefined, { to: 'http://europe/' }, [
  [
    'doLoginRequest',
    ['kim@example.com', 'secret', 'push', 'EUROPE', ''],
    'POST v2/login/basic',
    {
      deviceId,
      email: 'kim@example.com',
      password: 'secret',
      notificationToken: 'push',
      shouldCheckEmailVerificationEligibility: true,
    },
    { 'x-seon-device-info': '' },
  ],
  [
    'doDeviceLoginRequest',
    ['credential', undefined, 'EUROPE'],
    'POST v1/login/device',
    { deviceId, credential: 'credential' },
  ],
  [
    'doRequestPasswordRequest',
    ['kim@example.com', 'SMS', 'EUROPE'],
    'POST v1/reset-password/send',
    { email: 'kim@example.com', sendBy: 'SMS' },
  ],
  [
    'do2FAVerificationCodeRequest',
    ['kim@example.com', 'SMS', 'EUROPE', 'en-GB'],
    'POST v2/two-factor-authentication/send',
    { email: 'kim@example.com', sendBy: 'SMS', preferredLocale: 'en-GB' },
  ],
  [
    'doPasswordResetTokenCheckRequest',
    ['kim@example.com', '123456', 'EUROPE', 'seon'],
    'POST v1/reset-password/enhanced-check',
    { deviceId, email: 'kim@example.com', code: '123456' },
    seon,
  ],
  [
    'doEmailRecoveryTwoFactorChallengesCheck',
    ['kim@example.com', '123456', { dob: 'x' }, 'GB', 'EUROPE'],
    'POST v1/reset-password/check-two-factor-challenges',
    {
      email: 'kim@example.com',
      code: '123456',
      twoFactorChallenges: { dob: 'x' },
      countryCode: 'GB',
    },
  ],
  [
    'doEmailRecoveryPasswordResetConfirm',
    ['kim@example.com', 'secret', '123456', { dob: 'x' }, 'GB', 'EUROPE'],
    'POST v1/reset-password/confirm-with-two-factor-challenges',
    {
      email: 'kim@example.com',
      password: 'secret',
      code: '123456',
      twoFactorChallenges: { dob: 'x' },
      countryCode: 'GB',
      deviceId,
    },
  ],
  [
    'do2FAVerificationCheckRequest',
    ['kim@example.com', '123456', 'push', 'EUROPE'],
    'POST v2/two-factor-authentication/check',
    { deviceId, email: 'kim@example.com', code: '123456', notificationToken: 'push' },
  ],
  [
    'doPasswordRequest',
    ['kim@example.com', 'secret', '123456', 'EUROPE'],
    'POST v1/reset-password/confirm',
    { newPassword: 'secret', email: 'kim@example.com', code: '123456' },
  ],
  [
    'doVerifyRequest',
    ['1/2', '123456', 'EUROPE'],
    'POST v1/registrations/1%2F2/verify',
    { code: '123456' },
  ],
  ['doResendVerifyRequest', ['1/2', 'EUROPE'], 'POST v1/registrations/1%2F2/mobile-resend'],
  [
    'doEmailInformation',
    ['kim@example.com', 'EUROPE', 'push', 'seon'],
    'POST v1/emails/lookup',
    { email: 'kim@example.com', deviceId, notificationToken: 'push' },
    seon,
  ],
  [
    'doFetchGlobalConsumer',
    ['kim/lee?@example.com', 'EUROPE'],
    'GET v1/global/consumers/emails/kim%2Flee%3F%40example.com',
  ],
]);

calls(undefined, { to: 'http://europe/v1/', token: true }, [
  ['doLogoutRequest', ['token', 'EUROPE'], 'POST logout'],
  ['doCreateDeviceCredentialRequest', ['token', 'EUROPE'], 'POST consumers/device-credentials'],
]);

calls(undefined, { to: 'http://oceania/v1/' }, [
  [
    'doRegisterRequest',
    ['kim@example.com', 'secret', '021555123', 'NZ', null, 'en-NZ'],
    'POST registrations',
    {
      countryCode: 'NZ',
      notificationToken: null,
      mobile: '021555123',
      password: 'secret',
      email: 'kim@example.com',
      deviceId,
      preferredLocale: 'en-NZ',
    },
  ],
]);

test('no address leads elsewhere', async () => {
  await expect(signIn.doFetchGlobalConsumer('..', 'EUROPE')).rejects.toThrow('No segment');
  expect(fetch).not.toHaveBeenCalled();
});
