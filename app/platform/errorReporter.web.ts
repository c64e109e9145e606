/*
 * Adds reports, breadcrumbs and tags to the simulated phone's own lists. `init` keeps only the
 * test for expected errors, and `captureException` asks it first, so those errors leave no entry.
 */
import type { ErrorReporter, ErrorReporterOptions } from './errorReporter';
import { errorStack } from './errorStack';
import { errorText } from './errorText';
import { phonePart } from './phonePart';

const { actions, errors, tags } = phonePart('reports');
let isExpected: ErrorReporterOptions['isExpected'] = () => false;

export const errorReporter: ErrorReporter = {
  init(options) {
    isExpected = options.isExpected;
  },
  captureException(error, level, ownTags) {
    if (isExpected(error)) return;
    const isFatal = level === 'fatal';
    const stack = errorStack(error);
    // Without tags of its own a report carries the bare stack, with them an object that holds
    // both.
    const details = ownTags ? { tags: ownTags, stack } : stack;
    errors.add({ message: errorText(error), isFatal, details });
  },
  addBreadcrumb: ({ message }) => actions.add(message),
  // Spreads the old tags first, so a tag of the same name is replaced and the others stay.
  setTag: (name, value) => tags.set({ ...tags.get(), [name]: value }),
  setUser: ({ email, id }) => tags.set({ ...tags.get(), user: `${id} ${email}` }),
};
