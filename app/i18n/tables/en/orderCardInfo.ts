export const orderCardInfo = {
  noPaymentDetails: 'No payment details',
  button: {
    changeCard: 'Change card',
    chooseCard: 'Choose card',
  },
};
