import type { ContentfulStatusCode } from 'hono/utils/http-status';

export class Refusal extends Error {
  readonly errorCode: string;
  readonly status: ContentfulStatusCode;

  constructor(errorCode: string, status: ContentfulStatusCode, message?: string) {
    super(message ?? errorCode.toLowerCase().replaceAll('_', ' '));
    this.errorCode = errorCode;
    this.status = status;
  }
}

/** Ends a call with an error that the app knows by its code. Some screens show the `message` as it is. */
export function refuse(
  errorCode: string,
  status: ContentfulStatusCode = 422,
  message?: string,
): never {
  throw new Refusal(errorCode, status, message);
}
