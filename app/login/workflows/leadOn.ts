import { isOpen } from '../../shell/navigation/isOpen';
import { NavigationService } from '../../shell/navigation/NavigationService';
import type { RouteParams } from '../../shell/navigation/records';

/** Opens the next screen when the answer comes, unless the consumer has left the one that asked. */
export function leadOn(from: string, to: string, params?: RouteParams) {
  if (isOpen(from)) NavigationService.navigate(to, params);
}
