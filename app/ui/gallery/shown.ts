import { cell, log } from '../../../phone/cell';

/** What a field of the panel holds. The component gets what the field makes of it. */
export type Entry = string | boolean;
export type Entries = Readonly<Record<string, Entry>>;

/** The fields of the component that is shown, by property. */
export const entries = cell<Entries>({});
/** What it stands on: some components are not made for white. */
export const ground = cell<'white' | 'black' | 'primary'>('white');
/** What the component called. */
export const calls = log<string>();

export const enter = (changed: Entries) => entries.set({ ...entries.get(), ...changed });

export function begin(initial: Entries) {
  entries.set(initial);
  calls.set([]);
}
