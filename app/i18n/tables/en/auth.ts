export const auth = {
  twoFactorAuthCheck: {
    header: 'Enter verification code',
    subHeader: 'Enter the 6-digit verification code sent to you.',
    resendCode: 'Resend {{sendBy}} code',
  },
  twoFactorAuthPrompt: {
    header: 'Verify your account',
    '2faEmail':
      "For your account safety, we'll send you a security code to verify your identity. Please select how you would like to receive the code.",
    '2fa': "For your account safety, we'll send you a security code to verify your identity.",
    or: 'OR',
    smsReset: 'SMS {{mobile}}',
    emailReset: 'EMAIL {{email}}',
  },
  actions: {
    PIN_CODE_LOGIN_FAILURE:
      'Pin login is currently unavailable. Please try again with your email and password.',
    TOUCH_ID_LOGIN_FAILURE: {
      message: '{{platform}} login is currently unavailable. Please use your email and password.',
      androidFingerprint: 'Fingerprint',
    },
    TOUCH_ID_LOGIN_CANCEL: 'Touch login canceled. Use your email and password to log in.',
  },
  reducer: {
    'auth/LOGIN_ERROR': {
      authentication_failure:
        'Either the email or password you entered didn’t match our records, please try again.',
      account_closed:
        'We have closed this account. Please contact the {{appName}} support team on {{helpLine}} for help to access your account.',
      account_suspended:
        'Sorry, this account is currently unavailable. Please call {{appName}} on {{helpLine}} for more information.',
      account_disabled:
        'For security purposes, we have disabled your account. Please contact the {{appName}} support team on {{helpLine}} for help to access your account.',
      account_locked:
        'Your account has been temporarily disabled, please reset your password to continue',
      no_password: 'Please enter a password.',
      email_exists_in_another_region:
        'This email is associated with a {{appName}} account in another country. Please create a new account with a different email.',
    },
    REQUEST_2FA_VERIFICATION_CODE_FAILURE: {
      verification_code_generation_not_allowed:
        "Sorry, you've entered the code incorrectly too many times or you have not been able to complete the code entry.",
      failed_to_send_sms_verification_code:
        'Sorry, we were unable to send an SMS code at this time. Please try again later.',
    },
    REQUEST_2FA_VERIFICATION_CHECK_FAILURE: {
      invalid_sms_code: 'Sorry! That code is incorrect. Please try again.',
      max_sms_code_attempts:
        "Sorry, you've entered the code incorrectly too many times or you have not been able to complete the code entry.",
      sms_code_not_found: 'Unable to verify. Please try again shortly.',
    },
    defaultError: 'Sorry, we had trouble signing in.',
  },
  sagas: {
    doTouchIDToggled: {
      alertHeader: "Couldn't activate {{authenticationCopy}}",
      alertBody:
        'Please check that {{authenticationCopy}} is enabled for {{appName}} in your system settings.',
      alertButton: 'OK',
    },
    notStored: {
      header: '{{method}} login isn’t set up',
      body: 'Your phone couldn’t save it. You can try again, or go on without it.',
      goOn: 'Not now',
      pin: 'PIN',
    },
  },
};
