/*
 * Simulates the flag service. Each step first passes `answer`, which can hang or fail it, and the
 * flags then delivered are those for the country of the last context taken.
 */
import type { FlagClient, FlagContext } from './flagService';
import { phonePart } from './phonePart';

const { askedFor, deliveredIn, failing, isSilent } = phonePart('flags');

export function createFlagClient(): FlagClient {
  let country = '';

  async function answer(step: keyof FlagClient) {
    // This promise never settles, so the caller of a silent service gets neither a result nor an
    // error.
    if (isSilent.get()) await new Promise(() => {});
    if (failing.get().includes(step)) throw new Error(`The flag service failed: ${step}.`);
  }
  async function take(step: 'configure' | 'identify', context: FlagContext) {
    await answer(step);
    // Reached only when the step succeeded: a failed `identify` leaves the previous country in
    // force.
    country = context.country;
    askedFor.set(context);
  }

  return {
    configure: (_, context) => take('configure', context),
    identify: (context) => take('identify', context),
    async allFlags() {
      await answer('allFlags');
      return deliveredIn(country);
    },
  };
}
