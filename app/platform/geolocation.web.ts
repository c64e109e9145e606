/*
 * Plays the phone's location service from settings of the simulated phone: the permission, the
 * reception and the position.
 */
import type { GeolocationAdapter } from './geolocation';
import { phoneWillAsk } from './ownQuestion';
import { phonePart } from './phonePart';

const phone = () => phonePart('geolocation');
const statuses = { allowed: 'GRANTED', 'not asked yet': 'UNKNOWN', refused: 'DENIED' } as const;

export const geolocation: GeolocationAdapter = {
  requestAuthorization() {
    phoneWillAsk();
    phone().ask();
  },
  getPermissionStatus: async () => statuses[phone().permission.get()],
  // The permission is settled before the reception is looked at, so a refusal is reported even
  // where there is no fix either. A slow fix still succeeds, just later.
  async readPosition() {
    const { ask, reception, position, SLOW_FIX_MS } = phone();
    if (!(await ask())) throw new Error('The location permission was not granted.');
    if (reception.get() === 'no fix') throw new Error('No location provider is available.');
    if (reception.get() === 'slow fix')
      await new Promise((resolve) => setTimeout(resolve, SLOW_FIX_MS));
    return position();
  },
};
