import { eventChannel } from './eventChannel';
import type { SocialEvents } from './socialEvents';

export const socialEvents: SocialEvents = { logEvent: eventChannel('social events') };
