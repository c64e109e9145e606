/** By character code: digits and capitals come first. */
export const sortFlags = <Flag>(flags: Readonly<Record<string, Flag>>) =>
  Object.entries(flags).sort(([one], [other]) => (one < other ? -1 : 1));
