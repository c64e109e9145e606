import { type ApiError, TIMEOUT_ERROR_CODE, TIMEOUT_ERROR_MESSAGE } from './ApiError';

/** How long the service has to begin its reply, in milliseconds. */
export const FETCH_TIMEOUT = 16_000;

/** Fails when `pending` takes too long. The call itself goes on: the service may still carry it out. */
export function withTimeout<T>(pending: Promise<T>, milliseconds = FETCH_TIMEOUT): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_, reject) => {
    const failure: ApiError = {
      message: TIMEOUT_ERROR_MESSAGE,
      json: { errorCode: TIMEOUT_ERROR_CODE },
    };
    timer = setTimeout(() => reject(failure), milliseconds);
  });
  return Promise.race([pending, late]).finally(() => clearTimeout(timer));
}
