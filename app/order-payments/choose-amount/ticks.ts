import dayjs, { type Dayjs } from 'dayjs';
import { sumOf } from '../../base/cents';
import type { PaymentScheduleRecord } from '../../orders/store/records';
import { now } from '../../platform/clock';

/** The unpaid ones, the earliest first. */
export type Instalments = readonly PaymentScheduleRecord[];
/** One for each of them. */
export type Ticks = readonly boolean[];

/** Ticks hold for the same instalments alone, with the same amounts. */
export const keyOf = (instalments: Instalments) =>
  instalments.map(({ id, summary }) => `${id} ${summary.owed.amount}`).join();

/** Whole days of 24 hours, not days of the calendar. No number without a date. */
const daysSince = (dueDate?: Dayjs | null) =>
  dueDate ? dayjs(now()).diff(dueDate, 'day') : Number.NaN;

/** Less than 24 hours away, in either direction. */
export const isDueToday = (dueDate?: Dayjs | null) => daysSince(dueDate) === 0;
const isDueLater = (dueDate?: Dayjs | null) => daysSince(dueDate) < 0;

/** All that is late or due by now: whoever pays it owes nothing until the next one. */
export function getDefaultInstallmentSelection(instalments: Instalments): Ticks {
  const due = instalments.map(({ dueDate, overdue }) => Boolean(overdue) || isDueToday(dueDate));
  return due.includes(true) ? due : instalments.map(({ nextDue }) => Boolean(nextDue));
}

const hasNoGap = (ticks: Ticks, last: number) => ticks.slice(0, last).every(Boolean);

/** In the older design: only an instalment still to come needs all before it. */
export function isValidInstallmentSelection(instalments: Instalments, ticks: Ticks) {
  const last = ticks.lastIndexOf(true);
  return last >= 0 && (!isDueLater(instalments[last]?.dueDate) || hasNoGap(ticks, last));
}

/** In the redesign one that is due today needs them too, unless it follows an overdue one. */
export function isValidInstallmentSelectionNew(instalments: Instalments, ticks: Ticks) {
  const last = ticks.lastIndexOf(true);
  const needsAll = isDueToday(instalments[last]?.dueDate) && !instalments[last - 1]?.overdue;
  return isValidInstallmentSelection(instalments, ticks) && (!needsAll || hasNoGap(ticks, last));
}

export const ticked = (instalments: Instalments, ticks: Ticks) =>
  instalments.filter((_, place) => ticks[place]);

export const getSelectedInstallmentsTotal = (instalments: Instalments, ticks: Ticks) =>
  sumOf(ticked(instalments, ticks).map(({ summary }) => summary.owed.amount));

export const flipped = (ticks: Ticks, place: number) =>
  ticks.map((isTicked, other) => (other === place ? !isTicked : isTicked));
