export const launch = {
  createAnAccount: 'Create an account',
  loginInstead: 'Log in instead',
  register: 'Create New Account',
  login: 'Log In',
  help: 'Help',
  terms: 'Terms',
  defaultError: "Sorry, we couldn't log you in.",
  postAuthFailed: 'Something went wrong. Please try again.',
  taglines: {
    0: {
      0: 'Shop now.',
      1: 'Pay later.',
      2: 'Always interest-free.',
    },
    1: {
      0: 'Shop the brands you love, ',
      1: 'online and in store',
    },
    2: 'Save your favourites and buy them when you’re ready',
    3: {
      0: 'Today',
      1: 'In 2 weeks',
      2: 'In 4 weeks',
      3: 'In 6 weeks',
      title: 'Four payments, every two weeks',
    },
    footnote: 'Late fees, eligibility criteria and terms apply.',
    onboardingTaC: '18+, UK residents only. Late fees and terms apply.',
  },
  tagline: {
    1: 'Shop now. Pay later.',
    2: 'Always interest-free.',
  },
};
