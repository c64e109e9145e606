/*
 * Collects device facts and the current contents of requestContext into one flat record of header
 * texts. It reads them anew at each call and keeps nothing, so a changed connection or position
 * shows in the next request. buildConfig and the step tolvenarHeaders both put the caller's own
 * headers above these.
 */
import dayjs from 'dayjs';
import { now } from '../../platform/clock';
import { device } from '../../platform/device';
import { deviceFacts } from '../../platform/deviceFacts';
import {
  getBuildNumber,
  getBundleId,
  getDeviceBrand,
  getDeviceModel,
  getUniqueId,
  getVersion,
} from '../device/deviceFacts';
import { requestContext } from './requestContext';

export type RequestHeaders = Record<string, string>;

/** What every request tells about app, phone, connection and place. */
export function generateTLHeaders(): RequestHeaders {
  // Connection, location and device info are each null until something sets them, hence the `?.`
  // below: an unknown fact turns into undefined and does not stop the request.
  const connection = requestContext.getConnection();
  const location = requestContext.getLocation();
  const phone = requestContext.getDeviceInfo();
  const { platform } = device;
  const values = {
    'TL-BUNDLE-IDENTIFIER': getBundleId(),
    'TL-VERSION': getVersion(),
    'TL-BUILD': getBuildNumber(),
    'TL-PLATFORM': platform,
    'TL-PLATFORM-VERSION': deviceFacts.systemVersion(),
    'TL-DEVICE-ID': getUniqueId(),
    'TL-CONNECTION-IS-CONNECTED': connection?.isConnected,
    'TL-CONNECTION-TYPE': connection?.type,
    'TL-CONNECTION-IS-CONNECTION-EXPENSIVE': connection?.isConnectionExpensive,
    'TL-CONNECTION-SSID': connection?.ssid,
    'TL-CONNECTION-STRENGTH': connection?.strength,
    'TL-CONNECTION-IP-ADDRESS': connection?.ipAddress,
    'TL-CONNECTION-CARRIER': connection?.carrier,
    'TL-DEVICE-BATTERY': phone?.batteryLevel,
    'TL-DEVICE-BATTERY-IS-CHARGING': phone?.isBatteryCharging,
    'TL-DEVICE-NAME': phone?.deviceName,
    'TL-TIMESTAMP': dayjs(now()).format(),
    'TL-LONGITUDE': location?.longitude,
    'TL-LATITUDE': location?.latitude,
    'TL-ANDROID-IS-DEVICE-ROOTED': phone?.isAndroidDeviceRooted,
    'user-agent': `TolvenarMobile/${getBuildNumber()} ${platform}/${getDeviceBrand()}/${getDeviceModel()}`,
  };
  // With `??` only null and undefined become the empty text; a battery level of 0 is sent as "0"
  // and `false` as "false". The set of names is therefore the same for every request, whatever is
  // known about the phone.
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, printable(String(value ?? ''))]),
  );
}

/** No header may carry anything else, and phones are called "Kim’s phone". */
const printable = (text: string) => text.replace(/[^ -~]/g, '');
