import { isOpen } from './isOpen';
import { NavigationService } from './NavigationService';
import type { ParamsArgument, RouteName } from './routes';

/** Opens the next screen when the answer comes, unless the consumer has left the one that asked. */
export function leadOn<To extends RouteName>(
  from: RouteName,
  to: To,
  ...params: ParamsArgument<To>
) {
  if (isOpen(from)) NavigationService.navigate(to, ...params);
}
