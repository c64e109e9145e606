/** The time now. Ask here, never `Date.now()`: the simulated phone has a clock of its own. */
export const now = (): number => Date.now();

/** Milliseconds since the app started, or some moment before. No setting of the phone's clock changes it. */
export const steadyNow = (): number => performance.now();
