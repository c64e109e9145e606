export const linkedAccounts = {
  toast: {
    addFlyerDetailSuccess: 'Your frequent flyer membership is linked',
    addFlyerDetailFailure: 'We couldn’t link your frequent flyer membership.',
    removeFlyerDetailFailure: 'We couldn’t unlink your frequent flyer membership.',
    removeFlyerDetailSuccess: 'Your frequent flyer membership is no longer linked',
  },
};
