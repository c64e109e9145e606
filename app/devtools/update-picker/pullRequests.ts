import { isIOS } from '../../base/platformHelpers';
import type { StoredDocument } from '../../platform/documents';

export interface PullRequest {
  id: string;
  title: string;
  /** Of the update that was built for this platform. */
  deploymentKey?: string;
}

const keyField = isIOS ? 'iosCodepushDeploymentKey' : 'androidCodepushDeploymentKey';

const text = (value: unknown) => (value == null ? undefined : String(value));

/** Those that the search finds, the newest first, and those without a number last. */
export const findPullRequests = (documents: readonly StoredDocument[], search: string) =>
  documents
    .map(
      ({ id, fields }): PullRequest => ({
        id: text(fields.id) ?? id,
        title: text(fields.pullrequestTitle) ?? '',
        deploymentKey: text(fields[keyField]),
      }),
    )
    .filter(
      ({ id, title }) => id.includes(search) || title.toLowerCase().includes(search.toLowerCase()),
    )
    .sort((one, other) => numberOf(other) - numberOf(one));

const numberOf = ({ id }: PullRequest) => (/^\d+$/.test(id) ? Number(id) : -1);
