export const defaultError = {
  defaultErrorMessage: 'Something went wrong. Please try again.',
};
