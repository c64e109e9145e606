import { type FormEvent, useState } from 'react';
import { Select } from '../controls/Choice';
import { Switch } from '../controls/Switch';
import { countryCodes, countryName } from '../countries';
import { flagNames } from '../flagNames';
import { everythingInTheShop, flagSets } from '../flagSets';
import * as flags from '../parts/flags';
import type { Section } from '../Section';
import { useCell } from '../useCell';

const places = [
  { value: '', text: 'all countries' },
  ...countryCodes.map((value) => ({ value, text: `${countryName(value)} alone` })),
];

function Content() {
  const [country, setCountry] = useState('');
  const values = { ...useCell(flags.values), ...useCell(flags.ofCountry)[country] };
  const keys = Object.keys(values).sort();
  const asked = useCell(flags.askedFor);
  return (
    <>
      <p className="hint">
        The app reads them when it starts and at each sign-in
        {asked && `, last for ${asked.email ?? 'nobody'} in ${asked.country}`}.
      </p>
      <Select label="Flags for" options={places} value={country} onChange={setCountry} />
      <div className="row">
        <button type="button" onClick={() => flags.setFlags(flagSets.shipped(), country)}>
          {country ? 'As in all countries' : 'As shipped'}
        </button>
        <button type="button" onClick={() => flags.setFlags(flagSets.newest(), country)}>
          Newest designs
        </button>
        <button type="button" onClick={() => flags.setFlags(flagSets.everything(), country)}>
          Everything on
        </button>
        <button type="button" onClick={() => flags.addFlags(flagSets.rewards(), country)}>
          Rewards on
        </button>
        <button type="button" onClick={() => flags.addFlags(everythingInTheShop, country)}>
          Everything in the shop
        </button>
      </div>
      <ul className="flags">
        {keys.map((key) => (
          <li key={key}>
            <Switch
              label={key}
              isOn={flags.isOn(values[key])}
              onChange={(next) => flags.switchFlag(key, next, country)}
            />
          </li>
        ))}
      </ul>
      <NewFlag country={country} />
      <Failing />
    </>
  );
}

function NewFlag({ country }: { country: string }) {
  const [error, setError] = useState('');

  function onSubmit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    const form = new FormData(event.currentTarget);
    const key = String(form.get('key')).trim();
    const value = String(form.get('value')).trim();
    try {
      if (value) flags.setFlag(key, JSON.parse(value), country);
      else flags.switchFlag(key, true, country);
      setError('');
      event.currentTarget.reset();
    } catch {
      setError('The value is no JSON.');
    }
  }

  return (
    <form className="row" onSubmit={onSubmit}>
      <input name="key" list="flags" aria-label="Flag" placeholder="ghost-card" required />
      <datalist id="flags">
        {flagNames.map((key) => (
          <option key={key} value={key} />
        ))}
      </datalist>
      <input name="value" aria-label="Value" placeholder='on, or {"enabled": true, "limit": 3}' />
      <button type="submit">Set</button>
      {error && <p role="alert">{error}</p>}
    </form>
  );
}

const steps = {
  configure: 'being set up',
  identify: 'learning who it is',
  allFlags: 'giving the flags',
} as const;

function Failing() {
  const failing = useCell(flags.failing);
  return (
    <fieldset className="row">
      <legend>The flag service fails at</legend>
      {(Object.keys(steps) as (keyof typeof steps)[]).map((step) => (
        <Switch
          key={step}
          label={steps[step]}
          isOn={failing.includes(step)}
          onChange={(fails) =>
            flags.failing.set(
              fails ? [...failing, step] : failing.filter((other) => other !== step),
            )
          }
        />
      ))}
    </fieldset>
  );
}

export const section: Section = { title: 'Flags', tab: 'flags', place: 70, Content, isOpen: true };
