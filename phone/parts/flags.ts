import type { FlagContext } from '../../app/platform/flagService';
import { merchantListsOfFlags } from '../../server/sites/merchants';
import { cell } from '../cell';
import { build } from './host';

type FlagValues = Readonly<Record<string, unknown>>;

/** What the flag service delivers, by key. The app has values of its own for the rest. */
export const values = cell<FlagValues>({}, 'flags.values');
/** What it delivers in single countries, over the values for all. */
export const ofCountry = cell<Readonly<Record<string, FlagValues>>>({}, 'flags.ofCountry');

export const valuesFor = (country: string): FlagValues => ({
  ...values.get(),
  ...ofCountry.get()[country],
});

/** With the local service's shops in the flags that are on and carry no list of their own. */
export function deliveredIn(country: string): FlagValues {
  const delivered = { ...valuesFor(country) };
  for (const [key, lists] of Object.entries(merchantListsOfFlags(country, build.get().service))) {
    if (isOn(delivered[key])) delivered[key] = { ...lists, ...(delivered[key] as object) };
  }
  return delivered;
}

/** Whom the app last asked for. */
export const askedFor = cell<FlagContext | null>(null);

/** Steps of the service's client that fail. */
export const failing = cell<readonly ('configure' | 'identify' | 'allFlags')[]>(
  [],
  'flags.failing',
);

/** It answers nothing. */
export const isSilent = cell(false);

/** The value of a flag that is on and carries nothing else. */
export const on = { enabled: true, logAmplitudeEvent: true };
export const allOn = (keys: readonly string[]) => Object.fromEntries(keys.map((key) => [key, on]));

export const isOn = (value: unknown): boolean =>
  typeof value === 'object' && value !== null && 'enabled' in value && value.enabled === true;

/** Without a country: for all of them. */
export function setFlags(next: FlagValues, country = '') {
  if (country) ofCountry.set({ ...ofCountry.get(), [country]: next });
  else values.set(next);
}

export function addFlags(more: FlagValues, country = '') {
  const before = country ? ofCountry.get()[country] : values.get();
  setFlags({ ...before, ...more }, country);
}

export function setFlag(key: string, value: unknown, country = '') {
  addFlags({ [key]: value }, country);
}

export function switchFlag(key: string, isWanted: boolean, country = '') {
  const before = valuesFor(country)[key];
  const fields = typeof before === 'object' ? before : on;
  setFlag(key, { ...fields, enabled: isWanted }, country);
}
