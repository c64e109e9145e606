/*
 * Sets who looks at the components: their country, their language, and whether they are signed in
 * or signing in. Each control shows a shared cell and writes straight back to it, so whatever
 * subscribes to the cell follows the choice.
 */
import { Choice } from '../../../phone/controls/Choice';
import { CellSwitch } from '../../../phone/controls/Switch';
import { useCell } from '../../../phone/useCell';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '../../base/constants/regions';
import type { CountryCode } from '../../base/settings';
import { country, isSignedIn, isSigningIn, locale } from './consumer';

const named = <T extends string>(values: readonly T[]) =>
  values.map((value) => ({ value, text: value }));

const countries = named(Object.keys(DEFAULT_LANGUAGE_BY_COUNTRY_CODE) as CountryCode[]);
/**
 * French for Canada is added by hand, since the record holds one language for each country.
 */
const locales = named([...Object.values(DEFAULT_LANGUAGE_BY_COUNTRY_CODE), 'fr-CA']);

/** What components read from the store. */
export const ConsumerFields = () => (
  <>
    <Choice label="Country" options={countries} value={useCell(country)} onChange={country.set} />
    <Choice label="Language" options={locales} value={useCell(locale)} onChange={locale.set} />
    <div className="row">
      <CellSwitch label="Signed in" cell={isSignedIn} />
      <CellSwitch label="Signing in" cell={isSigningIn} />
    </div>
    <p className="hint">The section “Flags” counts at once.</p>
  </>
);
