/** What autofill calls the parts of a legal name. */
export const nameAutofill = {
  givenNames: 'given-name',
  otherGivenNames: 'additional-name',
  surname: 'family-name',
} as const;
