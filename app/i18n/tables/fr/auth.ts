/**
 * Provides the French text for logging in by password, PIN or biometrics and for two-step
 * verification. Reducer messages sit under an action type and then a failure reason, so both keys
 * must match the codes used at lookup; defaultError is the general wording. Several account
 * messages need {{helpLine}} as well as {{appName}}. Slot values must fit the grammar:
 * androidFingerprint in {{platform}} gives "La connexion par empreinte digitale", and pin in
 * {{method}} gives "La connexion par NIP n’est pas activée". In notStored, "elle" in the body
 * refers to "La connexion" in the header, so reword the two together.
 */
export const auth = {
  twoFactorAuthCheck: {
    header: 'Entrez le code de vérification',
    subHeader: 'Entrez le code de vérification à 6 chiffres que vous avez reçu.',
    resendCode: 'Renvoyer le code par {{sendBy}}',
  },
  twoFactorAuthPrompt: {
    header: 'Vérifiez votre compte',
    '2faEmail':
      'Pour la sécurité de votre compte, nous vous enverrons un code afin de vérifier votre identité. Choisissez comment vous voulez le recevoir.',
    '2fa':
      'Pour la sécurité de votre compte, nous vous enverrons un code afin de vérifier votre identité.',
    or: 'OU',
    smsReset: 'TEXTO {{mobile}}',
    emailReset: 'COURRIEL {{email}}',
  },
  actions: {
    PIN_CODE_LOGIN_FAILURE:
      'La connexion par NIP n’est pas disponible pour l’instant. Veuillez réessayer avec votre courriel et votre mot de passe.',
    TOUCH_ID_LOGIN_FAILURE: {
      message:
        'La connexion par {{platform}} n’est pas disponible pour l’instant. Veuillez utiliser votre courriel et votre mot de passe.',
      androidFingerprint: 'empreinte digitale',
    },
    TOUCH_ID_LOGIN_CANCEL:
      'Connexion tactile annulée. Connectez-vous avec votre courriel et votre mot de passe.',
  },
  reducer: {
    'auth/LOGIN_ERROR': {
      authentication_failure:
        'Le courriel ou le mot de passe ne correspond pas à nos dossiers. Veuillez réessayer.',
      account_closed:
        'Nous avons fermé ce compte. Pour obtenir de l’aide, communiquez avec l’équipe de soutien de {{appName}} au {{helpLine}}.',
      account_suspended:
        'Désolé, ce compte n’est pas accessible pour l’instant. Pour en savoir plus, appelez {{appName}} au {{helpLine}}.',
      account_disabled:
        'Pour des raisons de sécurité, nous avons désactivé votre compte. Pour obtenir de l’aide, communiquez avec l’équipe de soutien de {{appName}} au {{helpLine}}.',
      account_locked:
        'Votre compte a été désactivé temporairement. Réinitialisez votre mot de passe pour continuer',
      no_password: 'Veuillez entrer un mot de passe.',
      email_exists_in_another_region:
        'Ce courriel est associé à un compte {{appName}} dans un autre pays. Veuillez créer un compte avec un autre courriel.',
    },
    REQUEST_2FA_VERIFICATION_CODE_FAILURE: {
      verification_code_generation_not_allowed:
        'Désolé, vous avez entré un code incorrect trop de fois ou vous n’avez pas pu terminer la saisie du code.',
      failed_to_send_sms_verification_code:
        'Désolé, nous n’avons pas pu envoyer de code par texto. Veuillez réessayer plus tard.',
    },
    REQUEST_2FA_VERIFICATION_CHECK_FAILURE: {
      invalid_sms_code: 'Désolé! Ce code est incorrect. Veuillez réessayer.',
      max_sms_code_attempts:
        'Désolé, vous avez entré un code incorrect trop de fois ou vous n’avez pas pu terminer la saisie du code.',
      sms_code_not_found: 'Vérification impossible. Veuillez réessayer sous peu.',
    },
    defaultError: 'Désolé, la connexion n’a pas fonctionné.',
  },
  sagas: {
    doTouchIDToggled: {
      alertHeader: 'Impossible d’activer «\u00a0{{authenticationCopy}}\u00a0»',
      alertBody:
        'Vérifiez que l’option «\u00a0{{authenticationCopy}}\u00a0» est activée pour {{appName}} dans les réglages de votre téléphone.',
      alertButton: 'OK',
    },
    notStored: {
      header: 'La connexion par {{method}} n’est pas activée',
      body: 'Votre téléphone n’a pas pu l’enregistrer. Vous pouvez réessayer ou continuer sans elle.',
      goOn: 'Plus tard',
      pin: 'NIP',
    },
  },
};
