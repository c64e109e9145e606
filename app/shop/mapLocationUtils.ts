import { isIOS } from '../base/platformHelpers';
import { device } from '../platform/device';
import { geolocation } from '../platform/geolocation';
import { requestContext } from '../services/request/requestContext';
import type { MapRegion, Point } from './store/records';

// Spans of a map, in degrees.
export const ASPECT_RATIO = device.width / device.height;
export const INITIAL_LATITUDE_DELTA = 0.09;
export const INITIAL_US_LATITUDE_DELTA = 0.44;
export const INITIAL_LONGITUDE_DELTA = INITIAL_LATITUDE_DELTA * ASPECT_RATIO;
export const CALLOUT_LATITUDE_DELTA = 0.002;
export const CALLOUT_LONGITUDE_DELTA = CALLOUT_LATITUDE_DELTA * ASPECT_RATIO;

const australia = { latitude: -34.08494912282552, longitude: 146.5042947646222 };
const centres: Readonly<Record<string, Point>> = {
  GB: { latitude: 55.3781, longitude: -3.436 },
  US: { latitude: 37.7749, longitude: -122.4194 },
  NZ: { latitude: -42.068608, longitude: 172.605669 },
  CA: { latitude: 45.4215, longitude: -75.6972 },
};

/** What a map shows of the country while the consumer's position is unknown. */
export const getFallbackLocation = (countryCode?: string | null): MapRegion => ({
  ...(centres[countryCode ?? ''] ?? australia),
  latitudeDelta: 12.79573563832116,
  longitudeDelta: 21.36386607513185,
});

/** Nothing when the phone can't or may not tell. Later requests name the position in their headers. */
async function getLocation(): Promise<Point | undefined> {
  try {
    if (isIOS) geolocation.requestAuthorization();
    const position = await geolocation.readPosition({
      enableHighAccuracy: false,
      timeout: 20_000,
      maximumAge: 1000,
    });
    requestContext.setLocation(position);
    return position;
  } catch {
    return undefined;
  }
}

/** The same without the phone's question, for a search: its map may have been opened with a "Not now". */
export async function getAllowedLocation(): Promise<Point | undefined> {
  // On Androids the status doesn't know of an approximate position.
  const isAllowed = requestContext.getLocation() ?? (await getIsAllowed());
  return isAllowed ? getLocation() : undefined;
}

const getIsAllowed = () =>
  geolocation.getPermissionStatus().then(
    (status) => status === 'GRANTED',
    () => false,
  );

export async function getLocationWithFallback(countryCode = 'AU'): Promise<MapRegion> {
  const position = await getLocation();
  if (!position) return getFallbackLocation(countryCode);
  return {
    ...position,
    latitudeDelta: countryCode === 'US' ? INITIAL_US_LATITUDE_DELTA : INITIAL_LATITUDE_DELTA,
    longitudeDelta: INITIAL_LONGITUDE_DELTA,
  };
}

export const latitudeToKms = (degrees: number) => 111 * degrees;

/** In degrees. */
export const distanceBetweenPoints = (a: Point, b: Point) =>
  Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude);

/** Not a number when the text begins with none. */
export const parseDistanceToUser = (text?: string | null) =>
  Number.parseFloat((text ?? '').replace(/km|mi/, ''));

/** Follows an address, hence the blanks. Short ways are in feet or metres by the country, whatever the text's unit. */
export function formatDistanceToUser(text: string | null | undefined, countryCode?: string | null) {
  const distance = parseDistanceToUser(text);
  if (Number.isNaN(distance) || distance >= 1) return `  ${text ?? ''}`;
  return countryCode === 'US' || countryCode === 'GB'
    ? `  ${(5280 * distance).toFixed(2)}ft`
    : `  ${(1000 * distance).toFixed(2)}m`;
}
