/**
 * Words the French invitation shown for having no orders yet, with `shopWith` in lower case as a
 * phrase rather than a full sentence.
 */
export const emptyList = {
  header: 'Pas encore de commandes {{appName}}?',
  shopWith: 'magasiner avec {{appName}}',
};
