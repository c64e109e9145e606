import type { StyleProp, TextStyle } from 'react-native';
import { atoms, palette } from '../theme/theme';
import { calls as callLog, type Entries, type Entry, enter, entries } from './shown';

/** How a property of a component is set by hand. */
export interface Field<T> {
  /** What is written into the panel; a list offers its names. Nothing: the property stays as it is. */
  control?: 'text' | 'number' | 'switch' | readonly string[];
  initial: Entry;
  /** What the component gets. */
  read(entry: Entry, property: string): T;
}

const absentIfEmpty = (entry: Entry) => (entry === '' ? undefined : String(entry));

/** Without a sample the property is absent until something is typed. */
export function text(): Field<string | undefined>;
export function text(sample: string): Field<string>;
export function text(sample?: string): Field<string | undefined> {
  return {
    control: 'text',
    initial: sample ?? '',
    read: sample === undefined ? absentIfEmpty : String,
  };
}

export function number(): Field<number | undefined>;
export function number(sample: number): Field<number>;
export function number(sample?: number): Field<number | undefined> {
  return {
    control: 'number',
    initial: String(sample ?? ''),
    read: (entry) => (entry === '' ? sample : Number(entry)),
  };
}

export const yesNo = (sample = false): Field<boolean> => ({
  control: 'switch',
  initial: sample,
  read: Boolean,
});

/** The first one is the sample. A record names what has no short name of its own. */
export function oneOf<const T>(choices: readonly T[] | Readonly<Record<string, T>>): Field<T> {
  const named = Array.isArray(choices)
    ? new Map(choices.map((choice: T) => [String(choice), choice]))
    : new Map(Object.entries(choices as Record<string, T>));
  const names = [...named.keys()];
  return {
    control: names,
    initial: names[0] ?? '',
    read: (entry) => named.get(String(entry)) as T,
  };
}

/** A colour of the palette. Without a sample the component chooses. */
export const colour = (sample?: keyof typeof palette) =>
  oneOf<string | undefined>({ [sample ?? 'its own']: sample && palette[sample], ...palette });

/** Names of atoms, with blanks between them: "bg_primary pa3". */
export const atomNames = (sample = ''): Field<StyleProp<TextStyle>> => ({
  control: 'text',
  initial: sample,
  read: (entry) =>
    String(entry)
      .split(' ')
      .map((name) => Object.entries(atoms).find(([known]) => known === name)?.[1]),
});

export const always = <const T>(value: T): Field<T> => ({ initial: '', read: () => value });

/** Lists each call. What `change` makes of it goes into the fields: a typed text comes back to the component. */
export function calls<Inputs extends unknown[]>(
  change?: (...inputs: Inputs) => Entries | undefined,
): Field<(...inputs: Inputs) => void> {
  let handler: ((...inputs: Inputs) => void) | undefined;
  return {
    initial: '',
    read(_, property) {
      handler ??= (...inputs) => {
        callLog.add(`${property}(${inputs.map(tell).join(', ')})`);
        const changed = change?.(...inputs);
        if (changed) enter(changed);
      };
      return handler;
    },
  };
}

/** The component does without the function when the panel says so. */
export function mayCall<Inputs extends unknown[]>(
  change?: (...inputs: Inputs) => Entries | undefined,
): Field<((...inputs: Inputs) => void) | undefined> {
  const { read } = calls(change);
  return {
    control: 'switch',
    initial: true,
    read: (entry, property) => (entry ? read(entry, property) : undefined),
  };
}

/** For a press that switches the property over. */
export const toggles = (property: string) =>
  calls(() => ({ [property]: !entries.get()[property] }));

function tell(input: unknown) {
  if (typeof input !== 'object' || input === null) return JSON.stringify(input);
  return 'nativeEvent' in input ? 'event' : JSON.stringify(input);
}
