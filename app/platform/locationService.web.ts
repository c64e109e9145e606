/*
 * Forwards each user id, null included, to the 'location' event channel.
 */
import { eventChannel } from './eventChannel';
import type { LocationService } from './locationService';

const tell = eventChannel('location');

export const locationService: LocationService = { setUserId: (id) => tell('setUserId', id) };
