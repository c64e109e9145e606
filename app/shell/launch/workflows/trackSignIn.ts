import { EventTracker } from '../../../services/analytics/EventTracker';

/** "success", or "failure_" and a reason. */
export const trackSignIn = (metric: string) =>
  EventTracker.trackEvent('metric_launch_saga', { metric });
