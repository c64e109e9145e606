import dayjs from 'dayjs';

// How reducers turn replies into state: records keyed by their ids, with dates and amounts in place of texts.
// The types a caller names tell what its reply holds once converted.

type Fields = Readonly<Record<string, unknown>>;
type Keyed<Item> = Readonly<Record<string, Item>>;

const dateFields = new Set([
  'createdAt',
  'completedAt',
  'expiresAt',
  'dob',
  'dueDate',
  'created',
  'orderDate',
]);

/** A list of a reply, which the store may keep by position: "0", "1" … Read it with `inOrder`. */
export type ByPosition<Item> = Readonly<Record<number, Item>>;

export const inOrder = <Item>(list?: ByPosition<Item> | null): Item[] => Object.values(list ?? {});

/** Records that were lists, keyed by position now. They are replaced whole, never entry by entry. */
const lists = new WeakSet<object>();

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !dayjs.isDayjs(value);

function convertField(name: string, value: unknown): unknown {
  if (isRecord(value)) return convert(value);
  if (!value) return value;
  if (dateFields.has(name)) return dayjs(value as string);
  return name === 'amount' ? Number.parseFloat(String(value)) : value;
}

function convert(source: Fields): Fields {
  // A plain loop: a reply of thousands of locations comes through here at once.
  const converted: Record<string, unknown> = {};
  for (const name of Object.keys(source)) {
    if (name !== '__proto__') converted[name] = convertField(name, source[name]);
  }
  if (Array.isArray(source) || lists.has(source)) lists.add(converted);
  return converted;
}

function merge(stored: unknown, received: unknown): unknown {
  if (received === undefined) return stored;
  if (!isRecord(received) || !isRecord(stored)) return received;
  if (lists.has(received)) return Object.keys(received).length > 0 ? received : stored;
  const merged: Record<string, unknown> = { ...stored };
  for (const name of Object.keys(received)) merged[name] = merge(stored[name], received[name]);
  return merged;
}

/** The records of a reply: a list, a single one or nothing. */
const recordsOf = (reply: unknown): Fields[] => [reply].flat().filter(isRecord);

export const scanAndConvertFields = <Result = Fields>(reply: unknown) =>
  (isRecord(reply) ? convert(reply) : {}) as Result;

export const singleObjectFromSingleResponse = scanAndConvertFields;

export const stateFromSingleResponse = <Item = Fields>(reply: unknown, idField = 'id') =>
  stateFromResponse<Item>(reply, {}, idField).items;

/** Spread into the slice: what `current` holds, with the reply's items merged in by their ids. */
export function stateFromResponse<Item = Fields, Slice extends string = 'items'>(
  reply: unknown,
  current: Keyed<Item> = {},
  idField = 'id',
  sliceField = 'items' as Slice,
  mapping: (item: Fields) => unknown = (item) => item,
  furtherItems: readonly unknown[] = [],
) {
  const items = recordsOf(recordsOf([reply, furtherItems].flat()).map(mapping));
  const received = convert(Object.fromEntries(items.map((item) => [item[idField], item])));
  return { [sliceField]: merge(current, received) } as Record<Slice, Keyed<Item>>;
}

/** Spread into the slice: the ids in the reply's order, after those that are there when `append` is set. */
export function fetchedIdsFromResponse<Id = string>(
  reply: unknown,
  current: readonly Id[] = [],
  append = false,
): { fetchedIds: readonly Id[] } {
  const ids = recordsOf(reply).map((item) => item.id as Id);
  return { fetchedIds: append ? [...new Set([...current, ...ids])] : ids };
}

export const listFromState = <Item>(items: Keyed<Item>, ids: readonly (string | number)[]) =>
  ids.map((id) => items[id]);
