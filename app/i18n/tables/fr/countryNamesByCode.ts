/**
 * Maps two-letter country codes to French country names; the codes are lookup keys and stay in
 * capitals.
 */
export const countryNamesByCode = {
  AU: 'Australie',
  CA: 'Canada',
  GB: 'Royaume-Uni',
  NZ: 'Nouvelle-Zélande',
  US: 'États-Unis',
};
