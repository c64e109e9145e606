import dayjs from 'dayjs';
import { now } from '../../platform/clock';

/** An order's four days: today, and every two weeks from then. */
export const instalmentDays = [0, 14, 28, 42].map((days) =>
  dayjs(now()).add(days, 'day').format('YYYY-MM-DD'),
);
