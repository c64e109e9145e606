/**
 * Gives the store list address as a template, with {{website}} filling the site root before a
 * fixed en-AU path.
 */
export const participatingStores = {
  url: '{{website}}/en-AU/participating-stores',
};
