export const sharedComponents = {
  tryAgain: 'Réessayer',
  crp: 'Politique de déclaration de crédit',
  preferredPayment: 'Mode de paiement préféré',
  privacy: 'Confidentialité',
  privacyPolicy: 'Politique de confidentialité',
  termsOfService: 'Conditions d’utilisation',
  installmentAgreement: 'Conditions d’autorisation de paiement',
  terms: 'Conditions',
  termsAgree: 'Accepter et continuer',
  termsDisagree: 'Refuser et fermer',
  termsOfUse: 'Modalités d’utilisation',
  alertModal: {
    ctaTitle: 'Fermer',
  },
  fatalError: {
    back: 'Retour',
    encountered: 'Une erreur critique est survenue et nous ne pouvons pas continuer.',
    restartWithTabs:
      "Veuillez redémarrer l'appli et réessayer ou continuer en utilisant les autres onglets accessibles",
    sorry: 'Nous sommes vraiment désolés...',
    support: 'Notre équipe de soutien a été avisée et nous travaillons à résoudre le problème.',
  },
  inAppBrowserBottomSheet: {
    buyNowPayLaterTitle: 'Achetez maintenant. Payez plus tard',
    refreshPage: 'Actualiser la page',
    openInBrowser: 'Ouvrir dans le navigateur',
    share: 'Partager',
    shareTitle: 'Passez le mot',
    shareMessage: 'J’adore ma façon de payer!',
  },
  mobileInput: {
    hint: 'Nous vous enverrons un texto pour confirmer',
    placeholder: 'Cellulaire',
    placeholderV2: 'Numéro de cellulaire',
  },
  numericKeypad: {
    delete: 'Supprimer',
    entered: 'Chiffres saisis : {{entered}} sur {{all}}',
  },
  passwordStrength: {
    good: 'Bon',
    great: 'Excellent',
    weak: 'Faible',
  },
  paymentDateList: {
    today: "Aujourd'hui",
  },
  securedInput: {
    show: 'AFFICHER',
    hide: 'MASQUER',
  },
  spoken: {
    back: 'Retour',
    dismiss: 'Fermer',
    menu: 'Menu',
    nextPage: 'Page suivante',
    pageLoading: 'Chargement de la page',
    previousPage: 'Page précédente',
  },
  validatedDateInput: {
    dd: 'JJ',
    mm: 'MM',
    yyyy: 'AAAA',
    yy: 'AA',
  },
};
