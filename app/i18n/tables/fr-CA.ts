/**
 * Carries Canadian French wording for selected texts, largely where payments are called
 * "versements". Many paths repeat those of the fr POS table, where the same ideas read "échéances"
 * or "contrat d’échelonnement", so a renamed key must change in both. The object is partial:
 * FRAUD_CHECKER_DECLINE has a text here but no label, which must come from another table. Slots
 * can differ too: repaymentDetailsTitle.text needs {{date}} here, while the fr text has no slot.
 * In the favorites toasts, copy-1 ends in a space because copy-2-bold follows it, giving
 * "Retrouvez-le en tout temps sous Favoris".
 */
export const frCA = {
  repayment: 'versement',
  orders: {
    orderHeader: {
      infoTip:
        'Glissez le doigt en haut de cette page pour voir votre montant préapprouvé et ce qui est dû, et quand.',
    },
    partialPayment: 'Faire un paiement partiel',
    refunds: {
      orphan: {
        refund: {
          subtitle: 'Dites-nous quel remboursement est le vôtre, et nous pourrons le finaliser.',
        },
        success: {
          intro: 'Nous allons finaliser votre remboursement de {{orderName}}.',
        },
      },
    },
  },
  POS: {
    card: {
      inStore: {
        repaymentDetailsTitle: {
          text: 'Premier versement le {{date}}',
          defaultText: '4 versements sans intérêts',
        },
      },
      orderDeclined: {
        error: {
          FRAUD_CHECKER_DECLINE: {
            text: 'Un problème est survenu. Votre commande n’a pas été acceptée. Veuillez communiquer avec nous.',
          },
        },
      },
      tolvenarCard: {
        setupComplete: {
          phone: {
            title: 'Votre Carte est prête. Magasinez aujourd’hui, payez en 4 versements',
          },
        },
        howItWorks: {
          'wallet-hiw-02': {
            title: 'Autorisez d’abord la Carte',
            text: 'Ouvrez l’appli {{appName}} à la caisse et autorisez la Carte. Approchez ensuite votre téléphone pour payer.',
          },
          'wallet-hiw-03': {
            title: 'Payez en 4 versements',
            button: 'Commencer',
          },
        },
        launchToast: {
          newUser: {
            title: 'Magasinez sur place avec la Carte {{appName}}',
            text: 'Repartez avec vos achats aujourd’hui et payez en 4 versements sans intérêts.',
          },
          existingUser: {
            title: 'Voici la Carte {{appName}}',
            text: 'Payez maintenant en 4 versements sans intérêts en magasin aussi.',
          },
        },
        preApprovalSuccess: {
          usPaymentTerms: {
            termsPart2: 'entente de versements',
            checkEmail: 'Vous trouverez votre entente de versements dans vos courriels.',
          },
        },
      },
    },
  },
  cards: {
    applePayPaymentSheetAuth: 'AUTORISATION DE 4 VERSEMENTS.',
  },
  preApprovals: {
    applePayToolTip: {
      body: 'Touchez ici pour payer vos versements avec Apple\u00a0Pay.',
    },
    reducer: {
      errors: {
        PRE_APPROVAL_FLOW_FAILURE: {
          chargeback_pending:
            'Votre compte {{appName}} est suspendu pendant que nous examinons une rétrofacturation.',
          defaultError: {
            phoneNumber: 'Appelez-nous',
          },
        },
      },
    },
  },
  referral: {
    shareTitle: 'Magasinez maintenant et payez en 4 versements sans intérêts avec {{appName}}',
  },
  launch: {
    taglines: {
      1: {
        1: 'en ligne et en magasin partout au Canada',
      },
    },
  },
  favorites: {
    title: 'Favoris',
    empty: {
      title: 'Pas encore de favoris',
      subTitleProducts: 'Sauvegardez vos produits préférés et retrouvez-les ici plus tard.',
      subTitleStores: 'Sauvegardez vos magasins préférés et retrouvez-les ici plus tard.',
    },
    toast: {
      title: 'C’est dans vos favoris',
      'copy-1': 'Retrouvez-le en tout temps sous ',
      'copy-2-bold': 'Favoris',
    },
    browserToast: {
      title: 'Sauvegardé dans vos favoris',
      'copy-1': 'Vous voulez le revoir? Allez à ',
      'copy-2-bold': 'Favoris',
    },
    browserTooltip: {
      title: 'Touchez le cœur d’un produit pour l’ajouter à vos favoris',
    },
    error: {
      maxReached:
        'Vous avez atteint le nombre maximal de favoris. Retirez-en un pour en ajouter un autre.',
      unableToAdd: 'Désolé, nous n’avons pas pu l’ajouter à vos favoris. Veuillez réessayer.',
    },
  },
};
