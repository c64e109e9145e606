import { isOpen } from '../../base/navigation/isOpen';
import { NavigationService } from '../../base/navigation/NavigationService';
import type { RouteParams } from '../../base/navigation/records';

/** Opens the next screen when the answer comes, unless the consumer has left the one that asked. */
export function leadOn(from: string, to: string, params?: RouteParams) {
  if (isOpen(from)) NavigationService.navigate(to, params);
}
