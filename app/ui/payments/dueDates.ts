import dayjs, { type Dayjs } from 'dayjs';
import { now } from '../../platform/clock';

/** A date value or an ISO text; one with a day alone is a local day. */
export type DueDate = Dayjs | string | null | undefined;

/** Nothing for what is no date. */
export function readDueDate(value: DueDate) {
  const date = dayjs(value || null);
  return date.isValid() ? date : undefined;
}

/** Also for who is a day ahead of the service's calendar or behind it: instalments are weeks apart. */
export const isToday = (date?: Dayjs) =>
  Math.abs(date?.diff(dayjs(now()).startOf('day'), 'day') ?? 2) < 2;
