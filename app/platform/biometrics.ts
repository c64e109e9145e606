import { nativeModule, onNativeEvent } from './nativeModule';

/** Android: the sensor behind the app's own fingerprint screen. */
export interface FingerprintSensor {
  isHardwarePresent(): Promise<boolean>;
  isPermissionGranted(): Promise<boolean>;
  hasEnrolledFingers(): Promise<boolean>;
  /** Ends with a finger that the phone knows; others only call back. Fails with a `SensorError`. */
  authenticate(onAttemptFailed: () => void): Promise<void>;
  isCancelled(): Promise<boolean>;
  cancel(): void;
  /** The `code` of the error with which a cancelled authentication ends. */
  cancelledCode(): string;
}

export interface SensorError extends Error {
  code: string;
}

/** iPhone: the system's question for face or finger. Its errors go by their names. */
export type AskForFaceOrFinger = (reason: string) => Promise<void>;

interface Host extends Omit<FingerprintSensor, 'authenticate' | 'cancelledCode'> {
  authenticate(): Promise<void>;
  cancelledCode: string | number;
  prompt(reason: string): Promise<void>;
}
const name = 'BiometricsHelper';
const host = nativeModule<Host>(name);

export const fingerprintSensor: FingerprintSensor = {
  isHardwarePresent: async () => host.isHardwarePresent(),
  isPermissionGranted: async () => host.isPermissionGranted(),
  hasEnrolledFingers: async () => host.hasEnrolledFingers(),
  async authenticate(onAttemptFailed) {
    const stopListening = onNativeEvent(name, 'AttemptFailed', onAttemptFailed);
    await host.authenticate().finally(stopListening);
  },
  isCancelled: async () => host.isCancelled(),
  cancel: () => host.cancel(),
  cancelledCode: () => String(host.cancelledCode),
};

export const askForFaceOrFinger: AskForFaceOrFinger = async (reason) => {
  try {
    await host.prompt(reason);
  } catch (error) {
    // The bridge hands a native error's name over as its code.
    const { code, message } = error as SensorError;
    throw Object.assign(new Error(message), { name: code });
  }
};
