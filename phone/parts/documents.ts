/*
 * Keeps document collections in one cell and edits the pull request builds among them. Adding and
 * removing both go through `setBuilds`, which writes a new object and carries the other
 * collections over.
 */
import type { StoredDocument } from '../../app/platform/documents';
import { cell } from '../cell';

const buildOf = (id: string, pullrequestTitle: string): StoredDocument => ({
  id,
  fields: {
    pullrequestTitle,
    iosCodepushDeploymentKey: `ios-${id}`,
    androidCodepushDeploymentKey: `android-${id}`,
  },
});

/** The document store in the cloud, by collection. */
export const collections = cell<Readonly<Record<string, readonly StoredDocument[]>>>(
  {
    codepushPullrequests: [
      buildOf('101', 'Show overdue instalments first'),
      buildOf('99', 'Keep the due days apart'),
      buildOf('1000', 'A larger barcode'),
    ],
  },
  'documents.collections',
);
export const isFailing = cell(false, 'documents.isFailing');

/** Those of pull requests. */
export const builds = () => collections.get().codepushPullrequests ?? [];

export const addBuild = (id: string, title: string) => setBuilds(id, buildOf(id, title));
export const removeBuild = (id: string) => setBuilds(id);

/**
 * An added build replaces the one with its id and moves to the end: adding '99' to 101, 99, 1000
 * gives 101, 1000, 99. With nothing to add it only removes.
 */
function setBuilds(withoutId: string, ...added: StoredDocument[]) {
  const kept = builds().filter(({ id }) => id !== withoutId);
  collections.set({ ...collections.get(), codepushPullrequests: [...kept, ...added] });
}
