import { cell, log } from '../cell';

// What the app reports while it runs. No list may hold a password, a PIN, a card number, a code or a token.

export interface RequestEntry {
  method: string;
  address: string;
  /** The reply's status, or why there was none. */
  status: number | string;
  milliseconds: number;
}
interface EventEntry {
  channel: string;
  name: string;
  properties?: unknown;
}
interface ErrorEntry {
  message: string;
  isFatal: boolean;
  details?: unknown;
}

interface TraceEntry {
  name: string;
  milliseconds: number;
  tags: Readonly<Record<string, unknown>>;
  counters: Readonly<Record<string, number>>;
}

export const requests = log<RequestEntry>();
/** Types of the actions that went through the store, and other breadcrumbs. */
export const actions = log<string>();
export const events = log<EventEntry>();
export const errors = log<ErrorEntry>();
/** Measurements that ended. */
export const traces = log<TraceEntry>();
/** Who and what each later report of an error names. */
export const tags = cell<Readonly<Record<string, string>>>({});
