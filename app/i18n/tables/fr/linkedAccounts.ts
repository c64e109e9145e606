export const linkedAccounts = {
  toast: {
    addFlyerDetailSuccess: 'Votre compte de grand voyageur est lié',
    addFlyerDetailFailure: 'Nous n’avons pas pu lier votre compte de grand voyageur.',
    removeFlyerDetailFailure: 'Nous n’avons pas pu délier votre compte de grand voyageur.',
    removeFlyerDetailSuccess: 'Votre compte de grand voyageur n’est plus lié',
  },
};
