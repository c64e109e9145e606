/*
 * Hands errors, trail lines, attributes and the user's id to the native crash reporter. An error
 * is first taken apart into text and stack, and only these two cross to the native side.
 */
import { errorStack } from './errorStack';
import { errorText } from './errorText';
import { nativeModule } from './nativeModule';

/** Keeps a trail of lines, and sends it along with each error and crash. */
export interface CrashReporter {
  /**
   * Accepts whatever was thrown, which need not be an `Error`.
   */
  recordError(error: unknown): void;
  log(message: string): void;
  setAttribute(name: string, value: string): Promise<void>;
  setUserId(id: string): Promise<void>;
}

interface Host extends Omit<CrashReporter, 'recordError'> {
  /**
   * The stack may be undefined, so the native side has to cope with text alone.
   */
  recordError(text: string, stack: string | undefined): void;
}
const host = nativeModule<Host>('CrashReporterHelper');

export const crashReporter: CrashReporter = {
  recordError: (error) => host.recordError(errorText(error), errorStack(error)),
  log: (message) => host.log(message),
  setAttribute: (name, value) => host.setAttribute(name, value),
  setUserId: (id) => host.setUserId(id),
};
