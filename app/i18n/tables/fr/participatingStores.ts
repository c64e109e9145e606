export const participatingStores = {
  url: '{{website}}/fr-CA/participating-stores',
};
