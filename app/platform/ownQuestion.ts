import { now } from './clock';

/** By then the phone has asked. */
const LONGEST = 1000;
let askedAt = Number.NEGATIVE_INFINITY;

/** To be told right before the app has an iPhone ask its owner something. */
export const phoneWillAsk = () => {
  askedAt = now();
};

/** The phone asks over the app because the app wanted it to. Its owner isn't leaving. */
export const isOwnQuestion = () => now() - askedAt < LONGEST;
