/** The name that an error of the personal details is about. All other errors are about the birth date. */
export const profileErrorFields = {
  no_given_names: 'givenNames',
  invalid_given_names: 'givenNames',
  invalid_other_given_names: 'otherGivenNames',
  no_surname: 'surname',
  invalid_surname: 'surname',
};
