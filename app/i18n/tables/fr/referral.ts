export const referral = {
  header: 'Faites découvrir {{appName}}, recevez {{advocatePromo}}',
  message:
    'Rejoignez-moi sur {{appName}} et obtenez {{friendPromo}} de rabais sur votre première commande de plus de {{friendCondition}}.',
  defaultError: 'Désolé, nous n’avons pas pu créer votre lien. Veuillez réessayer.',
  howReferralsWork: 'Comment ça marche',
  startSharing: 'Partager mon lien',
  termsApply: 'Des conditions s’appliquent',
  bannerText: 'Invitez des amis sur {{appName}}, recevez {{advocatePromo}}',
  shareTitle: 'Achetez maintenant et payez en 4 échéances sans intérêts avec {{appName}}',
  friendTitle: '{{friendPromo}} de rabais sur votre première commande {{appName}}',
  shareText:
    'Invitez vos amis sur {{appName}}. Ils obtiennent {{friendPromo}} de rabais sur leur première commande, et vous obtenez {{advocatePromo}} de rabais sur votre prochaine commande de plus de {{advocateCondition}}. ',
  steps: {
    '01': {
      subtitle: 'Partagez votre lien',
      detail: 'Envoyez votre lien personnel à des amis qui n’ont pas encore {{appName}}.',
    },
    '02': {
      subtitle: 'Vos amis s’inscrivent',
      detail: 'Ils ouvrent votre lien et créent un compte.',
    },
    '03': {
      subtitle: 'Ils obtiennent {{friendPromo}} de rabais',
      detail:
        'Vos amis économisent {{friendPromo}} sur leur première commande {{appName}} de plus de {{friendCondition}}.',
    },
    '04': {
      subtitle: 'Vous obtenez {{advocatePromo}} de rabais',
      detail:
        'Dès qu’un ami a passé cette commande de plus de {{friendCondition}}, nous ajoutons {{advocatePromo}} à votre compte {{appName}}.',
    },
  },
  profileCard: {
    title: 'Offrez {{friendPromo}} à un ami',
    subtitle: 'Et recevez une récompense, vous aussi',
    cta: 'Inviter',
  },
};
