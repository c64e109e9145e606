export const profile = {
  socialShareTitle: 'Passez le mot',
  socialShareInAppBannerTitle: 'Vous aimez {{appName}}?',
  socialShareInAppBannerSubtitle: 'Parlez-en à vos amis',
  socialShareLinkMessage:
    'J’utilise {{appName}} pour magasiner maintenant et payer plus tard, sans intérêts. Jetez-y un coup d’œil\u00a0:',
  header: 'Bonjour, {{name}}',
  subHeader: 'Vos coordonnées, vos cartes et vos réglages',
  rowProfile: 'Mes coordonnées',
  rowHowItWorks: 'Comment ça marche',
  rowTolvenarCard: 'Carte {{appName}}',
  rowHelp: 'Aide',
  rowPaymentMethods: 'Modes de paiement',
  rowLoginSettings: 'Réglages de connexion',
  rowLogout: 'Me déconnecter',
};
