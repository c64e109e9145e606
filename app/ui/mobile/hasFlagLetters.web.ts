/** Few computers have letters for flags. */
export const hasFlagLetters = false;
