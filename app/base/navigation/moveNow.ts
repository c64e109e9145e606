import { NavigationService } from './NavigationService';
import type { NavigationRecord } from './records';

/**
 * Moves the consumer wherever they are: right after their own press, or for what can't wait, such as a purchase at
 * the till or the end of a session. After an answer of the service `fromHere` leads on.
 */
export const moveNow = (record: NavigationRecord): boolean => NavigationService.dispatch(record);
