export const linkedAccounts = {
  toast: {
    addFlyerDetailSuccess: 'Your frequent flyer membership is linked',
    removeFlyerDetailSuccess: 'Your frequent flyer membership is no longer linked',
  },
};
