// Application ids of the production builds: the main one, the British and the American one.

export const PRODUCTION_BUNDLE_IDS_IOS: readonly string[] = [
  'com.example.tolvenar',
  'com.example.tolvenar.uk',
  'com.example.tolvenar.us',
];

export const PRODUCTION_BUNDLE_IDS_ANDROID: readonly string[] = [
  'com.example.tolvenar',
  'com.example.tolvenar.uk',
  'com.example.tolvenar.us',
];

export const TOLVENAR_SUPPORTED_PAYMENT_NETWORKS_FOR_APPLE_PAY: readonly string[] = [
  'visa',
  'mastercard',
];
