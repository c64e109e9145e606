/** The three names as they stand in a form, each with the field that follows it. */
export const nameFields = [
  ['givenNames', 'otherGivenNames'],
  ['otherGivenNames', 'surname'],
  ['surname', 'dob'],
] as const;

export type NameField = (typeof nameFields)[number][0];
