import { errorStack } from './errorStack';
import { errorText } from './errorText';
import { nativeModule } from './nativeModule';

export interface ErrorReporterOptions {
  /** Where reports go. */
  dsn: string;
  /** Counts the starts of the app, and how many of them end in a crash. */
  enableAutoSessionTracking: boolean;
  environment: string;
  /** Share of the traces that are sent, from 0 to 1. */
  tracesSampleRate: number;
  /** Errors that belong to the normal course of things are not sent. */
  isExpected: (error: unknown) => boolean;
}

type Tags = Readonly<Record<string, string>>;

export interface ErrorReporter {
  init(options: ErrorReporterOptions): void;
  /** `tags` mark this report alone, `setTag` all later ones. */
  captureException(error: unknown, level?: 'error' | 'fatal', tags?: Tags): void;
  addBreadcrumb(breadcrumb: { category: string; message: string }): void;
  setTag(name: string, value: string): void;
  setUser(user: { email: string; id: string }): void;
}

interface Host extends Omit<ErrorReporter, 'init' | 'captureException'> {
  init(options: Omit<ErrorReporterOptions, 'isExpected'>): void;
  captureException(
    text: string,
    stack: string | undefined,
    level: 'error' | 'fatal',
    tags: Tags,
  ): void;
}
const host = nativeModule<Host>('ErrorReporterHelper');
let isExpected: ErrorReporterOptions['isExpected'] = () => false;

export const errorReporter: ErrorReporter = {
  init({ isExpected: next, ...options }) {
    isExpected = next;
    host.init(options);
  },
  captureException(error, level = 'error', tags = {}) {
    if (isExpected(error)) return;
    host.captureException(errorText(error), errorStack(error), level, tags);
  },
  addBreadcrumb: (breadcrumb) => host.addBreadcrumb(breadcrumb),
  setTag: (name, value) => host.setTag(name, value),
  setUser: (user) => host.setUser(user),
};
