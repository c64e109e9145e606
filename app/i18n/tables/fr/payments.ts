export const payments = {
  container: {
    continue: 'Continuer',
    clientSideValidation: 'Veuillez vérifier le code de sécurité de la carte choisie.',
    wait: 'Un instant...',
    confirm: 'Confirmer',
    submitPayment: 'Faire le paiement',
    issueText:
      'Cet appareil ne prend pas en charge Apple\u00a0Pay. Choisissez un autre mode de paiement, ou passez à un appareil compatible avec Apple\u00a0Pay.',
    showAllCards: 'Afficher mes autres cartes',
    paymentMethodsTab: 'Modes de paiement',
    newCardTab: 'Utiliser une nouvelle carte',
    newCardTabNew: 'Nouveau mode',
    addPaymentMethod: 'Ajouter un mode de paiement',
    changePaymentMethod: 'Changer le mode de paiement',
    upcomingPayments: 'Nous l’utiliserons pour tous les paiements à venir de cette commande.',
  },
  list: {
    profile: 'Profil',
    footer: 'Ajouter une carte de débit ou de crédit',
    noPaymentMethods: 'Vous n’avez aucune carte de débit ou de crédit active.',
    addPaymentMethod: 'Ajoutez une carte de débit ou de crédit pour commencer.',
    bankAccountNote:
      'Une fois une carte ajoutée, vous pourrez lier des comptes chèques comme modes de paiement.',
    done: 'TERMINÉ',
    edit: 'MODIFIER',
  },
  methodSelect: {
    title: 'Mode de paiement',
    addBank: 'Compte chèques',
    addCard: 'Carte de débit ou de crédit',
  },
};
