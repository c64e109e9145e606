export const cards = {
  applePayPaymentSheetAuth: 'AUTORISATION DE 4 PAIEMENTS.',
  applePayPaymentSheetPay: 'PAYER {{appName}}',
  applePayPaymentSheetCorporateName: '{{appName}}',
  applePayPaymentSheetId: '{{appName}}',
  applePayPaymentSheetRemaining: '{{amountOfRemainingPayments}}x PAIEMENTS DE',
  applePayPaymentSheetNextPaymentDate: '{{appName}} (PROCHAIN PAIEMENT LE {{dueDate}})',
  learnApplePayLink: 'En savoir plus sur Apple\u00a0Pay',
  addCard: {
    header: 'Ajouter un mode de paiement',
    createCard: 'Ajouter cette carte',
  },
  applePayListItem: {
    applePay: 'Apple\u00a0Pay',
    preferredLabel: 'Préféré',
  },
  billingAddressForm: {
    state: 'Province',
    county: 'Comté',
    street: 'Rue',
    streetLine2: 'Rue (ligne 2)',
    addressLine2: 'App., bureau ou étage (facultatif)',
    city: 'Ville',
    suburb: 'Localité',
    postcode: 'Code postal',
    zipcode: 'Code ZIP',
  },
  billingAddressContainer: {
    header: 'Changer l’adresse de facturation',
    buttonUpdate: 'Continuer',
  },
  cardForm: {
    handleScanCard: {
      title: 'Appareil photo requis',
      message: 'L’accès à l’appareil photo est requis pour numériser votre carte.',
      button: 'OK',
    },
    readCard: {
      error: 'Le numéro de carte est vide',
    },
    nameDidChange: {
      error: 'Trop de chiffres dans le nom',
    },
    cardNumber: 'Numéro de carte',
    scanCard: 'Numériser',
    cardHolderName: 'Nom du titulaire',
    cardSecurityCode: 'CVV',
    txtBillingAddress: 'Adresse de facturation',
    txtChange: 'Changer',
    submit: 'Ajouter la carte',
  },
  cardListItem: {
    cardDelete: 'Supprimer',
    cardInteraction: {
      preferred: 'Préférée',
      preferredCard: 'Carte préférée',
    },
    cardCvv: 'CODE DE SÉCURITÉ\u00a0:',
  },
  threeDS: {
    verifyingTitle: 'Vérification...',
    verifyingText1: 'Nous vérifions les informations de votre carte.',
    verifyingText2: 'Veuillez ne pas fermer cet écran.',
    initFailed:
      'Désolé, nous ne pouvons pas traiter cette demande pour l’instant. Veuillez réessayer plus tard.',
    authenticationCancelled:
      'Authentification annulée. Réessayez, ajoutez un autre mode de paiement ou demandez de l’aide à votre banque.',
    authenticationFailed:
      'L’authentification a échoué. Ajoutez un autre mode de paiement ou demandez de l’aide à votre banque.',
  },
  errors: {
    START_CARD_ADD_FAILURE: {
      timeout_error:
        'Nous avons de la difficulté à ajouter votre carte. Vérifiez votre connexion et réessayez.',
      duplicate_card: 'Vous avez déjà ajouté cette carte.',
      defaultError: 'Désolé, nous n’avons pas pu ajouter votre carte. Veuillez réessayer.',
    },
    TOKENIZE_CARD_FAILURE: {
      card_expiry:
        'Cette carte est expirée ou sur le point de l’être. Veuillez en utiliser une autre.',
      unsupported_card_issuer: 'Veuillez utiliser une carte émise dans votre pays.',
      defaultError: 'Désolé, il y a eu un problème avec votre carte.',
    },
    COMPLETE_CARD_ADD_FAILURE: {
      card_expiry:
        'Cette carte est expirée ou sur le point de l’être. Veuillez en utiliser une autre.',
      unsupported_card_issuer: 'Veuillez utiliser une carte émise dans votre pays.',
      too_many_requests:
        'Cela fait beaucoup d’essais en peu de temps. Attendez un moment et réessayez.',
      unsupported_card_issuer_bank:
        'La banque de cette carte ne permet pas d’utiliser ses cartes de crédit pour les paiements {{appName}}. Veuillez utiliser une autre carte.',
      defaultError: 'Oh oh, votre paiement n’a pas fonctionné. Veuillez réessayer.',
    },
    DELETE_CARD_FAILURE: {
      precondition_failed:
        'Votre carte est liée à des commandes en cours et ne peut pas être retirée',
      defaultError: 'Désolé, nous n’avons pas pu retirer votre carte. Veuillez réessayer.',
    },
  },
  cardValidators: {
    validateCardNumber: {
      empty: 'Le numéro de carte est requis',
      invalid: 'Ce numéro de carte n’est pas valide',
    },
    validateCardName: {
      empty: 'Le nom du titulaire est requis',
      invalid: 'Le nom du titulaire contient des caractères non valides',
    },
    validateCardExpiry: {
      empty: 'La date d’expiration est requise',
      invalid: 'La date d’expiration doit être à venir',
    },
    validateCardCvv: {
      empty: 'Le code de sécurité est requis',
      amex: 'Le code de sécurité doit compter quatre chiffres',
      default: 'Le code de sécurité doit compter trois chiffres',
    },
    validateBillingAddress: {
      street: 'La ligne 1 de l’adresse est requise',
      city: 'La ville est requise',
      postcode: 'Le code postal est requis',
      state: 'Le champ «\u00a0{{state}}\u00a0» est requis',
      invalidStreet: 'La ligne 1 de l’adresse contient des caractères non valides',
      invalidStreet2: 'La ligne 2 de l’adresse contient des caractères non valides',
      invalidCity: 'La ville contient des caractères non valides',
    },
  },
  learnApplePayModal: {
    text1:
      'Avec Apple\u00a0Pay, vos paiements peuvent provenir de n’importe quelle carte de votre Apple Wallet.',
    text2:
      'Choisissez Apple\u00a0Pay au moment d’un achat, et nous l’utiliserons pour les paiements de cette commande.',
  },
  validation: {
    errors: {
      cardNumber: {
        empty: 'Le numéro de carte est requis',
        invalid: 'Ce numéro de carte n’est pas valide',
      },
      cardHolderName: {
        empty: 'Le nom du titulaire est requis',
        invalid: 'Le nom du titulaire contient des caractères non valides',
      },
      expiryDate: {
        empty: 'La date d’expiration est requise',
        invalid: 'La date d’expiration doit être à venir',
      },
      cvv: {
        empty: 'Le code de sécurité est requis',
        lengthFour: 'Le code de sécurité doit compter quatre chiffres',
        lengthThree: 'Le code de sécurité doit compter trois chiffres',
      },
    },
  },
};
