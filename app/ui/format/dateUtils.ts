import dayjs, { type Dayjs } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { t } from '../../i18n/translator';
import { now } from '../../platform/clock';
import { readShortDate } from './readShortDate';

dayjs.extend(relativeTime);

/** A date value, a platform date, milliseconds since 1970 or an ISO text. A text with a day alone is a local day. */
type Readable = Dayjs | Date | number | string | null | undefined;
type MaybeCountry = string | null | undefined;

const INVALID_DATE = 'Invalid date';
const LONG = 'DD MMMM YYYY';
const LONG_US = 'MMMM DD YYYY';

// The library takes a missing value for this moment.
const read = (value: Readable) => dayjs(value ?? null);

const write = (date: Dayjs | null, format: string) =>
  date?.isValid() ? date.format(format) : INVALID_DATE;

const writeDateValue = (value: unknown, format: string) =>
  dayjs.isDayjs(value) ? write(value, format) : '';

const writeShortDate = (text: string, format: string) =>
  text ? write(readShortDate(text), format) : '';

/** Month names are English for every country; only the United States put the month first. */
export const dateUtils = {
  /** The empty text for what is no date. */
  formatAs(value: Readable, format = LONG) {
    const date = read(value);
    return date.isValid() ? date.format(format) : '';
  },

  // These take date values only, and give the empty text for anything else.
  formatAsDate: (date: unknown) => writeDateValue(date, LONG),
  formatAsOrderDate: (date: unknown) => writeDateValue(date, LONG),
  formatAsLongDate: (date: unknown) => writeDateValue(date, LONG_US),
  formatAsOrderDateFull: (date: unknown, countryCode?: MaybeCountry) =>
    writeDateValue(date, countryCode === 'US' ? 'ddd, MMMM DD' : 'ddd, DD MMMM'),

  /** From "DD/MM/YYYY"; the empty text when there is no such day. */
  formatAsPreferredDateByCountry(shortDate: string, countryCode?: MaybeCountry) {
    return readShortDate(shortDate)?.format(countryCode === 'US' ? LONG_US : LONG) ?? '';
  },

  convertUnixToShort: (value: Readable) => (value ? write(read(value), 'DD/MM/YYYY') : ''),
  convertShortToIso: (shortDate: string) => writeShortDate(shortDate, 'YYYY-MM-DD'),
  convertShortToTLFormat: (shortDate: string) => writeShortDate(shortDate, LONG),
  convertShortToTLLongFormat: (shortDate: string) => writeShortDate(shortDate, LONG_US),

  /** When an instalment is due whose first one is charged as the goods ship. */
  convertChargeAtShipInstallmentDateToText(instalment: number, paymentUpFront = false) {
    if (![1, 2, 3, 4].includes(instalment)) return undefined;
    const kind = paymentUpFront ? '' : 'Npuf';
    return t(`orders.paymentSchedule.chargeAtShip.installmentDueDate${kind}${instalment}`);
  },

  /** "2 days ago" */
  formatAsRelativeTime(value: Readable) {
    const date = read(value);
    return date.isValid() ? `${date.from(now(), true)} ago` : '';
  },

  /** True up to `window` milliseconds after `time`, and before it. */
  activeNow: (time: Readable, window: number) => now() - read(time).valueOf() <= window,

  /** Whole days from now; negative once the date has passed. */
  getDaysRemaining(value: Readable) {
    const date = read(value);
    return date.isValid() ? date.diff(now(), 'day') : null;
  },
};
