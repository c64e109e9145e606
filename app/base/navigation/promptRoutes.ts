/** The sign-in flow waits until these are answered, and leads on from them. */
export const promptRoutes = [
  'quickLoginOptionsPrompt',
  'biometricsRegistrationPrompt',
  'pinCodePrompt',
  'preApprovedSpendPrompt',
  'registerForPushNotifications',
  'registerForPushNotificationsV2',
];
