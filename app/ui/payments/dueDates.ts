import dayjs, { type Dayjs } from 'dayjs';
import { now } from '../../platform/clock';

/** A date value or an ISO text; one with a day alone is a local day. */
export type DueDate = Dayjs | string | null | undefined;

/** Nothing for what is no date. */
export function readDueDate(value: DueDate) {
  const date = dayjs(value || null);
  return date.isValid() ? date : undefined;
}

/**
 * Whether it is the instalment taken at a purchase of this moment. The service's calendar may be a day ahead of the
 * phone's or behind it, and the next instalment is weeks away. An order's own instalments may well fall due tomorrow.
 */
export const isTakenNow = (date?: Dayjs) =>
  date !== undefined && Math.abs(date.startOf('day').diff(dayjs(now()).startOf('day'), 'day')) < 2;
