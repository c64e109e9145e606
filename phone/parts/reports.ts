import { log } from '../cell';

// What the app reports while it runs. No list may hold a password, a PIN, a card number, a code or a token.

export interface RequestEntry {
  method: string;
  address: string;
  /** The reply's status, or why there was none. */
  status: number | string;
  milliseconds: number;
}
export interface EventEntry {
  channel: string;
  name: string;
  properties?: unknown;
}
export interface ErrorEntry {
  message: string;
  isFatal: boolean;
  details?: unknown;
}

export const requests = log<RequestEntry>();
/** Types of the actions that went through the store, and other breadcrumbs. */
export const actions = log<string>();
export const events = log<EventEntry>();
export const errors = log<ErrorEntry>();
