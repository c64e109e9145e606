/** The time now. Ask here, never `Date.now()`: the simulated phone has a clock of its own. */
export const now = (): number => Date.now();
