import type { ContentfulStatusCode } from 'hono/utils/http-status';

export class Refusal extends Error {
  readonly errorCode: string;
  readonly status: ContentfulStatusCode;

  constructor(errorCode: string, status: ContentfulStatusCode) {
    super(errorCode.toLowerCase().replaceAll('_', ' '));
    this.errorCode = errorCode;
    this.status = status;
  }
}

/** Ends a call with an error that the app knows by its code. */
export function refuse(errorCode: string, status: ContentfulStatusCode = 422): never {
  throw new Refusal(errorCode, status);
}
