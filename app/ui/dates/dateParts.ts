import { readShortDate } from '../format/readShortDate';

export type DatePart = 'day' | 'month' | 'year';
type DateParts = Record<DatePart, string>;

export const lengthOf: Record<DatePart, number> = { day: 2, month: 2, year: 4 };

/** In the order in which they stand on the screen. */
export function partsShown(isMonthFirst: boolean, hideDay: boolean): DatePart[] {
  if (hideDay) return ['month', 'year'];
  return isMonthFirst ? ['month', 'day', 'year'] : ['day', 'month', 'year'];
}

export function readParts(value: string | null | undefined, hideDay: boolean): DateParts {
  const [day = '', month = '', year = ''] = value?.split('/') ?? [];
  return { day: hideDay ? '01' : day, month, year };
}

/** The day comes first, whatever the order on the screen. */
export const writeParts = ({ day, month, year }: DateParts) => `${day}/${month}/${year}`;

const impossible: Record<DatePart, RegExp> = {
  day: /\D|^3[2-9]$/,
  month: /\D|^[1-9][3-9]$/,
  year: /\D/,
};
export const isImpossible = (part: DatePart, text: string) => impossible[part].test(text);

const complete: Partial<Record<DatePart, RegExp>> = { day: /^[4-9]$/, month: /^[2-9]$/ };
/** A digit that no second one can follow gets a zero before it. */
export const pad = (part: DatePart, text: string) =>
  complete[part]?.test(text) ? `0${text}` : text;

export const isDate = (value: string) =>
  /^\d{2}\/\d{2}\/\d{4}$/.test(value) && readShortDate(value) !== null;
