/*
 * Asks the phone about itself and passes the answers on: general facts to the request context,
 * contactless and Google Pay status to the store. Every question goes through `ifTold`, so a
 * failure turns into undefined and the other answers survive.
 */
import { call, put, type SagaGenerator, takeLeading } from 'typed-redux-saga';
import { isAndroid } from '../../../base/platformHelpers';
import { guarded } from '../../../base/workflows/guarded';
import { deviceFacts } from '../../../platform/deviceFacts';
import { requestContext } from '../../request/requestContext';
import {
  getIsDeviceContactlessCompatible,
  getIsDeviceContactlessEnabled,
  getIsDeviceRooted,
  getIsGooglePayInstalledOnDevice,
} from '../deviceFacts';
import {
  APP_DID_ENTER_FOREGROUND,
  updateDeviceContactless,
  updateGooglePayStatus,
} from '../store/actions';
import { ifTold } from './ifTold';

/**
 * On iOS the question isn't put at all, and the result looks like that of a failed one.
 */
const ifAndroidTells = async (ask: () => Promise<boolean>) => (isAndroid ? ifTold(ask) : undefined);

async function readDeviceInfo() {
  // The questions run side by side. `Promise.all` would reject at the first failure, which is why
  // each is wrapped by itself.
  const [batteryLevel, isBatteryCharging, deviceName, isAndroidDeviceRooted] = await Promise.all([
    ifTold(deviceFacts.batteryLevel),
    ifTold(deviceFacts.isBatteryCharging),
    ifTold(deviceFacts.deviceName),
    ifAndroidTells(getIsDeviceRooted),
  ]);
  return { batteryLevel, isBatteryCharging, deviceName, isAndroidDeviceRooted };
}

/** For the headers of every request. They keep what is read here until the app ends. */
export function* tellRequestsOfDevice(): SagaGenerator<void> {
  requestContext.setDeviceInfo(yield* call(readDeviceInfo));
}

async function readContactless() {
  const [isDeviceContactlessCompatible, isAndroidDeviceContactlessEnabled] = await Promise.all([
    ifTold(getIsDeviceContactlessCompatible),
    ifAndroidTells(getIsDeviceContactlessEnabled),
  ]);
  return { isDeviceContactlessCompatible, isAndroidDeviceContactlessEnabled };
}

/**
 * Dispatches even when both answers are missing, which clears earlier ones.
 */
export function* checkContactless(): SagaGenerator<void> {
  yield* put(updateDeviceContactless(yield* call(readContactless)));
}

export function* checkGooglePay(): SagaGenerator<void> {
  const isInstalled = yield* call(ifAndroidTells, getIsGooglePayInstalledOnDevice);
  // A false is stored; undefined leaves the last known status standing.
  if (isInstalled !== undefined) yield* put(updateGooglePayStatus(isInstalled));
}

/**
 * A return to the foreground during a running check starts no second one.
 */
export const watchGooglePay = guarded(takeLeading, APP_DID_ENTER_FOREGROUND, checkGooglePay);
