/*
 * Obtains two identifications of the phone, a profiling session id and a fingerprint, and stores
 * them. Both are renewed when the app returns to the foreground; an empty answer keeps the
 * previous value.
 */
import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { PRELOAD_SUCCESS } from '../../../base/launch/actions';
import { guard, guarded } from '../../../base/workflows/guarded';
import { DeviceFingerprintNative, FraudProfilingNative } from '../../../platform/deviceProfiling';
import { randomUuid } from '../../../platform/randomUuid';
import {
  APP_DID_ENTER_FOREGROUND,
  seonDeviceInfoReceived,
  threatmetrixSessionIdReceived,
} from '../store/actions';
import { getThreatmetrixSessionId } from '../store/selectors';

export function* doThreatmetrixProfiling(): SagaGenerator<void> {
  const lastId = yield* select(getThreatmetrixSessionId);
  const id = yield* call(FraudProfilingNative.doProfileRequest, lastId);
  if (id) yield* put(threatmetrixSessionIdReceived(id));
}

export function* doSeonProfiling(): SagaGenerator<void> {
  const fingerprint = yield* call(DeviceFingerprintNative.getDeviceInfo, randomUuid());
  if (fingerprint) yield* put(seonDeviceInfoReceived(fingerprint));
}

/**
 * Nothing runs until one of these actions comes. A newer one cancels the run in progress.
 */
export const watchThreatmetrixProfiling = guarded(
  takeLatest,
  [APP_DID_ENTER_FOREGROUND, PRELOAD_SUCCESS],
  doThreatmetrixProfiling,
);

export function* keepSeonFingerprint(): SagaGenerator<void> {
  // The fingerprint is taken once at the start, and the watcher begins only after that run has
  // ended.
  yield* call(guard(doSeonProfiling));
  yield* call(guarded(takeLatest, APP_DID_ENTER_FOREGROUND, doSeonProfiling));
}
