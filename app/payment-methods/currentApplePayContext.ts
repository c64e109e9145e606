import { getCurrentRouteName } from '../base/navigation/activeRoute';
import { APPLE_PAY_EVENTS } from '../services/analytics/applePayEvents';

/** Where the consumer is, as the events about payment methods name it. */
export const currentApplePayContext = () => APPLE_PAY_EVENTS[getCurrentRouteName() ?? ''] ?? '';
