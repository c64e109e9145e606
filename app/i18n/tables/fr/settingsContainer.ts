export const settingsContainer = {
  biometricDisclaimer:
    'Si vous activez {{biometric1}}, toute personne qui a enregistré {{biometric2}} sur ce téléphone pourra se connecter à votre compte {{appName}}.',
};
