export const login = {
  header: 'Bon retour parmi nous',
  subHeader: 'Connectez-vous pour continuer',
  emailPlaceholder: 'Courriel',
  passwordPlaceholder: 'Mot de passe',
  passwordReset: 'Je ne connais pas mon mot de passe',
  register: 'Je n’ai pas de compte',
  quickLoginOptions: {
    header: 'Activer la connexion rapide?',
    subHeader:
      'Activez la connexion par {{authenticationMethod}} ou créez un NIP pour vous connecter plus vite à {{appName}} la prochaine fois.',
    subHeaderPinOnly:
      'Créez un NIP pour vous connecter plus vite à {{appName}} la prochaine fois.',
    skip: 'Passer cette étape, je le ferai plus tard',
    enableBiometrics: 'Activer la connexion par {{authenticationMethod}}',
    codeSetup: 'Créer un NIP',
  },
  androidFingerprintLoginScreen: {
    normal: 'Touchez le capteur',
    warn: 'L’empreinte digitale n’a pas été reconnue',
    success: 'C’est réussi!',
    description: 'Utilisez votre {{authenticationMethod}} pour accéder plus vite à votre compte.',
    touchSensor: 'Touchez maintenant le capteur d’{{authenticationMethod}}',
    onCancel: 'Non merci, je me connecterai autrement',
  },
  biometricsRegistrationContainer: {
    loginMethod: 'Connexion par {{authenticationMethod}}',
    enableMethod:
      'Pour vous connecter encore plus vite et en toute sécurité, activez la connexion par {{authenticationMethod}}.',
    enableButton: 'Activer la connexion par {{authenticationMethod}}',
    skip: 'Non merci, je le ferai plus tard',
  },
  pinCodeLoginContainer: {
    subHeading: 'Entrez votre NIP pour vous connecter',
    forgotCode: 'J’ai oublié mon NIP',
    useBiometrics: 'Connexion par {{authenticationMethod}}',
    incorrectPin: 'NIP incorrect',
  },
  pinCodePromptContainer: {
    pinSetup: 'Créez un NIP',
    quickLogin: 'Choisissez un code à 4 chiffres pour vous connecter rapidement.',
    codeSetup: 'Créer un code',
    skip: 'Non merci',
  },
  pinCodeRegistrationContainer: {
    mismatchHeading: 'La confirmation a échoué',
    mismatchHeadingV1: 'Les NIP ne correspondent pas',
    mismatchSubHeading: 'Veuillez entrer le NIP de nouveau',
    heading: 'Créez votre NIP',
    headingV1: 'Créez un NIP',
    showConfirmationHeadingV1: 'Confirmez votre NIP',
    showConfirmationSubHeading: 'Entrez votre NIP de nouveau',
    showConfirmationSubHeadingV1: 'Répétez votre code à 4 chiffres',
    subHeading: 'Entrez un NIP à 4 chiffres',
    subHeadingV1: 'Entrez un code à 4 chiffres',
    cancel: 'Annuler',
    skip: 'Passer cette étape, je le ferai plus tard',
  },
};
