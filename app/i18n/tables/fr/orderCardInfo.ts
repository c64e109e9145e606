export const orderCardInfo = {
  noPaymentDetails: 'Aucune information de paiement',
  button: {
    changeCard: 'Changer de carte',
    chooseCard: 'Choisir une carte',
  },
};
