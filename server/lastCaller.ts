import { findAccount } from './accounts';
import type { Data } from './Data';
import { receivedRequests } from './receivedRequests';

/** The account whose app last asked for something while signed in. */
export function lastCaller(data: Data) {
  const email = data.get(receivedRequests).findLast((request) => request.email)?.email;
  return findAccount(data, email ?? '');
}
