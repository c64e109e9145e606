/**
 * Labels the profile menu and the invitation to share the app. The share message ends in a colon,
 * so it reads as a lead-in to whatever follows it, and {{name}} appears just in the greeting.
 */
export const profile = {
  socialShareTitle: 'Spread the word',
  socialShareInAppBannerTitle: 'Love {{appName}}?',
  socialShareInAppBannerSubtitle: 'Share it with your friends',
  socialShareLinkMessage:
    'I use {{appName}} to shop now and pay later, interest-free. Take a look:',
  header: 'Hi, {{name}}',
  subHeader: 'Your details, cards and settings',
  rowProfile: 'My details',
  rowHowItWorks: 'How it works',
  rowTolvenarCard: '{{appName}} Card',
  rowHelp: 'Help',
  rowPaymentMethods: 'Payment methods',
  rowLoginSettings: 'Login settings',
  rowLogout: 'Log out',
};
