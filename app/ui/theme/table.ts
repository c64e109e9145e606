/** A record with one entry for each value. */
export const table = <Value, Name extends string, Entry>(
  values: readonly Value[],
  name: (value: Value) => Name,
  entry: (value: Value) => Entry,
) => Object.fromEntries(values.map((value) => [name(value), entry(value)])) as Record<Name, Entry>;
