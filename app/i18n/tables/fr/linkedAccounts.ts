export const linkedAccounts = {
  toast: {
    addFlyerDetailSuccess: 'Votre compte de grand voyageur est lié',
    removeFlyerDetailSuccess: 'Votre compte de grand voyageur n’est plus lié',
  },
};
