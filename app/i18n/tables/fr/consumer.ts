/**
 * Provides the French texts for a customer's profile, addresses, notifications, sign-in settings
 * and frequent flyer account. Messages under `reducer` are found by full action type, slash
 * included, then by error code, so neither key may be translated or reworded. A country suffix
 * marks a regional wording beside the plain key: `address_suburb_required` asks for a "localité",
 * while its `_GB`, `_US` and `_CA` forms ask for a "ville". The code texts in `selectors` cross
 * over on purpose of identity: changing the email asks for the code sent to the mobile number, and
 * changing the mobile number asks for the one sent by email, before the new contact gets its own
 * code.
 */
export const consumer = {
  profileTab: {
    details: 'Mes coordonnées',
    loyalty: 'Récompenses Vimro',
    loyaltyMember: 'MEMBRE',
    favs: 'Favoris',
    payments: 'Modes de paiement',
    tlcard: 'Carte {{appName}}',
    help: 'Aide',
    notifications: 'Notifications',
    hiw: 'Comment ça marche',
    settings: 'Réglages de connexion',
    logout: 'Me déconnecter',
    share: 'Parlez-en à vos amis',
  },
  notifications: {
    desc: 'Choisissez comment vous voulez être informé des offres, des nouveaux magasins et des idées.',
    disclaimer: 'Nous vous parlerons toujours de vos commandes et de vos paiements.',
    pushNotification: 'Notifications poussées',
    email: 'Courriel',
  },
  cta: {
    submitting: 'Envoi...',
  },
  flight: {
    title: 'Grand voyageur',
    prompt: 'Liez votre compte et accumulez des points en magasinant.',
    confirmation: 'Votre compte de grand voyageur est lié.',
    profile: {
      linked: 'Membre {{memberId}}, lié le {{linkedDate}}',
      ctaAdd: 'Lier',
      ctaRemove: 'Gérer',
    },
    update: {
      memberIdLabel: 'Numéro de membre',
      surnameLabel: 'Nom de famille',
      terms: {
        text: 'En liant votre compte, vous acceptez ses conditions.',
        cta: 'Lire les conditions',
        link: '{{website}}/en-AU/frequent-flyer-terms',
      },
      cta: {
        add: 'Lier le compte',
        remove: 'Dissocier le compte',
      },
    },
    eligibilityCriteria: {
      header: 'Vos avantages',
      subheading: 'Accumulez des points sur les achats {{appName}} admissibles.',
      terms: {
        text: 'Les magasins et les achats ne donnent pas tous des points.',
        cta: 'Lire les conditions',
        link: '{{website}}/en-AU/frequent-flyer-terms',
      },
      ctaLeave: 'Commencer à magasiner',
      ctaContinue: 'Gérer mon compte',
    },
  },
  deliveryAddress: {
    mainPage: {
      header: 'Adresse de livraison',
      subheader: 'Choisissez où envoyer vos commandes.',
      cta: {
        edit: 'Modifier',
        done: 'Terminé',
        delete: 'Supprimer',
        add: 'Ajouter une adresse de livraison',
      },
      preferredLabel: 'Préférée',
    },
    addDeliveryAddress: {
      header: 'Ajouter une adresse de livraison',
      name: 'Nom complet',
      phoneNumber: 'Numéro de téléphone',
      setAsPreferred: 'Définir comme adresse préférée',
      successToast: 'Adresse de livraison ajoutée',
      navigateToSearch: 'Rechercher une adresse',
      cta: {
        save: 'Enregistrer l’adresse',
      },
    },
    updateAddress: {
      header: 'Adresse de résidence',
      subHeader: 'Entrez l’adresse où vous habitez.',
    },
    updateEmail: {
      header: 'Courriel',
      subHeader:
        'Entrez votre nouveau courriel. Nous vous enverrons un code pour confirmer que c’est bien vous.',
      finished: 'Votre courriel a été mis à jour',
    },
    updateMobile: {
      header: 'Numéro de cellulaire',
      subHeader:
        'Entrez votre nouveau numéro de cellulaire. Nous vous enverrons un code pour confirmer que c’est bien vous.',
      updated: 'Votre numéro de cellulaire a été mis à jour',
      mobile: 'Numéro de cellulaire',
    },
    updateProfile: {
      titleLinkText: 'Modifier',
      name: 'Nom',
      verified: 'Vérifié',
      verify: 'Vérifier',
      verifyHint: 'Veuillez vérifier votre identité pour continuer à magasiner.',
      profile: 'Profil',
      manage: 'Gérer',
      subsHeader: 'Offres et nouvelles',
      subsDesc:
        'Recevez des courriels de {{appName}} sur les offres, les nouveaux magasins et des idées.',
      subsDescV1: 'Courriels sur les offres, les nouveaux magasins et des idées',
    },
    updating: 'Mise à jour...',
    verifying: 'Vérification...',
    update: 'Mettre à jour',
  },
  reducer: {
    'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE': {
      invalid_object: 'Veuillez vérifier le numéro de téléphone et l’adresse.',
    },
    'consumer/UPDATE_CONSUMER_ADDRESS_FAILURE': {
      invalid_object: 'Veuillez vérifier votre adresse et réessayer.',
      address_state_invalid: 'Veuillez entrer une province ou un État valide.',
      address_state_invalid_GB: 'Veuillez entrer un comté valide.',
      address_suburb_required: 'Veuillez entrer votre localité.',
      address_suburb_required_GB: 'Veuillez entrer votre ville.',
      address_suburb_required_US: 'Veuillez entrer votre ville.',
      address_suburb_required_CA: 'Veuillez entrer votre ville.',
      postcode_invalid: 'Veuillez entrer un code postal valide.',
    },
    'consumer/CREATE_PROFILE_FAILURE': {
      invalid_object: 'Veuillez vérifier vos renseignements et réessayer.',
      under_age: 'Désolé, vous devez avoir 18 ans ou plus pour utiliser {{appName}}.',
      under_age_GB:
        'Désolé, vous devez avoir 18 ans ou plus pour utiliser {{appName}} au Royaume-Uni.',
      over_age: 'Désolé, vous devez avoir 110 ans ou moins pour utiliser {{appName}}.',
      invalid_registration: 'Cette inscription a expiré. Veuillez recommencer.',
      address_state_invalid: 'Veuillez entrer une province ou un État valide.',
      address_state_invalid_GB: 'Veuillez entrer un comté valide.',
      address_suburb_required: 'Veuillez entrer votre localité.',
      address_suburb_required_GB: 'Veuillez entrer votre ville.',
      address_suburb_required_US: 'Veuillez entrer votre ville.',
      address_suburb_required_CA: 'Veuillez entrer votre ville.',
      postcode_invalid: 'Veuillez entrer un code postal valide.',
      postcode_invalid_US: 'Veuillez entrer un code ZIP valide.',
      duplicate_identity:
        'Il semble que vous ayez déjà un compte {{appName}}. Connectez-vous avec ce compte.',
    },
    'consumer/START_UPDATE_EMAIL_FAILURE': {
      verified_mobile_missing:
        'Vérifiez votre numéro de cellulaire avant de changer votre courriel.',
      sms_messaging_not_enabled:
        'Nous ne pouvons pas envoyer de texto à votre numéro de cellulaire. Mettez d’abord votre numéro à jour.',
    },
    'consumer/VERIFICATION_STEP_FAILURE': {
      not_found: 'Ce code a expiré. Veuillez recommencer.',
      max_attempts_reached:
        'Vous avez entré un code incorrect trop de fois. Veuillez réessayer plus tard.',
      invalid_code: 'Désolé! Ce code est incorrect. Veuillez réessayer.',
      failed_to_send_code:
        'Désolé, nous n’avons pas pu vous envoyer de code. Veuillez réessayer plus tard.',
      invalid_phone_number: 'Veuillez entrer un numéro de cellulaire valide.',
      existing_phone_number: 'Ce numéro de cellulaire appartient déjà à un autre compte.',
      declined_due_to_country_origin:
        'Veuillez utiliser un numéro de cellulaire du pays de votre compte.',
      duplicate_email: 'Ce courriel appartient déjà à un autre compte.',
      email_exists_in_another_region: 'Ce courriel appartient déjà à un compte dans un autre pays.',
      invalid_email_address: 'Veuillez entrer un courriel valide.',
    },
    'consumer/TOGGLE_SUBSCRIPTION_FAILURE': {
      consumer_subscription_failure:
        'Désolé, nous n’avons pas pu changer votre abonnement. Veuillez réessayer.',
    },
  },
  refused: {
    address: 'Nous n’avons pas pu changer votre adresse résidentielle.',
    deliveryAddress: 'Nous n’avons pas pu changer vos adresses de livraison.',
    email: 'Nous n’avons pas pu changer votre courriel.',
    mobile: 'Nous n’avons pas pu changer votre numéro de cellulaire.',
    profile: 'Nous n’avons pas pu enregistrer vos renseignements.',
    session: 'Nous n’avons pas pu déconnecter ce navigateur.',
    subscription: 'Nous n’avons pas pu changer les offres et nouvelles que vous recevez.',
  },
  selectors: {
    resendCode: 'Renvoyer le texto',
    resendingCode: 'Envoi du texto...',
    resendEmailCode: 'Renvoyer le courriel',
    resendingEmailCode: 'Envoi du courriel...',
    verificationStepLabels: {
      changeEmail: {
        header: 'Entrez le code reçu par texto',
        subHeader:
          'Pour changer votre courriel, entrez le code envoyé à votre numéro de cellulaire.',
      },
      changeMobile: {
        header: 'Entrez le code reçu par courriel',
        subHeader:
          'Pour changer votre numéro de cellulaire, entrez le code envoyé à votre courriel.',
      },
      verifyEmail: {
        subHeader: 'Entrez le code envoyé à votre nouveau courriel.',
      },
      verifySms: {
        subHeader: 'Entrez le code envoyé à votre nouveau numéro de cellulaire.',
      },
    },
  },
  settings: {
    session: {
      header: 'Vos connexions',
      manageBrowsers:
        'Ces navigateurs sont connectés à votre compte. Déconnectez ceux que vous ne reconnaissez pas.',
      active: 'actif maintenant',
      logout: 'Déconnecter',
    },
    header: 'Réglages de connexion',
    featureToggle: 'Connectez-vous plus vite avec {{biometricType}} ou un NIP.',
    iPhoneX: {
      otherFingerprints: 'votre empreinte digitale',
      fingerprint: 'la connexion par empreinte digitale',
      registeredFingerprint: 'une empreinte digitale',
      prefix: 'Utiliser',
      suffix: 'pour me connecter',
    },
    usePinCode: 'Utiliser un NIP pour me connecter',
    biometricsAndPin: 'Biométrie et NIP',
  },
};
