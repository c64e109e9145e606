/*
 * Offers sample data that fits the phone's first language and types it into the app's sign-up or
 * address search. The samples come from the local service, and the two fill-in functions report
 * whether they found a place to type. `tell` turns that answer into the note below the button.
 */
import { useState } from 'react';
import { countryCodes } from '../countries';
import { fillInAddressSearch, fillInSignUp } from '../fillInLogin';
import { languages } from '../parts/device';
import type { Section } from '../Section';
import { useControl } from '../service';
import { useCell } from '../useCell';

function Content() {
  const samples = useControl('signUpSamples');
  // An empty list of languages gives '' here, so the `endsWith` below still has a string to work
  // on.
  const [language = ''] = useCell(languages);
  const [note, setNote] = useState('');
  if (!samples) return <p className="hint">The local service does not answer.</p>;
  // The end of the language tag decides the country: 'en-AU' picks AU. A language that ends with
  // none of the codes falls back to AU as well.
  const sample = samples[countryCodes.find((code) => language.endsWith(code)) ?? 'AU'];
  // Success empties the note, which brings back the standing hint about the address search. A
  // failure names the screen to open, as in "Open the sign-up in the phone first."
  const tell = (isFilledIn: boolean, what: string) =>
    setNote(isFilledIn ? '' : `Open ${what} in the phone first.`);

  return (
    <>
      <p className="hint">
        Nobody has <code>{sample.email}</code> or <code>{sample.mobile}</code> yet.
      </p>
      <div className="row">
        <button type="button" onClick={() => tell(fillInSignUp(sample), 'the sign-up')}>
          Fill in the sign-up
        </button>
      </div>
      <p className="hint" role="status">
        {note || 'The address search knows these. A press types one in.'}
      </p>
      <div className="row">
        {sample.addresses.map((address) => (
          <button
            type="button"
            key={address}
            onClick={() => tell(fillInAddressSearch(address), 'an address search')}
          >
            {address}
          </button>
        ))}
      </div>
    </>
  );
}

export const section: Section = { title: 'Sign-up', tab: 'service', place: 13, Content };
