/*
 * Imitates both recognising services, which share one behaviour setting.
 */
import type { DeviceFingerprint, FraudProfiling } from './deviceProfiling';
import { phonePart } from './phonePart';

const { behaviour } = phonePart('deviceProfiling');

const answerWith = (answer: string) =>
  new Promise<string>((resolve) => {
    // "never answers" leaves the promise open for good; a setting other than "answers" gives the
    // empty text.
    if (behaviour.get() !== 'never answers') {
      resolve(behaviour.get() === 'answers' ? answer : '');
    }
  });

let profilings = 0;

export const FraudProfilingNative: FraudProfiling = {
  configure() {},
  // Counts each request, answered or not: "profiling-1", then "profiling-2".
  doProfileRequest: () => answerWith(`profiling-${++profilings}`),
};

export const DeviceFingerprintNative: DeviceFingerprint = {
  getDeviceInfo: (id) => answerWith(`fingerprint-${id}`),
};
