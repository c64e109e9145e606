import { recordError } from '../../services/reporting/errors';

/** A placeholder that leads nowhere: enter the address of the deployment. */
const STORE_DIRECTORY_API = 'https://stores.tolvenar.example';

/** The consumer's network or the merchant's server: nothing that we could mend. */
const ignored = [
  'A server with the specified hostname could not be found',
  'ERR_CACHE_MISS',
  'ERR_CONNECTION_CLOSED',
  'ERR_CONNECTION_RESET',
  'ERR_CONTENT_DECODING_FAILED',
  'ERR_CONTENT_LENGTH_MISMATCH',
  'ERR_EMPTY_RESPONSE',
  'ERR_HTTP2_PING_FAILED',
  'ERR_HTTP2_PROTOCOL_ERROR',
  'ERR_INTERNET_DISCONNECTED',
  'ERR_NAME_NOT_RESOLVED',
  'ERR_SSL_BAD_RECORD_MAC_ALERT',
  'ERR_SSL_VERSION_OR_CIPHER_MISMATCH',
  'ERR_TIMED_OUT',
  'ERR_TOO_MANY_REDIRECTS',
  'ERR_UNKNOWN_URL_SCHEME',
  'Network request failed',
  'SSL error',
  'The request timed out',
];

/** `url` is the one that the in-app browser was opened with. */
export function reportLoadError(description: string, url: string) {
  const isIgnored = ignored.some((words) => description.includes(words));
  if (isIgnored && !url.includes(STORE_DIRECTORY_API)) return;
  recordError(new Error(`InAppBrowser error: ${description} - URL: ${url}`));
}
