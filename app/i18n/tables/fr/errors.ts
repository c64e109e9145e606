export const errors = {
  default: 'Désolé, un problème est survenu',
  default2: 'Désolé, nous n’avons pas pu traiter votre demande',
  default3: 'Désolé, une erreur est survenue.',
  tooManyRequests: 'Vous avez fait trop de demandes. Réessayez dans une minute',
  noConnection: 'La connexion Internet a été perdue.',
  amexNotEligible: 'American Express ne peut pas être utilisée avec {{appName}}',
};
