/*
 * Copies the simulated phone's facts and insets once, at load.
 */
import type { DeviceFacts } from './device';
import { phonePart } from './phonePart';

const phone = phonePart('device').device();

export const device: DeviceFacts = { ...phone, insets: { ...phone.insets } };
