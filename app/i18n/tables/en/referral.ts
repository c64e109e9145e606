/**
 * Words the referral offer, keeping the two sides of the reward apart: friendPromo and
 * friendCondition describe the new customer's discount and the order size it needs, while
 * advocatePromo and advocateCondition describe the sender's. Swapping them would promise the wrong
 * amount to the wrong person. The step keys are quoted strings with a leading zero, so '01' is
 * found by that exact string and not by the number 1, and listing the keys gives them in the order
 * written. shareText ends with a space, so text added after it doesn't run into the last sentence.
 */
export const referral = {
  header: 'Give {{appName}}, get {{advocatePromo}}',
  message:
    'Join me on {{appName}} and get {{friendPromo}} off your first order over {{friendCondition}}.',
  defaultError: 'Sorry, we couldn’t create your link. Please try again.',
  howReferralsWork: 'How referrals work',
  startSharing: 'Start sharing',
  termsApply: 'Terms apply',
  bannerText: 'Invite friends to {{appName}}, get {{advocatePromo}}',
  shareTitle: 'Shop now and pay in 4 interest-free instalments with {{appName}}',
  friendTitle: '{{friendPromo}} off your first {{appName}} order',
  shareText:
    'Invite your friends to {{appName}}. They get {{friendPromo}} off their first order, and you get {{advocatePromo}} off your next one over {{advocateCondition}}. ',
  steps: {
    '01': {
      subtitle: 'Share your link',
      detail: 'Send your personal link to friends who are new to {{appName}}.',
    },
    '02': {
      subtitle: 'Your friends sign up',
      detail: 'They open your link and create an account.',
    },
    '03': {
      subtitle: 'They get {{friendPromo}} off',
      detail:
        'Your friends save {{friendPromo}} on their first {{appName}} order over {{friendCondition}}.',
    },
    '04': {
      subtitle: 'You get {{advocatePromo}} off',
      detail:
        'Once a friend has placed that order over {{friendCondition}}, we add {{advocatePromo}} to your {{appName}} account.',
    },
  },
  profileCard: {
    title: 'Give {{friendPromo}} to a friend',
    subtitle: 'And get rewarded too',
    cta: 'Invite',
  },
};
