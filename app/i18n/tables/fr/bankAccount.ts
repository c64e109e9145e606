/**
 * Supplies the French wording for linking a chequing account, from the introduction through the
 * choice of account to the success and error texts. Some sentences are cut into pieces so that a
 * part can be a link or stand out, and the pieces carry their own edge spaces: `copy-1`, `link-1`
 * and `copy-2` join as "vous acceptez les Conditions d’autorisation de paiement et la ". Trimming
 * them would run words together. `one` and `other` hold singular and plural forms, so a `count` of
 * 1 reads "1 compte ne peut pas être lié" and 3 reads "3 comptes ne peuvent pas être liés". Names
 * inside double braces must stay untranslated.
 */
export const bankAccount = {
  addBank: {
    header: 'Ajouter un compte chèques',
    subheader:
      'Liez votre compte chèques pour payer vos commandes. Pour certains paiements, nous vérifions qu’il y a assez d’argent dans le compte.',
    notes: {
      heading: 'Avant de commencer',
      'note-1': 'Vous pouvez seulement lier des comptes chèques.',
      'note-2': {
        note: 'Ne liez pas de compte d’épargne. ',
        warning:
          'Les comptes d’épargne et les autres comptes non transactionnels ne fonctionneront pas.',
      },
      'note-3': {
        one: 'Vous pouvez l’utiliser pour les commandes en {{currencies}}. Les autres devises ne sont pas acceptées.',
        other: 'Vous pouvez l’utiliser pour les commandes dans ces devises\u00a0: {{currencies}}.',
      },
    },
    disclaimer: {
      'copy-1': 'En continuant, vous acceptez les ',
      'link-1': 'Conditions d’autorisation de paiement',
      'copy-2': ' et la ',
      'link-2': 'Politique de confidentialité',
      'copy-3': ', ainsi que le recours à un service externe qui relie {{appName}} à votre banque.',
    },
    cta: 'Continuer',
  },
  accountSelect: {
    header: 'Choisissez un compte',
    accountMask: '••••',
    invalidAccounts: {
      one: '{{count}} compte ne peut pas être lié, car ce n’est pas un compte chèques.',
      other: '{{count}} comptes ne peuvent pas être liés, car ce ne sont pas des comptes chèques.',
    },
    linkedSelfAccounts: 'Déjà lié à votre compte {{appName}}.',
    linkedOtherAccounts:
      'Déjà utilisé par deux autres comptes {{appName}}. Retirez-le d’abord de l’un d’eux.',
    cta: 'Lier le compte chèques',
  },
  bankAccountListItem: {
    bankAccountDelete: 'Supprimer',
    bankAccountInteraction: {
      preferred: 'Préféré',
    },
    disclaimer: {
      'copy-1':
        'En confirmant, vous autorisez {{appName}} à prélever ce paiement de votre compte chèques se terminant par {{bankAccountEnding}}, selon les ',
      'link-1': 'Conditions d’autorisation de paiement',
    },
  },
  success: {
    accountSelect: {
      header: 'Compte lié',
      accountDetail: '{{bank}} •••• {{accountNumber}}',
      message: ' est maintenant un mode de paiement lié.',
      note: {
        heading: 'Bon à savoir',
        description:
          'Les paiements à partir d’un compte chèques prennent plus de temps. Laissez assez d’argent dans votre compte pendant ce délai, soit ',
        duration: 'jusqu’à 5 jours ouvrables.',
      },
      cta: 'Fermer',
    },
  },
  error: {
    eligibility: {
      header: 'Vous ne pouvez pas encore ajouter de compte chèques',
      subheader:
        'Vérifiez si votre carte enregistrée expire dans les deux prochains mois. Si c’est le cas, mettez-la à jour et réessayez.',
      steps: {
        header: 'Votre carte est-elle à jour?',
        'step-1':
          'Alors, votre compte {{appName}} n’est peut-être pas admissible aux comptes chèques pour le moment.',
      },
      'cta-1': 'Ajouter une carte de débit ou de crédit',
    },
    addBank: {
      header: 'Une erreur est survenue',
      subheader:
        'Le service qui lie les comptes chèques a rencontré un problème. Veuillez réessayer plus tard.',
      'cta-1': 'Fermer',
    },
    accountSelect: {
      generic: {
        header: 'Une erreur est survenue',
        subheader:
          'Le service qui lie les comptes chèques a rencontré un problème. Veuillez réessayer plus tard.',
      },
      noAccounts: {
        header: 'Aucun compte admissible',
        subheader: 'Nous n’avons trouvé aucun compte chèques que vous pouvez lier.',
        'copy-1': 'Essayez une autre banque ou utilisez un autre mode de paiement.',
      },
      'cta-1': 'Réessayer',
      'cta-2': 'Lier ma banque plus tard',
    },
  },
};
