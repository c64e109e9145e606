/*
 * Turns the phone's geolocation part into a React value that is read anew when permission,
 * reception or place changes.
 */
import { useSyncExternalStore } from 'react';
import type { Coordinate } from '../MapView';
import { phonePart } from '../phonePart';
import { untilRestart } from '../untilRestart';

/** Where the simulated phone stands, if the app may know and the phone can tell. */
export function usePhonePosition(): Coordinate | undefined {
  // Latitude and longitude are read apart because React compares snapshots by identity: equal
  // numbers count as unchanged, while an object made anew on each read would keep rendering.
  const latitude = useSyncExternalStore(subscribe, () => read()?.latitude);
  const longitude = useSyncExternalStore(subscribe, () => read()?.longitude);
  return latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
}

function read() {
  const { permission, reception, position } = phonePart('geolocation');
  return permission.get() === 'allowed' && reception.get() !== 'no fix' ? position() : undefined;
}

function subscribe(onChange: () => void) {
  const { permission, reception, place } = phonePart('geolocation');
  const stops = [permission, reception, place].map((cell) => cell.subscribe(onChange));
  return untilRestart(() => {
    for (const stop of stops) stop();
  });
}
