import { nativeModule } from './nativeModule';

// Two services that recognise a phone, so that a stranger's orders can be told from the consumer's.
// Neither fails; a service that does not answer leaves its promise open.

export interface FraudProfiling {
  configure(configuration: Record<string, unknown>): void;
  /** From the id of the last profiling, or the empty text, to a new one; empty when there is none. */
  doProfileRequest(lastId: string): Promise<string>;
}
export interface DeviceFingerprint {
  /** The phone's fingerprint for one profiling id. */
  getDeviceInfo(id: string): Promise<string>;
}

type Ask = (id: string, callback: (answer: string) => void) => void;
const threatmetrix = nativeModule<{
  configure: FraudProfiling['configure'];
  doProfileRequest: Ask;
}>('ThreatmetrixHelper');
const seon = nativeModule<{ getDeviceInfo: Ask }>('SeonHelper');

export const FraudProfilingNative: FraudProfiling = {
  configure: (configuration) => threatmetrix.configure(configuration),
  doProfileRequest: (lastId) =>
    new Promise((resolve) => threatmetrix.doProfileRequest(lastId, resolve)),
};

export const DeviceFingerprintNative: DeviceFingerprint = {
  getDeviceInfo: (id) => new Promise((resolve) => seon.getDeviceInfo(id, resolve)),
};
