import type { CrashReporter } from './crashReporter';
import { phonePart } from './phonePart';

const { actions, tags } = phonePart('reports');

export const crashReporter: CrashReporter = {
  // The error reporter gets each error too, and the panel lists it once.
  recordError() {},
  log: (message) => actions.add(message),
  setAttribute: async (name, value) => tags.set({ ...tags.get(), [name]: value }),
  setUserId: async (id) => tags.set({ ...tags.get(), userId: id }),
};
