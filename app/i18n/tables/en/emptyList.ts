export const emptyList = {
  header: 'No {{appName}} orders?',
  shopWith: 'Shop with {{appName}}',
};
