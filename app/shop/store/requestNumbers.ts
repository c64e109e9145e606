import type { Keyed } from './records';

// Answers come in any order. Each request carries a running number, and each list remembers that of its answer.

export interface Numbered {
  /** An answer without one counts as the newest. */
  requestNumber?: number;
}

/** By list, the number of the request whose answer it shows. */
export type ShownAnswers = Keyed<number>;

let count = 0;
export const nextRequestNumber = () => ++count;

export const isOvertaken = (shown: ShownAnswers, list: string, { requestNumber }: Numbered) =>
  requestNumber !== undefined && requestNumber < (shown[list] ?? 0);

export const withAnswer = (shown: ShownAnswers, list: string, { requestNumber }: Numbered) =>
  requestNumber === undefined ? shown : { ...shown, [list]: requestNumber };

export const FULL_SEARCH = 'search';
export const AUTOCOMPLETE = 'autocomplete';
export const listOfCategory = (id: string) => `category ${id}`;
