export const orders = {
  preorderLabel: 'Précommande',
  selectPaymentAmount: 'Choisir le montant du paiement',
  confirmAmount: 'Payer',
  confirmAmountMoney: 'Payer {{amount}}',
  due: 'DÛ LE',
  problemWithPaymentDetails: 'Il semble y avoir un problème avec vos informations de paiement.',
  backToChoosePayments: 'Ou choisir parmi vos paiements',
  returnPurchaseButton: 'Retourner l’achat en magasin',
  paymentType: {
    CREDIT: 'cartes de crédit',
    DEBIT: 'cartes de débit',
    PREPAID: 'cartes prépayées',
    paymentMethod: 'modes de paiement',
  },
  paymentHistory: {
    CARD_INSTALMENT_PAYMENT: 'Paiement',
    CARD_LATE_FEE_PAYMENT: 'Frais de retard perçus',
    COLLECTION_INSTALMENT_PAYMENT: 'Paiement de recouvrement',
    COLLECTION_LATE_FEE_PAYMENT: 'Frais de retard recouvrés',
    LATE_FEE_CHARGED: 'Frais de retard facturés',
    MERCHANT_REFUND: 'Remboursement',
    TOLVENAR_INSTALMENT_REFUND: 'Remboursement sur la carte',
    INSTALMENT_REFUND: 'Remboursement',
    TOLVENAR_LATE_FEE_REFUND: 'Remboursement des frais de retard par {{appName}}',
    DONATION_COLLECTED: 'Don',
  },
  orderOptionsBottomSheet: {
    orderDetails: 'Détails de la commande',
    changePaymentMethod: 'Changer le mode de paiement',
    changeNextPaymentDate: 'Changer la date du prochain paiement',
    returningAnOrder: 'Retourner une commande',
    goodsNotReceived: 'Je n’ai pas reçu ma commande',
  },
  orderNumberPrefix: {
    online: 'En ligne',
    instore: 'En magasin',
  },
  orderHeader: {
    infoTip:
      'Balayez le haut de cette page pour voir le montant disponible pour vos achats et vos prochaines échéances.',
    total: {
      title: 'Total à payer',
    },
    limitTransparency: {
      title: 'Disponible pour vos achats',
      'title-US': 'Préapprouvé pour vos achats',
    },
  },
  installmentPayment: {
    chooseYourPayments: 'Choisissez vos paiements',
    makeACustomPayment: 'Payer un autre montant',
    orMakeACustomPayment: 'Ou payer un autre montant',
    orEnterCustomAmount: 'Ou entrer un autre montant',
    enterAmount: 'Entrer un montant',
    downPayment: 'Versement initial',
    invalidInstallmentSelection:
      'Vous devez choisir vos paiements dus et en retard avant de pouvoir choisir des paiements à venir.',
    paymentTextMap: {
      FIRST: 'Premier paiement',
      SECOND: 'Deuxième paiement',
      THIRD: 'Troisième paiement',
      FINAL: 'Dernier paiement',
      TOTAL: 'Paiement total',
      payment: 'Paiement',
    },
  },
  partialPayment: {
    paymentError: 'Le montant doit être compris entre {{minError}} et {{maxError}}.',
    makePartialPayment: 'Payez le montant que vous voulez. Il servira à vos prochains paiements.',
    customPayment: 'Combien voulez-vous payer?',
    input: {
      placeholder: 'Entrer un montant',
      accessibilityLabel: 'Autre montant à payer',
    },
  },
  paymentSchedule: {
    paid: 'Payé',
    partialRefund: 'Remboursé en partie',
    refund: 'Remboursé',
    cancelled: 'Annulé',
    overdue: 'En retard',
    overdueIncFee: 'En retard, avec {{amount}} de frais',
    chargeAtShip: {
      installmentDueDate1: 'À l’expédition du 1er article',
      installmentDueDate2: '2 semaines plus tard',
      installmentDueDate3: '4 semaines plus tard',
      installmentDueDate4: '6 semaines plus tard',
      installmentDueDateNpuf1: '2 semaines après l’expédition',
      installmentDueDateNpuf2: '4 semaines plus tard',
      installmentDueDateNpuf3: '6 semaines plus tard',
      installmentDueDateNpuf4: '8 semaines plus tard',
    },
  },
  ordersManagement: {
    title: 'Commandes',
    completed: 'Commandes terminées',
    seeAllCompleted: 'Tout voir',
    paid: 'Payé',
    remaining: 'à payer',
    noActiveOrders: 'Vous n’avez aucune commande en cours.',
    firstTimeUser: 'Première fois avec {{appName}}?',
    cta: 'Magasiner',
    payNow: 'Payer {{amount}}',
    search: 'Rechercher une commande',
    retailer: 'Détaillant',
    overdue:
      'Vous avez un paiement en retard. Vous devez le régler avant de pouvoir faire d’autres achats.',
    pay: 'Payer maintenant',
    tabTitle1: 'Paiements à venir',
    tabTitle2: 'Toutes les commandes',
    tabTitle3: 'Terminées',
    noResults: 'Aucune commande trouvée',
    totalOwing: 'Total à payer',
    dueIn: 'Dû dans {{period}} jours',
    activeOrders: 'Commandes en cours',
    history: 'Historique',
  },
  orderMessaging: {
    overdue:
      'Vous avez un paiement en retard. Vous devez le régler avant de pouvoir faire d’autres achats. Consultez votre calendrier de paiements.',
    overdueAndRestricted:
      'Votre compte est suspendu. Pour le débloquer ou obtenir une aide financière, communiquez avec notre équipe de soutien.',
    restricted:
      'Votre compte ne permet pas d’achats pour l’instant. Pour le débloquer ou obtenir une aide financière, communiquez avec notre équipe de soutien.',
    overdueAndSuspended:
      'En raison de votre historique de paiements, nous avons bloqué tout achat avec votre compte. Vous y gardez accès pour payer vos commandes {{appName}} en retard.',
    suspended:
      'En raison de votre historique de paiements, nous avons bloqué tout achat avec votre compte.',
  },
  orderDetail: {
    donation: 'Montant du don',
    promo: 'Promo {{appName}}',
  },
  internalHardship: {
    buttonText: 'Voir votre calendrier de paiements',
    contentText1:
      'Votre compte ne permet pas d’achats pour l’instant. Pour le débloquer ou obtenir une aide financière, communiquez avec notre équipe de soutien.',
    contentText2:
      'Pour voir le nouveau calendrier de paiements prévu par votre entente d’aide financière, connectez-vous au portail client de {{appName}}.',
  },
  errorMessage: {
    amexNotEligible: 'American Express ne peut pas être utilisée pour cette commande',
    blockedCardPayment:
      '{{issuingBank}} ne permet pas d’utiliser ses {{paymentMethod}} pour les paiements {{appName}}. Veuillez utiliser un autre mode de paiement',
  },
  refunds: {
    orphan: {
      toast: {
        title: 'Un magasin vous a remboursé?',
        text: 'Nous avons reçu un remboursement, mais nous ne savons pas pour quelle commande. Aidez-nous à la trouver.',
        cta: 'Associer mon remboursement',
      },
      refund: {
        title: 'Choisissez votre rembour\u00adsement',
        subtitle: 'Indiquez-nous votre remboursement afin que nous puissions le finaliser.',
        picker: '{{name}} - {{amount}}',
        placeholder: 'Choisir un remboursement',
        cta: 'Continuer',
      },
      order: {
        title: 'Choisissez votre commande',
        subtitle: 'Pour quelle commande était ce remboursement?',
        picker: '{{name}} - {{amount}}',
        placeholder: 'Choisir une commande',
        cta: 'Envoyer',
        noResults:
          'Nous n’avons pas trouvé de commande {{appName}} pour ce remboursement. Le montant retournera à votre mode de paiement préféré d’ici quelques jours de plus.',
      },
      success: {
        title: 'Merci, on s’en occupe',
        disclaimer:
          'Il peut s’écouler quelques jours avant que le remboursement apparaisse dans votre commande ou sur votre carte.',
        help: {
          description: 'Des questions sur votre remboursement?',
          cta: 'Obtenir de l’aide',
        },
        intro: 'Nous allons finaliser votre remboursement pour {{orderName}}.',
      },
      error: {
        title: 'Désolé, nous ne pouvons pas traiter cette demande pour l’instant',
        text: 'Veuillez réessayer plus tard.',
      },
      selected: {
        refund: {
          title: 'Votre remboursement',
          name: 'Magasin\u00a0: {{name}}',
          amount: 'Montant du remboursement\u00a0: {{amount}}',
          date: 'Date de la demande\u00a0: {{date}}',
          id: 'Nº de remboursement\u00a0: {{id}}',
        },
        order: {
          title: 'Votre commande',
          name: 'Magasin\u00a0: {{name}}',
          amount: 'Total de la commande\u00a0: {{amount}}',
          date: 'Date d’achat\u00a0: {{date}}',
          id: 'Nº de commande\u00a0: {{id}}',
        },
      },
    },
  },
  toast: {
    paymentSuccess: 'Votre paiement a été effectué!',
    cardChanged: 'Votre carte a été changée!',
    cardChangedRedesign: 'Votre carte a été changée!',
    paymentRescheduled: 'Votre prochain paiement a été reporté',
  },
  sagaErrors: {
    invalidPayment: 'Ce paiement ne peut pas être effectué. Vérifiez le montant et réessayez.',
  },
  paymentFailureModal: {
    whoops: 'Oups!',
    paid: 'Paiement reçu',
  },
  paymentsPeriodSummary: {
    numDays: '{{days}} JOURS',
  },
  paymentRescheduleContainer: {
    subheader: 'Choisissez la nouvelle date',
    changeNext: 'Changer la date du prochain paiement',
    moreTime:
      'Besoin de plus de temps? Choisissez une nouvelle date pour votre prochain paiement. Pour en savoir plus, ',
    paymentDate: 'Date du paiement',
    pleaseWait: 'Un instant...',
    confirmDate: 'Confirmer la date',
    faq: 'FAQ',
    seeFaqs: 'consultez la FAQ',
  },
  paymentReschedulingUnavailable: {
    subheader: 'La date de ce paiement ne peut pas être changée',
    uhoh: 'Oh oh!',
    moreInfo: 'Pour en savoir plus,',
    seeFaqs: 'consultez la FAQ',
    somethingWentWrong: 'Une erreur est survenue. Veuillez réessayer plus tard.',
    backToOrder: 'Retour à la commande',
  },
  paymentsDueContainer: {
    firstTime: 'Première fois?',
    allPaid: 'Tout est payé!',
    gotIt: 'Compris!',
  },
  reschedulingErrors: {
    change_payment_schedule_max_changes_on_order:
      'Trop de paiements de cette commande ont déjà été reportés.',
    change_payment_schedule_merchant_blacklisted:
      'Les paiements chez ce marchand ne peuvent pas être reportés.',
    change_payment_schedule_restricted_payments:
      'Le premier et le dernier paiement ne peuvent pas être reportés.',
    change_payment_schedule_payment_overdue:
      'Les paiements en retard ne peuvent pas être reportés.',
    change_payment_schedule_max_changes_in_duration:
      'Trop de paiements ont été reportés sur plusieurs commandes.',
    change_payment_schedule_too_close_to_due_date:
      'Le prochain paiement est trop proche de son échéance pour être reporté.',
    change_payment_schedule_account_too_new:
      'Les nouveaux comptes {{appName}} ne permettent pas de reporter des paiements.',
    change_payment_schedule_account_hardship:
      'Les comptes inscrits à notre programme d’aide financière ne permettent pas de changer les dates de paiement.',
  },
  reducer: {
    ORDER_PAYMENT_FLOW_FAILURE: {
      not_found: 'Désolé, nous n’avons pas pu traiter ce paiement',
      chargeback_pending:
        'Pour des raisons de sécurité, nous avons suspendu votre compte. Visitez notre site d’aide pour en savoir plus.',
      card_not_enabled:
        'Désolé, votre mode de paiement a été refusé. Veuillez essayer un autre mode de paiement.',
      precondition_failed: 'Désolé, une erreur inattendue est survenue. Veuillez réessayer.',
      card_expiry:
        'Cette carte est expirée ou expirera bientôt. Veuillez en choisir une autre ou ajouter une nouvelle carte.',
      unsupported_card_type:
        'Désolé, votre mode de paiement a été refusé. Veuillez essayer un autre mode de paiement.',
      unsupported_card_issuer: 'Ce type de carte n’est pas accepté.',
      previous_order_required:
        'Vous devez avoir une commande antérieure pour pouvoir changer le mode de paiement.',
      no_outstanding_payments: 'Il ne reste aucun paiement à faire pour cette commande.',
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      earlier_payment_unanswered:
        'Un paiement précédent est peut-être encore en cours. Veuillez réessayer dans deux minutes.',
      earlier_payment_made:
        'Votre paiement précédent a bien été effectué. Vous devez maintenant {{owed}} pour cette commande. Rien d’autre n’a été payé.',
      earlier_payment_unclear:
        'Votre paiement précédent a peut-être été effectué. Vous devez maintenant {{owed}} pour cette commande. Rien d’autre n’a été payé.',
      defaultError: 'Oh oh, votre paiement n’a pas fonctionné. Veuillez réessayer.',
    },
    LIST_ORDERS_FAILURE: {
      not_found: 'Nous n’avons trouvé aucune information sur cette commande ',
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      defaultError: 'Désolé, nous n’avons pas pu traiter votre demande',
    },
    GET_ORDER_FAILURE: {
      not_found: 'Nous n’avons trouvé aucune information sur cette commande',
    },
    ORDER_PAYMENT_SCHEDULES_FAILURE: {
      not_found: 'Nous n’avons trouvé aucune information sur cette commande ',
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      defaultError: 'Désolé, nous n’avons pas pu traiter votre demande',
    },
    LIST_OWING_PAYMENT_SCHEDULES_FAILURE: {
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      defaultError: 'Désolé, nous n’avons pas pu traiter votre demande',
    },
    AMOUNT_DUE_SUMMARY_FAILURE: {
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      defaultError: 'Désolé, nous n’avons pas pu traiter votre demande',
    },
    ORDER_CHANGE_PREFERRED_CARD_FAILURE: {
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      card_expiry:
        'Cette carte est expirée ou expirera avant la fin des paiements de la commande. Veuillez en choisir une autre ou ajouter une nouvelle carte.',
      previous_order_required:
        'Pour changer de carte, vous devez avoir une commande entièrement payée.',
      no_outstanding_payments: 'Toutes les commandes sont payées',
      defaultError: 'Oh oh, votre paiement n’a pas fonctionné. Veuillez réessayer.',
    },
  },
  availableToSpend: {
    button: {
      availableToSpend: 'Voir le montant disponible',
    },
    modal: {
      spendAnyAmount: 'Dépensez le montant voulu',
      upto: 'jusqu’à',
      amountWillChange:
        'Ce montant changera selon vos commandes et votre historique de paiements avec nous',
    },
  },
  emptyList: {
    findOut: 'Découvrez où vous pouvez',
  },
  orderChangePreferredCardContainer: {
    changeCard: 'Changer de carte',
    forUpcoming: 'Nous l’utiliserons pour tous les paiements à venir de cette commande.',
    confirm: 'Confirmer',
  },
  orderContainer: {
    tooltip: {
      title: 'Changer la date du prochain paiement',
      body: 'Besoin de plus de temps pour votre prochain paiement?',
    },
    remaining: 'À payer',
    makeAPayment: 'Faire un paiement',
  },
  orderDetails: {
    subtotal: {
      item: 'article',
      items: 'articles',
      subtotal: 'Sous-total',
    },
    totalAmountPayable: 'Montant total à payer',
    makeAPayment: 'Faire un paiement',
    item: 'Article',
    quantity: 'Quantité',
    completeOrderPaid: 'COMMANDE ENTIÈREMENT PAYÉE',
    storeContactDetails: 'Coordonnées du magasin',
    returnInstore: 'Retourner en magasin',
    remainingToPay: '{{money}} à payer',
    remaining: 'À payer',
    amountToPay: 'Montant de l’achat',
    deliveryAddress: 'Adresse de livraison',
    visitWebsite: 'Visiter le site Web',
    sendEmail: 'Envoyer un courriel au marchand',
    copyEmail: 'Copier le courriel',
  },
  orderPaymentContainer: {
    paymentTotal: 'Total du paiement',
  },
  orderManagementContainer: {
    paymentsDue: 'Paiements dus',
    orders: 'Commandes',
    history: 'Historique',
  },
  return: {
    title: 'Retourner une commande',
    text1:
      'D’abord, renvoyez vos articles au magasin. Ensuite, dites-le-nous, et nous essaierons de reporter votre prochain paiement pendant que le magasin traite votre retour.',
    text2:
      'Vous pouvez retourner votre commande par la poste ou dans l’une des succursales du magasin.',
    question: 'Comment la retournez-vous?',
    returningByMail: 'Par la poste',
    returningInStore: 'En magasin',
    continue: 'Continuer',
    label: {
      yes: 'Oui',
      notYet: 'Pas encore',
      notAsDescribed: 'Non conforme à la description',
      neverArrived: 'Jamais reçu',
      wasFaulty: 'Défectueux ou endommagé',
      changedMind: 'J’ai changé d’avis',
      other: 'Autre raison',
    },
    byMail: {
      title: 'Retour par la poste',
      text: 'Voici comment ça marche\u00a0:',
      detailsTitle1: 'Communiquez avec le magasin',
      detailsText1:
        'Vérifiez la politique de retour du magasin et demandez une étiquette de retour.',
      detailsTitle2: 'Renvoyez vos articles',
      detailsText2: 'Gardez le numéro de suivi jusqu’à ce que vous receviez le remboursement.',
      detailsTitle3: 'Dites-le-nous',
      detailsText3:
        'Parlez-nous de votre retour, et nous essaierons de reporter votre prochain paiement.',
      cta: 'Déclarer mon retour',
    },
    returnDetails: {
      title: 'Détails du retour',
      retailer: 'Magasin\u00a0:',
      orderTotal: 'Total de la commande\u00a0:',
      orderId: 'Commande\u00a0:',
      purchaseDate: 'Date d’achat\u00a0:',
      itemsSentPlaceholder: 'Articles déjà renvoyés?',
      itemsSentLabel: 'Quand les avez-vous renvoyés?',
      itemsSentError:
        'La date du retour doit suivre la date d’achat et ne peut pas dépasser la date d’aujourd’hui.',
      itemsSentInfo:
        'Renvoyez-les vite. Le magasin ne peut vous rembourser qu’après les avoir reçus.',
      returnReasonPlaceholder: 'Pourquoi ce retour?',
      cta: 'Envoyer',
    },
    returnInStore: {
      title: 'Retour en magasin',
      text: 'Voici comment ça marche\u00a0:',
      detailsTitle1: 'Rapportez vos articles au magasin',
      detailsText1: 'Apportez votre reçu ou votre confirmation de commande.',
      detailsTitle2: 'Demandez un remboursement',
      detailsText2:
        'Dites au magasin que vous avez payé avec {{appName}}. Il nous enverra le remboursement.',
      detailsTitle3: 'Gardez le reçu de remboursement',
      detailsText3:
        'Il peut s’écouler quelques jours avant que le remboursement apparaisse dans votre commande.',
      cta: 'J’ai retourné mes articles',
    },
    returnInStoreSuccess: {
      title: 'C’est fait!',
      description:
        'Dès que le magasin nous aura envoyé votre remboursement, vous le verrez dans votre commande.',
      help: {
        description: 'Des questions sur votre retour? ',
        cta: 'Obtenir de l’aide',
      },
      cta: 'Retour à la commande',
    },
    returnSuccess: {
      datePushed: {
        title: 'Nous avons reporté votre paiement',
        description:
          'Votre prochain paiement est maintenant dû le {{updateScheduleDate}}. Le magasin a ainsi le temps de traiter votre retour.',
        cta: 'Retour à la commande',
      },
      dateNotPushed: {
        title: 'Merci de nous l’avoir dit',
        description:
          'Nous avons noté votre retour. Dès que le magasin nous aura envoyé votre remboursement, vous le verrez dans votre commande.',
        giftOrTravelCard:
          'Malheureusement, nous ne pouvons pas reporter le prochain paiement de cette commande. Les paiements des commandes de cartes-cadeaux ou de voyages ne peuvent pas être reportés.',
        orderPaidOff:
          'Malheureusement, nous ne pouvons pas reporter le prochain paiement de cette commande, car elle est déjà entièrement payée.',
        overduePayment:
          'Malheureusement, nous ne pouvons pas reporter votre prochain paiement, car cette commande a un paiement en retard.',
        upcomingPaymentCloseToDueDate:
          'Malheureusement, nous ne pouvons pas reporter le prochain paiement de cette commande, car il est trop proche de son échéance.',
        help: {
          description: 'Des questions sur votre retour? ',
          cta: 'Obtenir de l’aide',
        },
        cta: 'Retour à la commande',
      },
    },
    returnError: {
      generic: {
        title: 'Désolé, nous ne pouvons pas traiter cette demande pour l’instant',
        text: 'Veuillez réessayer plus tard.',
        cta: 'Réessayer',
      },
      preConditionFailed: {
        title: 'Nous ne pouvons pas traiter cette demande de retour',
        help: {
          description: 'Besoin d’aide pour votre retour? ',
          cta: 'Obtenir de l’aide',
        },
        cta: 'Retour à la commande',
      },
    },
  },
  reportProblem: {
    why: 'Quel est le problème avec votre commande?',
    outOfStock: 'Un article était en rupture de stock',
    merchantCancelled: 'Le magasin a annulé ma commande',
    reason: 'Raison',
    merchantQuestion: 'Avez-vous communiqué avec le magasin?',
    merchantHint:
      'Le magasin est souvent le plus rapide pour vous aider. S’il n’a pas pu le faire, nous sommes là.',
    continue: 'Oui, je l’ai fait',
    cancel: 'Non, pas encore',
    merchantContact: 'Prise de contact',
    uploadReceipts: 'Ajoutez des photos de vos reçus',
    uploadHint: 'Montrez-nous votre ',
    uploadHint2: 'reçu',
    uploadHint3: ' et vos ',
    uploadHint4: 'messages avec le magasin',
    uploadHint5: ', afin que nous puissions examiner la situation.',
    choosePhoto: 'Choisir des photos',
    upTo: 'Jusqu’à 3 photos de 5 Mo chacune',
    next: 'Suivant',
    privacyHint: 'Cachez tout renseignement personnel sur vos photos. Notre ',
    privacyHint2: 'Politique de confidentialité',
    privacyHint3: ' explique comment nous protégeons vos données.',
    remove: 'Retirer',
    limitReached: 'Vous avez ajouté 3 photos',
    submit: 'Envoyer',
    describe: 'Décrivez le problème',
    describeHint: 'Dites-nous dans vos mots ce qui s’est passé.',
    receipts: 'Reçus',
    receiptImage: 'Reçu ',
    received: 'Nous avons reçu votre signalement',
    receivedHint: 'Notre équipe de soutien vous répondra d’ici 3 jours ouvrables.',
    done: 'Terminé',
    failure: 'Nous ne pouvons pas traiter cette demande',
    failureHint: 'Veuillez réessayer plus tard ou ',
    failureHint2: 'obtenir de l’aide',
    failureHint3: '.',
    back: 'Retour à la commande',
    tooLarge: 'Les photos de plus de 5 Mo n’ont pas pu être jointes.',
    tooMany: 'Vous ne pouvez pas joindre plus de 3 photos.',
  },
  optionsButton: 'Options de la commande',
};
