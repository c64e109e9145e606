import { useEffect, useState } from 'react';
import { type IdentityCase, identityCases } from '../../server/identity/cases';
import type { DocumentHolder, ShownIdentity } from '../../server/identity/controlRoutes';
import { Select } from '../controls/Choice';
import type { Section } from '../Section';
import { keepAsking, localService, useControl } from '../service';
import './identity.css';

function Content() {
  const accounts = useControl('accounts')?.filter(({ countryCode }) =>
    ['AU', 'NZ', 'GB'].includes(countryCode),
  );
  const [chosen, setChosen] = useState<string>();
  if (!accounts) return <p className="hint">The local service does not answer.</p>;
  const email =
    chosen ?? (accounts.find(({ sessions }) => sessions.length) ?? accounts[0])?.email ?? '';
  return (
    <>
      <Select
        label="Identity of"
        options={accounts.map((each) => ({ value: each.email, text: each.email }))}
        value={email}
        onChange={setChosen}
      />
      <Identity key={email} email={email} />
    </>
  );
}

function Identity({ email }: { email: string }) {
  const [identity, setIdentity] = useState<ShownIdentity | null>();
  const show = (reply: Promise<ShownIdentity>) => reply.then(setIdentity, () => setIdentity(null));
  useEffect(() => {
    const ask = () =>
      localService()
        .identity(email)
        .then(setIdentity, () => setIdentity(null));
    return keepAsking(ask);
  }, [email]);

  if (!identity)
    return identity === null && <p className="hint">This account has no profile yet.</p>;
  const { status, capture, person, other } = identity;
  const { line1, suburb, state, postcode } = person.address;
  return (
    <>
      <p className="hint" role="status">
        The service holds {status}. The app learns of a change when it next signs in or starts a
        check.
      </p>
      <fieldset className="row">
        <legend>Begin anew as</legend>
        {Object.entries(identityCases).map(([name, text]) => (
          <button
            type="button"
            key={name}
            onClick={() => show(localService().setIdentity(email, name as IdentityCase))}
          >
            {text}
          </button>
        ))}
      </fieldset>
      <fieldset className="row" disabled={capture !== 'CHECK_SUBMITTED'}>
        <legend>The photographed document</legend>
        <button type="button" onClick={() => show(localService().judgeCapture(email, true))}>
          Passes
        </button>
        <button type="button" onClick={() => show(localService().judgeCapture(email, false))}>
          Is refused
        </button>
      </fieldset>
      <p className="hint">In the records at {[line1, suburb, state, postcode].join(', ')}</p>
      <div className="identity-cards">
        {documentsOf(identity).map((document) => (
          <Card key={document.title} {...document} />
        ))}
        {other && <Card {...licenceOf(other)} title="Somebody else’s licence" />}
      </div>
    </>
  );
}

interface Document {
  title: string;
  lines: Record<string, string | undefined>;
}

const day = (iso: string) => iso.split('-').reverse().join('/');

const holder = ({ person: { name, dob } }: DocumentHolder) => ({
  Name: [name.givenNames, name.otherGivenNames, name.surname].filter(Boolean).join(' '),
  Born: day(dob),
});

function licenceOf(of: DocumentHolder): Document {
  const { state, number, version } = of.papers.licence;
  return {
    title: 'Driver licence',
    lines: { ...holder(of), State: state, Number: number, Version: version },
  };
}

function documentsOf(of: DocumentHolder): Document[] {
  const { medicare, passport } = of.papers;
  const card = medicare && {
    title: `Medicare, ${medicare.colour.toLowerCase()}`,
    lines: {
      ...holder(of),
      Number: medicare.number,
      Reference: medicare.reference,
      'Valid to': day(medicare.expiryDate).slice(3),
    },
  };
  return [
    licenceOf(of),
    ...(card ? [card] : []),
    {
      title: `Passport, ${passport.countryCode}`,
      lines: { ...holder(of), Number: passport.number, Expires: day(passport.expiryDate) },
    },
  ];
}

const Card = ({ title, lines }: Document) => (
  <figure>
    <figcaption>{title}</figcaption>
    <dl>
      {Object.entries(lines).map(
        ([name, value]) =>
          value && (
            <div key={name}>
              <dt>{name}</dt>
              <dd>{value}</dd>
            </div>
          ),
      )}
    </dl>
  </figure>
);

export const section: Section = { title: 'Identity', tab: 'service', place: 40, Content };
