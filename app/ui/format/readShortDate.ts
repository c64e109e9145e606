import dayjs, { type Dayjs } from 'dayjs';

/**
 * A day as people type it, "DD/MM/YYYY" or "5/3/2024"; null when there is no such day.
 * The date library itself would take the 31st of February for the 2nd of March.
 */
export function readShortDate(text: string): Dayjs | null {
  const [, day, month, year] = /^\s*(\d{1,2})\D(\d{1,2})\D(\d{4})\s*$/.exec(text) ?? [];
  if (!day || !month || !year) return null;
  const date = dayjs(`${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`);
  const isThatDay =
    date.date() === Number(day) &&
    date.month() + 1 === Number(month) &&
    date.year() === Number(year);
  return isThatDay ? date : null;
}
