/** For a choice among values that are texts a person can read. */
export const plainOptions = <Value extends string>(values: readonly Value[]) =>
  values.map((value) => ({ value, text: value }));
