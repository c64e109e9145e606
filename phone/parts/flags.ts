import type { FlagContext } from '../../app/platform/flagService';
import { cell } from '../cell';

type FlagValues = Readonly<Record<string, unknown>>;

/** What the flag service delivers, by key. The app has values of its own for the rest. */
export const values = cell<FlagValues>({}, 'flags.values');
/** What it delivers in single countries, over the values for all. */
export const ofCountry = cell<Readonly<Record<string, FlagValues>>>({}, 'flags.ofCountry');

export const valuesFor = (country: string): FlagValues => ({
  ...values.get(),
  ...ofCountry.get()[country],
});

/** Whom the app last asked for. */
export const askedFor = cell<FlagContext | null>(null);

/** Steps of the service's client that fail. */
export const failing = cell<readonly ('configure' | 'identify' | 'allFlags')[]>(
  [],
  'flags.failing',
);

const on = { enabled: true, logAmplitudeEvent: true };

/** The newer one of each pair of designs. */
const newestDesigns = [
  'IDV-flow-v2-in-store',
  'app-ia-v2-enabled',
  'navigation-v-3',
  'order-redesign-v1',
  'payments-redesign-v1',
  'profile-redesign-v2',
  'profile-screens-redesign-v1',
  'registration-redesign-v1',
  'settings-marketing-redesign',
  'show-bottom-tab-labels',
];

export const sets: Readonly<Record<'shipped' | 'newest', FlagValues>> = {
  shipped: {},
  newest: Object.fromEntries(newestDesigns.map((key) => [key, on])),
};

export const isOn = (value: unknown): boolean =>
  typeof value === 'object' && value !== null && 'enabled' in value && value.enabled === true;

/** Without a country: for all of them. */
export function setFlags(next: FlagValues, country = '') {
  if (country) ofCountry.set({ ...ofCountry.get(), [country]: next });
  else values.set(next);
}

export function setFlag(key: string, value: unknown, country = '') {
  const before = country ? ofCountry.get()[country] : values.get();
  setFlags({ ...before, [key]: value }, country);
}

export function switchFlag(key: string, isWanted: boolean, country = '') {
  const before = valuesFor(country)[key];
  const fields = typeof before === 'object' ? before : on;
  setFlag(key, { ...fields, enabled: isWanted }, country);
}
