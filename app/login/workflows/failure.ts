import type { ApiError } from '../../services/request/ApiError';

// What a failed step goes by in events.

/** The service's own code for it. */
export const failureCode = (failure: unknown) =>
  (failure as Partial<ApiError> | undefined)?.json?.errorCode || 'error_unknown';

export function failureMessage(failure: unknown) {
  const { message, json } = failure as Partial<ApiError>;
  return message ?? json?.message;
}
