import { generateTLHeaders, type RequestHeaders } from './tlHeaders';

export interface RequestOptions {
  method: string;
  body?: string | FormData;
  headers?: RequestHeaders;
}

interface Call {
  accessToken?: string;
  method?: string;
  /** Sent as JSON. */
  body?: unknown;
  /** Sent as it is, when there is no `body`. */
  formData?: FormData;
  /** They win over all others. */
  headers?: RequestHeaders;
}

export function buildConfig({ accessToken, method, body, formData, headers }: Call = {}) {
  const form = body === undefined ? formData : undefined;
  return {
    method: method || 'GET',
    body: body === undefined ? form : JSON.stringify(body),
    headers: {
      ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
      // With a form the sender writes it, since only the sender knows the boundary.
      ...(!form && { 'Content-Type': 'application/json' }),
      ...generateTLHeaders(),
      ...headers,
    },
  } satisfies RequestOptions;
}

export const jsonGetConfig: RequestOptions = {
  method: 'GET',
  headers: { 'Content-Type': 'application/json' },
};

export const bareGetConfig: RequestOptions = { method: 'GET' };
