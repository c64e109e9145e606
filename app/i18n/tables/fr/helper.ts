/**
 * Words the French texts for biometric sign-in and for identity document checks. The limits are
 * only described here, not enforced, so a changed rule needs its message changed too. Licence
 * messages are keyed by Australian state in lower case, and `stateCode` fills in the name shown:
 * `qld` allows 8 or 9 digits, `tas` 6 to 8 letters or digits, and `wa` exactly 7 digits. The New
 * Zealand text describes a number shaped like AB123456, with the three-character version treated
 * separately.
 */
export const helper = {
  biometrics: {
    authenticationCopyAndroid: 'Connexion par empreinte digitale',
    // French texts use it only within a sentence.
    authenticationMethodUppercaseAndroid: 'empreinte digitale',
    authenticationMethodLowercaseAndroid: 'empreinte digitale',
    authenticationCopyIos: 'Connexion par {{authenticationMethod}}',
    authenticationDefault: 'votre empreinte digitale',
    loginWithType: 'Ou connectez-vous avec {{biometricType}}',
  },
  validationHelper: {
    validAusLicence: {
      vic: 'Le numéro de permis de {{stateCode}} doit compter au plus 10 chiffres.',
      qld: 'Le numéro de permis de {{stateCode}} doit compter 8 ou 9 chiffres.',
      tas: 'Le numéro de permis de {{stateCode}} doit compter de 6 à 8 lettres ou chiffres.',
      sa: 'Le numéro de permis de {{stateCode}} doit compter exactement 6 lettres ou chiffres.',
      wa: 'Le numéro de permis de {{stateCode}} doit compter exactement 7 chiffres.',
    },
    validNZLicence:
      'Le numéro de permis de la Nouvelle-Zélande compte 2 lettres suivies de 6 chiffres.',
    validNZLicenceVersion: 'La version du permis compte exactement 3 lettres ou chiffres.',
    validDate: 'Veuillez entrer une date valide.',
    validAgeMin: 'Vous devez avoir 18 ans ou plus pour utiliser {{appName}}.',
    validAgeMax: 'Vous devez avoir moins de 110 ans pour utiliser {{appName}}.',
    validExpiryDate: 'La date d’expiration du passeport doit être à venir.',
    validationDescription: {
      AUPassport: 'Le numéro de passeport doit compter 8 ou 9 lettres ou chiffres.',
      NZPassport: 'Le numéro de passeport doit compter 8 lettres ou chiffres.',
      foreignPassport: 'Le numéro de passeport doit compter au plus 14 lettres ou chiffres.',
    },
  },
};
