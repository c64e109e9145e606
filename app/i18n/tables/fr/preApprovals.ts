export const preApprovals = {
  qrCode: 'Numériser le code QR',
  applePayToolTip: {
    body: 'Touchez ici pour régler vos échéances avec Apple\u00a0Pay.',
  },
  barCode: {
    dueOn: 'Premier paiement le {{date}}',
    dueToday: 'Premier paiement aujourd’hui',
    expiresIn: 'Expire dans ',
  },
  button: {
    calculatePayments: 'Calculer mes paiements',
    chooseCard: 'Choisir une carte',
    createBarcode: 'Créer un code-barres',
    loading: 'Chargement...',
    orScanQR: 'Ou par code QR',
    refreshBarcode: 'Actualiser le code-barres',
  },
  buttons: {
    chooseACard: 'Choisir une carte',
    chooseAPaymentMethod: 'Choisir un mode de paiement',
  },
  cardInfo: {
    addCard: 'Ajouter une carte',
    addNow: 'Ajouter maintenant',
    changeCard: 'Changer de carte',
    paymentMethod: 'Mode de paiement',
    expiry: 'Expiration',
    expiration: 'Expiration',
  },
  calculatorModal: {
    back: 'Retour',
    header: 'Calculateur de paiements',
  },
  container: {
    confirmWith: 'Confirmer avec {{appName}}',
    firstPaymentOn: 'Premier paiement le {{date}}',
    firstPaymentToday: 'Premier paiement aujourd’hui',
    header: 'MON CODE EN MAGASIN',
  },
  cvvEntry: {
    alert: {
      cvvRequired: 'CVV requis',
      enterSelectedBelow: 'Veuillez entrer le CVV de la carte choisie ci-dessous.',
    },
    continue: 'Continuer',
    pleaseEnterCvv: 'Veuillez entrer le code de sécurité de votre carte (CVV)',
  },
  header: {
    noPreApproval: 'Envie de magasiner sur place?',
    default: {
      spend: 'Dépensez le montant voulu en magasin, ',
      upTo: 'jusqu’à',
    },
    status: {
      cancelled: 'Votre code a été annulé',
      default: 'Votre code a expiré',
      used: 'Votre code a été utilisé',
    },
    loading: 'Chargement...',
  },
  inStoreHiw: {
    continue: 'Compris',
    next: 'Suivant',
    step1Title: 'Créez votre code',
    step1Text:
      'À la caisse, touchez l’écran pour créer un code-barres ou numérisez le code QR du magasin.',
    step2Title: 'Repartez avec vos achats',
    step2Text: 'Le personnel numérise votre code, et vous payez en 4 fois, à votre rythme.',
  },
  link: {
    scan: 'Numériser plutôt un code QR',
    create: 'Créer plutôt un code-barres',
  },
  paymentInfo: {
    addCard: 'Ajoutez une carte pour vos paiements',
    applePay: 'Apple Pay',
    noPaymentDetails: 'Aucune information de paiement',
  },
  redemptionFailureModal: {
    body: 'Essayez une autre carte ou vérifiez qu’il y a assez d’argent sur la carte choisie.',
    title: 'Oups!',
    reason: {
      CARD_NOT_ENABLED: {
        title: 'Ce marchand n’accepte pas {{cardBrand}}',
        body: 'Veuillez changer de carte et réessayer.',
        ctaTitle: 'OK',
      },
    },
  },
  redemptionSuccessModal: {
    bodyNPUF:
      'Votre achat{{merchantName}} {{orderAmount}} est confirmé et le premier paiement a été traité.',
    bodyPUF:
      'Votre achat{{merchantName}} {{orderAmount}} est confirmé. Le premier paiement sera traité le {{date}}',
    ctaTitle: 'Voir la commande',
    forOrderAmount: 'de {{orderAmount}}',
    title: 'C’est fait!',
    withMerchantName: ' chez {{merchantName}}',
  },
  reducer: {
    errors: {
      CREATE_PRE_APPROVAL_SUMMARY_FAILURE: {
        timeout_error: 'Désolé, nous n’avons pas pu charger le montant que vous pouvez dépenser.',
      },
      CANCEL_PRE_APPROVAL_FAILURE: {
        invalid_pre_approval_status: 'Désolé, nous n’avons pas pu annuler cette préapprobation',
        not_found: 'Désolé, nous n’avons pas pu annuler cette préapprobation',
        defaultError: 'Désolé, nous n’avons pas pu annuler cette préapprobation',
      },
      TOKENIZE_CARD_FAILURE: {
        2: 'Un problème est survenu en cours de route. Veuillez réessayer.',
        21: 'Vos informations de paiement semblent incorrectes. Vérifiez-les et réessayez.',
        22: 'Cette carte appartient à un autre compte {{appName}}. Retirez-la d’abord de ce compte, puis ajoutez-la ici.',
        23: 'Vous avez essayé d’ajouter cette carte trop de fois. Réessayez plus tard ou utilisez une autre carte.',
        41: 'Il n’y a pas assez d’argent sur cette carte. Veuillez en utiliser une autre.',
        unsupported_card_issuer_bank:
          'La banque de cette carte ne permet pas d’utiliser ses cartes de crédit pour les paiements {{appName}}. Veuillez utiliser une autre carte.',
        add_payment_active_card_limit_exceeded:
          'Vous avez déjà le nombre maximal de cartes. Retirez-en une et réessayez.',
        add_payment_inactive_card_limit_exceeded:
          'Vous avez atteint le nombre de cartes que vous pouvez ajouter à votre compte.',
        timeout_error:
          'Nous avons de la difficulté à ajouter votre carte. Vérifiez votre connexion et réessayez.',
        defaultError: 'Désolé, il y a eu un problème avec votre carte.',
      },
      GET_TOLVENAR_CARD_FAILURE: {
        default:
          'Nous n’avons pas pu obtenir les informations de la carte {{appName}}. Veuillez réessayer plus tard.',
      },
      EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE: {
        message: {
          default:
            'Votre paiement n’a pas fonctionné. Mettez votre mode de paiement à jour et réessayez.',
          prepaid:
            'Les cartes prépayées ne peuvent pas être utilisées pour ces paiements. Veuillez choisir une autre carte.',
          tolvenar:
            'Votre Carte {{appName}} ne peut pas être utilisée pour ces paiements. Veuillez choisir une autre carte.',
        },
        label: 'Mettre à jour',
      },
    },
  },
  terms: {
    part1: 'En magasinant sur place, vous acceptez les ',
    part2: 'Conditions d’utilisation',
    part3: ' de {{appName}}. Des frais de retard peuvent s’appliquer.',
  },
};
