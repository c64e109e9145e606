export const countryNamesByCode = {
  AU: 'Australia',
  CA: 'Canada',
  GB: 'United Kingdom',
  NZ: 'New Zealand',
  US: 'United States',
};
