export const payments = {
  container: {
    continue: 'Continue',
    clientSideValidation: 'Please verify the security code for your selected card.',
    wait: 'Please wait...',
    confirm: 'Confirm',
    submitPayment: 'Make payment',
    issueText:
      'This device doesn’t support Apple\u00a0Pay. Choose another payment method, or switch to a device that works with Apple\u00a0Pay.',
    showAllCards: 'Show my other cards',
    paymentMethodsTab: 'Payment methods',
    newCardTab: 'Use a new card',
    newCardTabNew: 'New payment method',
    addPaymentMethod: 'Add payment method',
    changePaymentMethod: 'Change payment method',
    upcomingPayments: 'We’ll use it for all upcoming payments of this order.',
  },
  list: {
    profile: 'Profile',
    footer: 'Add a debit or credit card',
    noPaymentMethods: 'You currently have no active debit or credit cards.',
    addPaymentMethod: 'Add a debit or credit card to get started.',
    bankAccountNote:
      "Once you've added a card, you'll be able to link checking accounts as payment methods.",
    done: 'DONE',
    edit: 'EDIT',
  },
  methodSelect: {
    title: 'Select a payment method',
    addBank: 'Checking account',
    addCard: 'Debit or credit card',
  },
};
