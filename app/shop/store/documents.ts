// What the store directory answers.

export interface Reference {
  type: string;
  id: string;
}

export interface Relationship {
  data?: Reference | readonly Reference[] | null;
  links?: { related?: string | null };
}

export interface Resource {
  id: string;
  type?: string;
  // biome-ignore lint/suspicious/noExplicitAny: each type of resource has attributes of its own
  attributes?: Readonly<Record<string, any>> | null;
  relationships?: Readonly<Record<string, Relationship | undefined>> | null;
}

export interface PagingLinks {
  /** The whole address of the next page; empty on the last. */
  next?: string | null;
}

export interface DirectoryDocument {
  data?: Resource | readonly Resource[] | null;
  included?: readonly Resource[] | null;
  links?: PagingLinks | null;
  meta?: { total?: number };
}

const listOf = (resources: DirectoryDocument['data']) => (resources ? [resources].flat() : []);

export const resourcesOf = (document?: DirectoryDocument) => listOf(document?.data);
export const includedIn = (document?: DirectoryDocument) => listOf(document?.included);

export const byId = <Item extends { id: string }>(items: readonly Item[]): Record<string, Item> =>
  Object.fromEntries(items.map((item) => [item.id, item]));
