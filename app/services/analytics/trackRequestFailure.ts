import { type ApiError, NETWORK_ERROR_MESSAGE, TIMEOUT_ERROR_MESSAGE } from '../request/ApiError';
import { EventTracker } from './EventTracker';

/** `action` is the type that the requester is answered with, `failure` whatever the call failed with. */
export function trackRequestFailure(action: string, failure?: unknown) {
  const { message, json, error } = (failure ?? {}) as Partial<ApiError>;
  if (message === TIMEOUT_ERROR_MESSAGE || message === NETWORK_ERROR_MESSAGE) {
    EventTracker.trackEvent('network_failure', { action, message });
    return;
  }
  EventTracker.trackEvent('request_failure', {
    action,
    code: json?.errorCode,
    message: message ?? json?.message,
    statusCode: error,
  });
}
