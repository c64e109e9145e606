import { crashReporter } from '../../platform/crashReporter';
import { errorReporter } from '../../platform/errorReporter';
import { getUniqueId } from '../device/deviceFacts';

/** Something went wrong and the app goes on. */
export function recordError(error: unknown) {
  crashReporter.recordError(error);
  errorReporter.captureException(error);
}

/** A failure that ended what the consumer was doing. */
export function recordFatalError(error: unknown) {
  crashReporter.recordError(error);
  errorReporter.captureException(error, 'fatal');
}

/** A line of the trail that leads up to an error. */
export const logMessage = (message: string) => crashReporter.log(message);

/** Names this phone in every later report. */
export async function identifyDeviceForErrors() {
  const deviceId = getUniqueId();
  if (!deviceId) return;
  await crashReporter.setAttribute('deviceId', deviceId);
  errorReporter.setTag('deviceId', deviceId);
}

/** Names nobody in later reports: the consumer has signed out. */
export const forgetUserForErrors = () => identifyUserForErrors('unknown', 'unknown');

/** Names the consumer in every later report. */
export async function identifyUserForErrors(email?: string, consumerId?: string) {
  if (email) {
    await crashReporter.setAttribute('email', email);
    errorReporter.setTag('email', email);
  }
  if (consumerId) {
    await crashReporter.setUserId(consumerId);
    await crashReporter.setAttribute('consumerId', consumerId);
    errorReporter.setTag('consumerId', consumerId);
  }
  errorReporter.setUser({ email: email || 'unknown', id: consumerId || 'unknown' });
}
