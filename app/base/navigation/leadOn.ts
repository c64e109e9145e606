import { NavigationService } from './NavigationService';
import type { ParamsArgument, RouteName } from './routes';
import { screenInFront } from './screenInFront';

/** Opens the next screen when the answer comes, unless the consumer has left the one that asked. */
export function leadOn<To extends RouteName>(
  from: RouteName | undefined,
  to: To,
  ...params: ParamsArgument<To>
) {
  if (screenInFront() === from) NavigationService.navigate(to, ...params);
}
