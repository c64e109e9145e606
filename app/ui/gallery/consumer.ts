import { cell } from '../../../phone/cell';
import type { CountryCode } from '../../base/settings';
import { setLocale } from '../../i18n/translator';

// Who looks at the components. All of it outlives a restart.

export const country = cell<CountryCode>('AU', 'gallery.country');
export const locale = cell('en-AU', 'gallery.locale');
export const isSignedIn = cell(true, 'gallery.isSignedIn');
export const isSigningIn = cell(false, 'gallery.isSigningIn');

setLocale(locale.get());
locale.subscribe(() => setLocale(locale.get()));
