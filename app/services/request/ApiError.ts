export const TIMEOUT_ERROR_CODE = 'timeout_error';
export const TIMEOUT_ERROR_MESSAGE = 'timeout';
/** No reply at all. */
export const NETWORK_ERROR_MESSAGE = 'Network request failed';

/** Whether a call failed because there was no connection, or none any more. */
export const isDisconnected = (failure?: { message?: string }) =>
  failure?.message === NETWORK_ERROR_MESSAGE;

/** What a call fails with when there was a reply, or none in time. */
export interface ApiError {
  /** The reply's status. */
  error?: number;
  /** The reply's body; empty when it is not JSON. */
  json: { errorCode?: string; message?: string } & Record<string, unknown>;
  message?: string;
  isUnsent?: boolean;
}

/** The failure of a step before the call itself. */
export const asUnsent = (failure: unknown) => Object.assign(failure as object, { isUnsent: true });

/** What a call fails with that found no connection before it began. */
export const unsentCall = () => asUnsent(new Error(NETWORK_ERROR_MESSAGE));

/** What is known of a change: it was made, the service said no, no answer tells, or it never left the phone. */
export type Outcome = 'done' | 'refused' | 'unknown' | 'unsent';

/** What the failure of a change tells. While the phone says that it has no connection, nothing leaves it. */
export function outcomeOfFailure(failure: unknown, isOffline: boolean): Outcome {
  const { error, message, isUnsent } = (failure ?? {}) as Partial<ApiError>;
  if (isUnsent) return 'unsent';
  if (isRefusal(error)) return 'refused';
  return isOffline && isDisconnected({ message }) ? 'unsent' : 'unknown';
}

const REQUEST_TIMEOUT = 408;

/** Whether a status says that nothing was done. After a time-out, a lost connection or a fault of the service nobody knows. */
export const isRefusal = (status?: number): status is number =>
  status !== undefined && status < 500 && status !== REQUEST_TIMEOUT;
