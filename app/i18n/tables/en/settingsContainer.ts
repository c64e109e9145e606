/**
 * Words the English biometric login notice, with separate {{biometric1}} and {{biometric2}} slots
 * because one names the feature and the other what is stored on the phone.
 */
export const settingsContainer = {
  biometricDisclaimer:
    'When you turn on {{biometric1}}, anyone with a {{biometric2}} stored on this phone can log in to your {{appName}} account.',
};
