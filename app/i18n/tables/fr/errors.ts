/**
 * Collects general French error messages that belong to no single feature. `unknownOutcome`,
 * `nobodyKnowsYet` and `noAnswer` cover a request that got no reply, which may still have gone
 * through. Their wording therefore must not say that it failed, or a customer might repeat
 * something already done.
 */
export const errors = {
  default: 'Désolé, un problème est survenu',
  default2: 'Désolé, nous n’avons pas pu traiter votre demande',
  default3: 'Désolé, une erreur est survenue.',
  tryAgain: 'Veuillez réessayer',
  tooManyRequests: 'Vous avez fait trop de demandes. Réessayez dans une minute',
  unknownOutcome: 'Nous n’avons pas reçu de réponse. Voici où en sont les choses.',
  nobodyKnowsYet:
    'Nous n’avons pas reçu de réponse. Personne ne sait encore si cela a fonctionné : vérifiez dans un instant.',
  noAnswer: 'Nous n’avons pas reçu de réponse : personne ne sait donc si cela a fonctionné.',
  noConnection: 'La connexion Internet a été perdue.',
  amexNotEligible: 'American Express ne peut pas être utilisée avec {{appName}}',
};
