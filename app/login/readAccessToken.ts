import type { AccessTokenReply } from './store/actions';

/** Fails when a reply of the service holds no usable token. */
export function readAccessToken(reply: unknown): AccessTokenReply {
  const token = reply as Partial<AccessTokenReply> | null;
  if (!token?.accessToken || typeof token.expiresInSeconds !== 'number') {
    throw new Error('The service gave no access token.');
  }
  return token as AccessTokenReply;
}
