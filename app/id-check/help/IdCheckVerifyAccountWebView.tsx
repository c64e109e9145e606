/*
 * Opens a help article as a legal document, at an address chosen by country.
 */
import type { ScreenProps } from '../../base/navigation/table';
import { settings } from '../../base/settings';
import { LegalDocument } from '../../i18n/legal/LegalDocument';

const article = 'articles/360001114266-How-can-I-verify-my-account-';
const locales: Partial<Record<string, string>> = { AU: 'en-au', NZ: 'en-nz' };

/**
 * AU gives a path with `/hc/en-au/`, NZ one with `/hc/en-nz/`; any other country has no locale and
 * gets null.
 */
function getArticleURL(countryCode: string) {
  const locale = locales[countryCode];
  return locale ? `${settings.legalHosts.help}/hc/${locale}/${article}` : null;
}

export const IdCheckVerifyAccountWebView = ({ modal }: ScreenProps & { modal?: boolean }) => (
  <LegalDocument getURL={getArticleURL} modal={modal} />
);
