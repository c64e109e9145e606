/**
 * Explains in French how much a customer can spend and why that amount moves. Keys ending in `-US`
 * hold separate wording that speaks of a preapproved estimate and says it is not a line of credit,
 * so the two sets can't be swapped. `text-US` ends in a space and stops mid-sentence: `helpCenter`
 * and then the full stop in `text2-US` complete it as "visitez notre centre d’aide." `text-new-US`
 * says the same without that closing sentence, so it needs neither piece after it.
 */
export const creditLimit = {
  disclaimerModal: {
    title: 'Montant disponible',
    'title-US': 'Préapprouvé pour vos achats',
    text: 'C’est le maximum que vous pouvez dépenser pour votre prochaine commande avec {{appName}}. Il change au fil de vos achats et de vos paiements, et nous devons toujours approuver chaque commande.',
    'text-US':
      'C’est une estimation de ce que vous pouvez dépenser avec {{appName}}. Ce n’est pas une marge de crédit, et chaque commande est approuvée séparément. Pour en savoir plus, visitez notre ',
    'text-new-US':
      'C’est une estimation de ce que vous pouvez dépenser avec {{appName}}. Ce n’est pas une marge de crédit, et chaque commande est approuvée séparément.',
    helpCenter: 'centre d’aide',
    'text2-US': '.',
    howReasonsTitle: 'Pourquoi ce montant change-t-il?',
    howReasonDescription:
      'Le montant disponible pour vos achats monte et descend avec le temps. Voici ce qui compte le plus\u00a0:',
    'howReasonDescription-US':
      'Le montant préapprouvé pour vos achats monte et descend avec le temps. Voici ce qui compte le plus\u00a0:',
    howReason1: 'Si vous faites vos paiements à temps',
    howReason2:
      'Depuis combien de temps vous magasinez avec {{appName}}, et combien vous devez encore',
    howReasonHelp: 'Vous voulez en savoir plus? ',
    howReasonLink: 'Obtenir de l’aide',
  },
};
