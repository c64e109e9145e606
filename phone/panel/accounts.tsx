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
  if (!accounts) return <p className="hint">The local service does not answer.</p>;
  return (
    <>
      <p className="hint" role="status">
        {note || 'A press fills in the login that is open in the phone.'}
      </p>
      <ul className="accounts">
        {accounts.toSorted(livesThere(language)).map((account) => (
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

/** Those of the phone's country first. */
const livesThere = (language: string) => (a: ListedAccount, b: ListedAccount) =>
  Number(language.endsWith(b.countryCode)) - Number(language.endsWith(a.countryCode));

export const section: Section = {
  title: 'Accounts',
  tab: 'service',
  place: 12,
  Content,
  isOpen: true,
};
