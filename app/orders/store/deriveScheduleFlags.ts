/** An instalment as the service sends it: dates and amounts are texts that sort and compare as such. */
export interface SentSchedule {
  id: string;
  orderId: string;
  dueDate?: string | null;
  summary?: { owed?: { amount?: string | number } } | null;
  histories?: SentEvent[] | null;
  events?: SentEvent[] | null;
}
interface SentEvent {
  created: string;
}

/** What the instalments of one reply tell about themselves and each other. */
export function deriveScheduleFlags(schedules: readonly SentSchedule[]) {
  const nextDates = new Map<string, string>();
  for (const { orderId, dueDate, summary } of schedules) {
    const next = nextDates.get(orderId);
    if (dueDate && owedIn(summary) > 0 && (next === undefined || dueDate < next)) {
      nextDates.set(orderId, dueDate);
    }
  }
  return schedules.map((schedule) => {
    const { orderId, dueDate = null, summary } = schedule;
    const paid = owedIn(summary) <= 0;
    const history = eventsIn(schedule.histories ?? schedule.events).sort(byTime);
    return {
      ...schedule,
      dueDate,
      summary: schedule.summary ?? {},
      paid,
      nextDue: !paid && dueDate === nextDates.get(orderId),
      hasHistory: history.length > 0,
      histories: history,
      events: history,
    };
  });
}

const eventsIn = (list: unknown): SentEvent[] =>
  Array.isArray(list) ? list.filter((event) => typeof event === 'object' && event !== null) : [];

const owedIn = (summary: SentSchedule['summary']) => Number(summary?.owed?.amount);

const byTime = (one: SentEvent, other: SentEvent) =>
  Number(one.created > other.created) - Number(one.created < other.created);
