import { type ApiError, isRefusal } from '../../services/request/ApiError';

const TOO_MANY_REQUESTS = 429;

/** Whether the service said no. Silence, a fault of its own and "not now" say nothing of who may be signed in. */
export function isRefused(failure: unknown) {
  const { error: status } = (failure ?? {}) as Partial<ApiError>;
  return isRefusal(status) && status !== TOO_MANY_REQUESTS;
}
