/*
 * Builds the address of the how-it-works page from the legal host and the locale.
 */
import { settings } from '../../base/settings';
import { requestContext } from '../../services/request/requestContext';

export function howItWorksLink(countryCode?: string | null) {
  const isBritish = countryCode === 'GB';
  const site = isBritish ? settings.legalHosts.uk : settings.legalHosts.main;
  // The country settles only the fallback locale: a current locale such as `en-AU` is kept even
  // for GB.
  const locale = requestContext.getCurrentLocale() ?? (isBritish ? 'en-GB' : 'en-US');
  return `${site}/${locale}/how-it-works?hide_navigation=true`;
}
