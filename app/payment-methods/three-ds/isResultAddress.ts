import { settings } from '../../base/settings';

/** Whether a page there ends the challenge. Only the whole host name counts. */
export function isResultAddress(url: string) {
  const [, host] = url.match(/^https?:\/\/(?:[^/?#\\]*@)?([^/?#:\\]+)/i) ?? [];
  return Object.values(settings.threeDSResultHosts).some(
    (name) => name.toLowerCase() === host?.toLowerCase(),
  );
}
