/**
 * Holds the general French message that something went wrong and the customer should try again.
 */
export const defaultError = {
  defaultErrorMessage: 'Une erreur est survenue. Veuillez réessayer.',
};
