import { EventTracker } from '../../services/analytics/EventTracker';

export const trackDeviceLogin = (metric: string) =>
  EventTracker.trackEvent('metric_device_login_request', { metric });
