import type { ApiError } from '../../services/request/ApiError';

// What a failed step goes by in events.

/** The service's own code for it, or the key of what the app refused itself. */
export function failureCode(failure: unknown) {
  const { json, key } = (failure ?? {}) as Partial<ApiError> & { key?: string };
  return json?.errorCode || key || 'error_unknown';
}

export function failureMessage(failure: unknown) {
  const { message, json } = failure as Partial<ApiError>;
  return message ?? json?.message;
}
