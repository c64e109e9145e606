/**
 * Holds the French title for the explanation of how the service works.
 */
export const hiw = {
  title: 'Comment fonctionne {{appName}}',
};
