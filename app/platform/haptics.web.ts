/*
 * Lists each tick as an event named after its type.
 */
import { eventChannel } from './eventChannel';
import type { Haptic } from './haptics';

export const playHaptic: (type: Haptic) => void = eventChannel('haptics');
