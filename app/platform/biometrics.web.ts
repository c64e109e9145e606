/*
 * Imitates the fingerprint sensor and the iPhone's question on the simulated phone. Both check
 * enrolment first, then share one wait for a touch, which settles on a known touch, a cancellation
 * or an error. The running wait is module state, so that `cancel` can reach it.
 */
import type { AskForFaceOrFinger, FingerprintSensor } from './biometrics';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { ask, touched, isAwaited, isEnrolled } = phonePart('biometrics');
const CANCELLED = 'cancelled';

/**
 * Sensor errors are told apart by `code`, those of the question by `name`, as in the native
 * module.
 */
const sensorError = (code: string, message: string) => Object.assign(new Error(message), { code });
const promptError = (name: string, message: string) => Object.assign(new Error(message), { name });

interface Failures {
  cancelled: Error;
  broken: Error;
}
/**
 * Does nothing while no wait is running, so `cancel` may be called at any time.
 */
let cancelRunning = () => {};

/** Ends with a known finger or face, or with one of the failures. */
const waitForTouch = ({ cancelled, broken }: Failures, onUnknown = () => {}) =>
  new Promise<void>((resolve, reject) => {
    // Rejects a wait that is still running. This has to come before `isAwaited` is set, because
    // ending the old wait sets it to false.
    cancelRunning();
    isAwaited.set(true);
    const end = (answer: () => void) => {
      stopListening();
      cancelRunning = () => {};
      isAwaited.set(false);
      answer();
    };
    const stopListening = untilRestart(
      touched.listen((touch) => {
        // An unknown touch only calls back; the wait goes on until one of the other three.
        if (touch === 'unknown') onUnknown();
        if (touch === 'known') end(resolve);
        if (touch === 'cancel') end(() => reject(cancelled));
        if (touch === 'error') end(() => reject(broken));
      }),
    );
    cancelRunning = () => end(() => reject(cancelled));
  });

export const fingerprintSensor: FingerprintSensor = {
  isHardwarePresent: async () => true,
  isPermissionGranted: async () => true,
  hasEnrolledFingers: async () => isEnrolled.get(),
  async authenticate(onAttemptFailed) {
    if (!isEnrolled.get()) throw sensorError('enrolment', 'No fingerprints enrolled.');
    await waitForTouch(
      {
        cancelled: sensorError(CANCELLED, 'Fingerprint operation cancelled.'),
        broken: sensorError('hardware', 'Fingerprint hardware not available.'),
      },
      onAttemptFailed,
    );
  },
  // True whenever no wait is running, so also after a known finger.
  isCancelled: async () => !isAwaited.get(),
  cancel: () => cancelRunning(),
  cancelledCode: () => CANCELLED,
};

export const askForFaceOrFinger: AskForFaceOrFinger = async (reason) => {
  if (!isEnrolled.get()) {
    throw promptError('LAErrorTouchIDNotEnrolled', 'No identities are enrolled.');
  }
  const answer = waitForTouch({
    cancelled: promptError('LAErrorUserCancel', 'Canceled by user.'),
    broken: promptError('BiometricsUnknownError', 'Biometry is not available.'),
  });
  // `ask` is called at once, when the wait is already listening; what it returns goes to
  // `finally`, for success and failure alike.
  await answer.finally(ask(reason));
};
