import type { ComponentType } from 'react';
import type { Field } from './fields';
import type { Entries } from './shown';

interface Hanging {
  /** It fills the page, or lies over it on a route of its own. */
  place?: 'page' | 'sheet';
}

/** A kit component in the gallery. Each `*.gallery.tsx` file exports one under this name. */
export interface Exhibit extends Hanging {
  Component: ComponentType<Record<string, unknown>>;
  fields: Readonly<Record<string, Field<unknown>>>;
}

type Fields<Properties> = { [Name in keyof Properties]: Field<Properties[Name]> };

/** A component with a field and a sample for each of its properties. */
export const show = <Properties extends object>(
  Component: ComponentType<Properties>,
  fields: NoInfer<Fields<Properties>>,
  hanging?: Hanging,
): Exhibit => ({
  ...hanging,
  Component: Component as Exhibit['Component'],
  fields: fields as Exhibit['fields'],
});

export const initialEntries = ({ fields }: Exhibit): Entries =>
  Object.fromEntries(Object.entries(fields).map(([name, { initial }]) => [name, initial]));

/** What the component gets for what stands in the fields. */
export const propertiesOf = ({ fields }: Exhibit, entries: Entries) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, field]) => [
      name,
      field.read(entries[name] ?? field.initial, name),
    ]),
  );
