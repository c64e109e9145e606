export const hiw = {
  title: 'How {{appName}} works',
};
