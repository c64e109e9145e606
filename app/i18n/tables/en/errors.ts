export const errors = {
  default: 'Sorry, we encountered a problem',
  default2: "Sorry, we couldn't process your request",
  default3: 'Sorry, something went wrong.',
  tryAgain: 'Please try again',
  tooManyRequests: "You've made too many requests, try again in a minute",
  unknownOutcome: 'We didn’t get an answer. This is how things stand now.',
  nobodyKnowsYet:
    'We didn’t get an answer. Nobody knows yet whether it worked: look again in a moment.',
  noAnswer: 'We didn’t get an answer, so nobody knows whether it worked.',
  noConnection: 'The Internet connection has been lost.',
  amexNotEligible: 'Cannot use American Express with {{appName}}',
};
