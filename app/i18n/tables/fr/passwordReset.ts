export const passwordReset = {
  passwordPlaceholder: 'Mot de passe',
  emailRecovery: {
    header: 'Vérifiez votre identité',
    subheader:
      'Pour vérifier votre identité, veuillez fournir les renseignements suivants, associés à votre compte.',
    mobilePlaceholder: 'Cellulaire se terminant par {{mobileHint}}',
    cardNumberPlaceholder: '6 premiers chiffres de la carte se terminant par {{ccHint}}',
    resetPasswordSms: 'Des difficultés? Vérifiez par texto',
  },
  check: {
    title: 'Réinitialiser le mot de passe',
    subheader: 'Entrez le code que vous avez reçu par {{sendBy}}',
    email: 'courriel',
    sms: 'texto',
    resendVerifyCode: 'Renvoyer le code par {{sendBy}}',
  },
  emailEntry: {
    title: 'Réinitialisation du mot de passe',
    emailPlaceholder: 'Entrez votre courriel',
  },
  request: {
    title: 'Choisir un mot de passe',
    instruction:
      'Pour choisir un nouveau mot de passe, nous devons d’abord vous envoyer un code de vérification.',
    select: 'Choisissez comment vous voulez recevoir ce code.',
    or: 'OU',
    smsReset: 'TEXTO {{mobile}}',
    emailReset: 'COURRIEL {{email}}',
  },
  reducer: {
    EMAIL_INFORMATION_FAILURE: {
      'unknown-email': 'Désolé, nous n’avons trouvé aucun compte associé à ce courriel',
    },
    REQUEST_RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Désolé, vous avez entré un code incorrect trop de fois ou vous n’avez pas pu terminer la saisie du code.',
      password_reset_code_invalid: 'Désolé! Ce code est incorrect. Veuillez réessayer.',
      too_many_requests:
        'Vous ne pouvez pas demander de réinitialisation du mot de passe pour l’instant',
      invalid_object: 'Désolé, aucun compte n’a été trouvé avec ce courriel',
      defaultError: 'Désolé, la demande de réinitialisation du mot de passe n’a pas fonctionné',
    },
    REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Désolé, vous avez entré un code incorrect trop de fois ou vous n’avez pas pu terminer la saisie du code.',
      password_reset_code_invalid: 'Désolé, vous avez entré un code incorrect',
      account_disabled:
        'Pour des raisons de sécurité, nous avons désactivé votre compte. Pour obtenir de l’aide, communiquez avec l’équipe de soutien de {{appName}} au {{helpLine}}.',
      account_closed:
        'Nous avons fermé ce compte. Pour obtenir de l’aide, communiquez avec l’équipe de soutien de {{appName}} au {{helpLine}}.',
      invalid_object: 'Désolé, aucun compte n’a été trouvé avec ce courriel',
      defaultError: 'Désolé, la réinitialisation de votre mot de passe n’a pas fonctionné',
    },
    RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Désolé, vous avez entré un code incorrect trop de fois ou vous n’avez pas pu terminer la saisie du code.',
      password_reset_not_allowed:
        'Mot de passe non valide. Veuillez utiliser un autre mot de passe.',
      too_many_requests: 'Vous ne pouvez pas réinitialiser votre mot de passe pour l’instant',
      account_disabled:
        'Pour des raisons de sécurité, nous avons désactivé votre compte. Pour obtenir de l’aide, communiquez avec l’équipe de soutien de {{appName}} au {{helpLine}}.',
      account_closed:
        'Nous avons fermé ce compte. Pour obtenir de l’aide, communiquez avec l’équipe de soutien de {{appName}} au {{helpLine}}.',
      invalid_object: 'Désolé, aucun compte n’a été trouvé avec ce courriel',
      no_password: 'Veuillez entrer un mot de passe.',
      identical_password: 'Vous ne pouvez pas utiliser votre dernier mot de passe.',
      no_answer:
        'Nous n’avons pas reçu de réponse. Votre nouveau mot de passe est peut-être déjà en vigueur : veuillez réessayer.',
      defaultError: 'Désolé, la réinitialisation de votre mot de passe n’a pas fonctionné',
    },
    EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE: {
      password_reset_two_factor_challenges_invalid:
        'Désolé, les renseignements entrés sont incorrects. Veuillez réessayer.',
      password_reset_two_factor_challenges_max_attempts:
        'Désolé, vous avez entré des renseignements incorrects trop de fois. Veuillez réessayer plus tard',
      email_code_not_found: 'Vérification impossible. Veuillez réessayer sous peu.',
      defaultError: 'Désolé, la demande de réinitialisation du mot de passe n’a pas fonctionné',
    },
    EMAIL_RECOVERY_PASSWORD_RESET_FAILURE: {
      weak_password: 'Veuillez choisir un mot de passe plus fort.',
      too_many_requests: 'Vous ne pouvez pas réinitialiser votre mot de passe pour l’instant',
      password_reset_code_generation_not_allowed:
        'Désolé, vous avez entré des renseignements incorrects trop de fois. Veuillez réessayer plus tard',
      identical_password: 'Vous ne pouvez pas utiliser votre dernier mot de passe.',
      no_answer:
        'Nous n’avons pas reçu de réponse. Votre nouveau mot de passe est peut-être déjà en vigueur : veuillez réessayer.',
      defaultError: 'Désolé, la réinitialisation de votre mot de passe n’a pas fonctionné',
    },
  },
};
