import type { DeviceFacts } from './device';
import { phonePart } from './phonePart';

export const device: DeviceFacts = phonePart('device').device();
