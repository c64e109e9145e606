/**
 * Makes the country picker use flag emoji; web builds take the `.web` file instead.
 */
export const hasFlagLetters = true;
