/**
 * Holds the French text for paying in a store by card: wallet setup, PIN, declined orders,
 * barcodes and returns. Error groups are keyed by reason code, usually pairing a text with a
 * button label, and default or defaultError gives general wording. Sentences with styled or
 * variable parts are split, so their edge spaces and punctuation matter: guide1, the digits 1234
 * and guide2 join as "se terminant par 1234, ou revenez en arrière". The tAndCs parts mostly lack
 * edge spaces, so the joining code must add them. pinSetupUnanswered covers a PIN change without a
 * reply: either PIN may be valid, hence the request to set it again.
 */
export const POS = {
  card: {
    inStore: {
      repaymentDetailsTitle: {
        text: 'Vos échéances',
        defaultText: '4 échéances sans intérêts',
      },
      paymentMethod: 'Mode de paiement lié',
      checkout: {
        title: 'Payez à la caisse',
        description: 'Payez en 4 fois. Toujours sans intérêts.',
      },
    },
    addToWallet: {
      addTo: 'Ajouter à',
      ios: {
        title:
          'Pour magasiner et payer sur place, ajoutez maintenant la Carte {{appName}} à votre Apple Wallet',
        text: 'Cette étape est nécessaire pour utiliser {{appName}} en magasin',
      },
      android: {
        title:
          'Pour magasiner et payer sur place, ajoutez maintenant la Carte {{appName}} à votre Google Pay',
        text: 'Cette étape est nécessaire pour utiliser {{appName}} en magasin',
      },
    },
    preApprovals: {
      error: {
        POS_CARD_PRE_APPROVAL_FLOW_FAILURE: {
          account_frozen: {
            text: 'Votre compte {{appName}} est bloqué. Communiquez avec nous pour obtenir de l’aide.',
            label: 'Nous joindre',
          },
          card_expiry: {
            text: 'Votre mode de paiement est expiré ou expirera bientôt. Mettez-le à jour et réessayez.',
            label: 'Mettre à jour',
          },
          card_not_enabled: {
            text: 'Votre mode de paiement actuel ne peut pas être utilisé avec la Carte {{appName}}',
            label: 'Mettre à jour et réessayer',
          },
          chargeback_pending: {
            text: 'Votre compte {{appName}} est suspendu pendant que nous examinons une rétrofacturation.',
            label: 'Nous joindre',
          },
          overdue_payments: {
            text: 'Vous avez au moins un paiement en retard. Faites un paiement dans l’onglet Commandes pour continuer.',
            label: 'Aller aux commandes',
          },
          unsupported_card_issuer: {
            text: 'Votre mode de paiement actuel ne peut pas être utilisé avec la Carte {{appName}}',
            label: 'Mettre à jour et réessayer',
          },
          unsupported_card_type: {
            text: 'Votre mode de paiement actuel ne peut pas être utilisé avec la Carte {{appName}}',
            label: 'Mettre à jour et réessayer',
          },
          max_active_orders_reached: {
            text: 'Vous avez trop de commandes en cours. Finissez d’en payer une dans l’onglet Commandes pour faire un nouvel achat.',
            label: 'Aller aux commandes',
          },
          timeout_error: {
            text: 'Votre paiement a pris trop de temps et n’a pas été effectué.',
            label: 'Réessayer',
          },
          rejected_by_fraud: {
            text: 'Une erreur est survenue. Communiquez avec nous pour obtenir de l’aide.',
            label: 'Nous joindre',
          },
          identity_not_verifed: {
            text: 'Votre identité doit être vérifiée.',
            label: 'OK, compris',
          },
          invalid_amount: {
            text: 'Désolé, vous ne pouvez pas magasiner sur place pour l’instant, car votre solde {{appName}} est trop élevé. Réglez d’abord les paiements dus, puis réessayez.',
            label: 'OK, compris',
          },
          profile_not_confirmed: {
            text: 'Vous n’avez pas confirmé votre profil. Déconnectez-vous, puis reconnectez-vous.',
            label: 'OK, compris',
          },
          defaultError: {
            text: 'Une erreur est survenue. Communiquez avec nous pour obtenir de l’aide.',
            label: 'Nous joindre',
          },
        },
      },
    },
    orderDeclined: {
      error: {
        MERCHANT_NOT_SUPPORTED: {
          text: 'La Carte {{appName}} n’est pas acceptée dans ce magasin.',
          label: 'Trouver des magasins participants',
        },
        INSUFFICIENT_FUNDS: {
          text: 'Il n’y a pas assez de fonds pour votre mode de paiement. Mettez-le à jour et réessayez.',
          label: 'Mettre à jour',
        },
        AMOUNT_GT_OTB: {
          text: 'Votre commande n’a pas été acceptée. Elle dépasse votre montant préapprouvé de {{maxOtbAmount}}.',
          label: 'OK, compris',
        },
        AMOUNT_GT_MERCHANT_MAX: {
          text: 'Votre commande n’a pas été acceptée. Dans ce magasin, les achats avec la Carte {{appName}} doivent être de moins de {{maxOrderAmount}}.',
          label: 'OK, compris',
        },
        TIMEOUT: {
          text: 'Votre paiement a pris trop de temps et n’a pas été effectué.',
          label: 'Réessayer',
        },
        OTHER: {
          text: 'Un problème est survenu. Votre commande n’a pas été acceptée. Réessayez ou communiquez avec nous.',
          label: 'Réessayer',
        },
        OPEN_TO_BUY_NOT_FOUND: {
          text: 'Votre commande n’a pas été acceptée. Autorisez la Carte {{appName}} et réessayez.',
          label: 'Autoriser et réessayer',
        },
        OPEN_TO_BUY_EXPIRED: {
          text: 'La transaction a pris trop de temps. Autorisez de nouveau la Carte {{appName}} et réessayez.',
          label: 'Autoriser maintenant',
        },
        AMOUNT_LT_MINIMUM: {
          text: 'Votre commande n’a pas été acceptée. Dans ce magasin, les achats avec la Carte {{appName}} doivent être de plus de {{minOrderAmount}}.',
          label: 'OK, compris',
        },
        FRAUD_CHECKER_DECLINE: {
          text: 'Un problème est survenu. Votre commande n’a pas été acceptée. Réessayez ou contactez-nous.',
          label: 'Nous joindre',
        },
        CARD_NOT_ENABLED: {
          text: 'Votre mode de paiement actuel ne peut pas être utilisé avec la Carte {{appName}}.',
          label: 'Mettre à jour et réessayer',
        },
        INCORRECT_PIN_ENTERED: {
          text: 'Votre commande n’a pas été acceptée. Le NIP est incorrect. Réessayez ou changez votre NIP.',
          label: 'Changer le NIP',
        },
        default: {
          text: 'Un problème est survenu. Votre commande n’a pas été acceptée. Réessayez ou communiquez avec nous.',
          label: 'Réessayer',
        },
      },
    },
    tolvenarCard: {
      cardScan: {
        label: 'Carte {{appName}}',
        title: 'Vérifions votre carte',
        text: 'Pour protéger votre compte, numérisez la carte qui sert à payer vos achats.',
        hint: 'Vous avez la carte sous la main? Numérisez le recto.',
        scan: 'Numériser la carte',
        help: 'Besoin d’aide?',
        support: 'Joindre le soutien',
        match: {
          android: 'Carte vérifiée. Vous pouvez maintenant payer en magasin avec Google Pay.',
          ios: 'Carte vérifiée. Vous pouvez maintenant payer en magasin avec Apple\u00a0Pay.',
        },
        noMatch: 'La carte numérisée ne correspond pas au mode de paiement',
        problem: 'Un problème est survenu pendant la vérification de cette carte',
        other: 'Nous n’avons pas pu vérifier votre carte pour l’instant.',
        guide1: 'Numérisez la carte se terminant par ',
        guide2: ', ou revenez en arrière et changez votre mode de paiement.',
        back: 'Revenir en arrière',
        again: 'Numériser de nouveau',
      },
      preApprovalSuccess: {
        header: 'Commande approuvée',
        desc: 'chez {{merchantName}}',
        promo: '{{promo}} de rabais sur votre commande',
        paymentSchedule: 'Calendrier des paiements',
        auPaymentTerms: {
          termsStart: 'Des frais de retard peuvent s’appliquer. Consultez nos ',
          termsWebView: 'Conditions d’utilisation',
          termsEnd: ' pour en savoir plus.',
        },
        usPaymentTerms: {
          checkEmail: 'Vous trouverez votre contrat d’échelonnement dans vos courriels.',
          termsStart: 'Vos paiements sont prélevés automatiquement à leur échéance. ',
          termsPart1: 'Lisez votre ',
          termsPart2: 'contrat d’échelonnement',
          termsEnd: '.',
        },
      },
      settings: {
        returnOrder: 'Retourner une commande',
        changePin: 'Changer le NIP',
        setupCard: 'Configurer la Carte {{appName}}',
        header: 'Carte {{appName}}',
        howToUse: 'Comment utiliser la Carte',
      },
      smsVerification: {
        headerTitle: 'Entrez le code de vérification',
        headerNumber: 'Entrez le code de vérification envoyé au {{maskedNumber}}',
        headerMobile: 'Entrez le code de vérification envoyé à votre cellulaire',
        subHeader: 'Le code a été renvoyé à votre numéro de cellulaire',
        resendLinkText: 'Vous n’avez pas reçu de texto? Renvoyer',
        continue: 'Continuer',
      },
      tryAgainError: {
        error: 'Oups, une erreur est survenue',
        blueLink: 'Réessayer',
      },
      errors: {
        defaultError: 'Désolé, un problème est survenu',
        timeOutError:
          'Le chargement semble difficile en ce moment. Vérifiez votre connexion Internet et réessayez.',
      },
      reducer: {
        GENERIC_FAILURE: 'Une erreur inattendue est survenue. Veuillez réessayer plus tard.',
        CREATE_TOLVENAR_CARD_FAILURE:
          'Nous n’avons pas pu créer la carte {{appName}}. Veuillez réessayer plus tard.',
        VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE:
          'Le code est incorrect ou a expiré. Veuillez réessayer.',
        TOLVENAR_CARD_PIN_SETUP_FAILED:
          'Impossible de créer le NIP. Réessayez plus tard ou demandez l’aide du service à la clientèle.',
      },
      sagas: {
        pinSetupSuccess: {
          toast: 'Votre NIP a été changé',
        },
        pinSetupUnanswered:
          'Nous n’avons pas reçu de réponse. Personne ne sait quel NIP est valide : veuillez le définir de nouveau.',
        doIDVerification: {
          title: 'Trop d’essais',
          text: 'Vous avez fait trop d’essais. Réessayez plus tard pour terminer la configuration de votre Carte.',
          label: 'OK, compris',
        },
        doHandleTolvenarCardGetEncryptedPlatformDataError: {
          title: 'Carte non ajoutée',
          text: 'La Carte {{appName}} n’a pas pu être ajoutée à votre portefeuille. Veuillez utiliser un autre mode de paiement pour votre achat',
          label: 'OK, compris',
        },
        doAddTolvenarCardToWalletFailure: {
          title: 'Carte non ajoutée',
          text: 'La Carte {{appName}} n’a pas pu être ajoutée à votre portefeuille. Veuillez utiliser un autre mode de paiement pour votre achat',
          label: 'OK, compris',
        },
      },
      googlePay: {
        add: 'Ajouter à Google Pay',
        download: 'Télécharger Google Pay',
      },
      setupComplete: {
        title: 'À vous de magasiner sur place',
        text: {
          'copy-1': 'À la caisse, ',
          'copy-2-bold': 'ouvrez d’abord l’appli {{appName}}',
          'copy-3': ' et activez la Carte. Approchez ensuite votre téléphone pour payer.',
        },
        button: 'Payer en magasin maintenant',
        whereToUseButton: 'Où magasiner',
        phone: {
          title: 'Votre Carte est prête. Achetez aujourd’hui, payez en 4 échéances',
          text: 'Ouvrez toujours la Carte dans l’appli {{appName}} avant d’approcher votre téléphone pour payer.',
          button: 'Compris',
        },
        appleWatch: {
          title: 'La Carte a été ajoutée à votre Apple Watch',
          text: 'À la caisse, la Carte doit être ouverte dans l’appli {{appName}}. Configurez-la maintenant sur votre iPhone aussi.',
          button: 'Configurer la Carte sur l’iPhone',
        },
      },
      pinSetup: {
        card: 'Configurez votre Carte {{appName}}',
        pin: 'Créez un NIP pour votre Carte {{appName}} numérique',
        button: {
          createPin: 'Créer un NIP maintenant',
          agree: 'Accepter et continuer',
        },
      },
      cardSetup: {
        card: 'C’est une carte numérique pour le portefeuille de votre téléphone. Magasinez sur place aujourd’hui et payez en 4 fois, sans intérêts.',
        pin: 'Certains terminaux demandent un NIP après le paiement sans contact. Il compte quatre chiffres, et vous pourrez le changer plus tard.',
      },
      termsAndCond: {
        ack: 'En utilisant {{appName}}, je confirme avoir lu et accepté la',
        privacy: 'Politique de confidentialité',
        and: 'et les',
        termsOfService: 'Conditions d’utilisation',
        consent:
          'de {{appName}}, et je consens à recevoir des communications électroniques et des textos.',
      },
      upgradeCompleted: {
        heading: 'Votre nouvelle Carte est configurée!',
        subHeading:
          'Au moment de magasiner, ouvrez la Carte dans l’appli {{appName}} et touchez Ouvrir le portefeuille pour payer en magasin.',
        title: 'Votre ancienne Carte ne peut plus être utilisée. Retirons-la maintenant.',
        button: {
          remove: 'Retirer l’ancienne Carte',
          continue: 'Ou commencer à magasiner sur place',
        },
      },
      returnInit: {
        header: 'Faites un retour avec votre Carte\u00a0{{appName}}',
        android:
          'Touchez «\u00a0Rembourser sur la Carte {{appName}}\u00a0» ci-dessous pour commencer votre retour. Choisissez la Carte {{appName}}, puis approchez votre téléphone du terminal à la caisse',
        ios: 'Touchez «\u00a0Rembourser sur la Carte {{appName}}\u00a0» ci-dessous pour commencer votre retour. Approchez ensuite votre téléphone du terminal à la caisse.',
        footer:
          'Si le retour est accepté, prévoyez de 3 à 5 jours ouvrables avant que le remboursement apparaisse sur votre carte.',
        button: 'Rembourser sur la Carte {{appName}}',
      },
      returnSuccess: {
        header: 'C’est fait!',
        primaryText:
          'Il peut s’écouler quelques jours avant que le remboursement apparaisse dans votre compte {{appName}}.',
        secondaryText: 'Gardez votre reçu de remboursement au cas où vous en auriez besoin.',
        footer: 'Pour en savoir plus sur le traitement des remboursements, visitez notre ',
        cta: 'centre d’aide.',
      },
      availToSpend: {
        default: 'Montant préapprouvé pour vos achats',
        expired: 'Votre préapprobation a expiré',
        enabled: 'Disponible pour vos achats en magasin',
        ctaRefresh: 'Actualiser',
        ctaCalcPayments: 'Calculateur d’achats',
        orderPaymentDates: 'Dates de paiement',
        heading: 'Carte {{appName}}',
      },
      paymentAndTerms: {
        tAndCsPart1: 'J’ai lu et j’accepte les',
        tAndCsPart2: 'conditions de {{appName}}',
        tAndCsPart3: '. Des frais de retard peuvent s’appliquer si vous manquez un paiement.',
        tAndCsPart4: 'En utilisant la Carte pendant qu’elle est préapprouvée, j’accepte',
        tAndCsPart5: 'l’Entente de versements',
        tAndCsPart6: 'et',
        tAndCsPart7: 'l’Autorisation de paiement',
        tAndCsPart8:
          '. Le montant final de mon achat détermine le montant de chaque paiement. Des frais peuvent s’appliquer si j’en manque un.',
        setUpCardOnPhoneText: 'Configurer la Carte sur l’iPhone',
      },
      noPaymentMethod: {
        heading: 'Vous n’avez pas encore ajouté de mode de paiement',
        content:
          'Ajoutez une carte de crédit ou de débit pour régler les paiements prévus de vos achats avec {{appName}}.',
        button: 'Lier un mode de paiement',
      },
      bottomSheet: {
        titleIsLoading: 'Création de votre code-barres',
        title: 'Numériser pour payer',
        codeExpiry: 'Expire dans',
        footer: 'Montrez ce code-barres au personnel à la caisse.',
      },
      cVV: {
        title: 'Entrez le code de sécurité de votre carte (CVV)',
        cta: 'Continuer',
      },
      error: {
        title: 'Une erreur est survenue',
        text: 'Veuillez réessayer plus tard',
        label: 'Fermer',
      },
      notFoundError: {
        message: {
          ios: 'La Carte {{appName}} est introuvable dans votre Apple Wallet.',
          android: 'La Carte {{appName}} est introuvable dans votre Google Pay.',
        },
        label: 'Configurer la Carte {{appName}}',
      },
      inCompatible: {
        header: 'Oh oh, il faut un appareil plus récent!',
        iosInfo:
          'La Carte {{appName}} est offerte seulement sur l’iPhone 6 et les modèles suivants.',
        androidInfo1:
          'La Carte {{appName}} exige une version récente d’Android et un téléphone avec NFC. Si c’est le cas du vôtre, vérifiez que NFC est activé.',
        androidInfo2:
          'Activez NFC dans les réglages de votre téléphone, puis redémarrez l’appli {{appName}}.',
        footer: 'Consultez notre FAQ pour en savoir plus.',
        tablet: {
          header: 'Oh oh, appareil incompatible!',
          iosInfo: 'La Carte {{appName}} n’est pas offerte sur les iPad.',
          androidInfo1: 'La Carte {{appName}} n’est pas offerte sur les tablettes.',
          footer: 'Consultez notre FAQ pour en savoir plus.',
        },
      },
      inStore: {
        toast: 'La Carte {{appName}} est active sur votre Apple Watch',
      },
      pinNativeContainer: {
        default: {
          header: 'Gérez le NIP de votre Carte {{appName}}',
          subHeader: 'Certains magasins demandent un NIP après le paiement sans contact.',
        },
        PINCode: {
          setup: 'Choisissez un NIP à 4 chiffres',
          confirm: 'Confirmez le NIP de votre carte',
          mismatch: 'Les NIP ne correspondent pas',
          invalid: 'Ce NIP n’est pas valide',
        },
        continue: 'Continuer',
      },
      launchToast: {
        newUser: {
          title: 'Faites vos achats en magasin avec {{appName}}',
          text: 'Achetez en toute confiance, partout où {{appName}} est accepté en magasin.',
        },
        existingUser: {
          title: 'Découvrez la Carte {{appName}}',
          text: 'C’est la nouvelle façon d’acheter en magasin avec {{appName}}.',
        },
      },
    },
  },
};
