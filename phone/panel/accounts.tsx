/*
 * Lists the service's accounts as buttons, sorted by the phone's first language, and a press hands
 * the account to fillInLogin. Whether that worked decides the note, which then takes the place of
 * the first hint. The order is worked out at each render from a copy, so a change of language
 * moves the accounts at once and leaves the service's list as it was.
 */
import { useState } from 'react';
import type { ListedAccount } from '../../server/control';
import { fillInLogin } from '../fillInLogin';
import { languages } from '../parts/device';
import type { Section } from '../Section';
import { useControl } from '../service';
import { useCell } from '../useCell';

function Content() {
  const accounts = useControl('accounts');
  const [language = ''] = useCell(languages);
  const [note, setNote] = useState('');
  // Has to stay below the hooks: React needs the same ones in the same order at each render.
  if (!accounts) return <p className="hint">The local service does not answer.</p>;
  return (
    <>
      <p className="hint" role="status">
        {note || 'A press fills in the login that is open in the phone.'}
      </p>
      <ul className="accounts">
        {accounts.toSorted(byUse(language)).map((account) => (
          <li key={account.id}>
            <button
              type="button"
              onClick={() =>
                setNote(
                  fillInLogin(account)
                    ? `${account.email} is filled in.`
                    : 'Open the login in the phone first.',
                )
              }
            >
              <span className="country">{account.countryCode}</span>
              <span>{account.email}</span>
              <span className="hint">{account.about}</span>
            </button>
          </li>
        ))}
      </ul>
      <p className="hint">
        They share the password <code>{accounts[0]?.password}</code>
      </p>
    </>
  );
}

/** Those of the phone's country first, and above them the one to begin with: it can buy and has orders to pay. */
function byUse(language: string) {
  // With en-GB, a GB account with the regular address gets 2, another GB account 1 and one from
  // elsewhere 0. The higher number goes first; equal ones keep the service's order, because
  // toSorted is stable.
  const use = ({ countryCode, email }: ListedAccount) =>
    language.endsWith(countryCode) ? 1 + Number(email === 'regular@example.com') : 0;
  return (a: ListedAccount, b: ListedAccount) => use(b) - use(a);
}

export const section: Section = {
  title: 'Accounts',
  tab: 'service',
  place: 12,
  Content,
  isOpen: true,
};
