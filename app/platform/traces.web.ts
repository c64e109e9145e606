/*
 * Measures a trace in the page and reports it to the simulated phone when it is first stopped;
 * stopping again adds no second report.
 */
import { phonePart } from './phonePart';
import type { Traces } from './traces';

export const traces: Traces = {
  start(name, tags) {
    const startedAt = performance.now();
    const counters: Record<string, number> = {};
    let isRunning = true;
    return {
      stop() {
        if (!isRunning) return;
        isRunning = false;
        const milliseconds = Math.round(performance.now() - startedAt);
        phonePart('reports').traces.add({ name, milliseconds, tags, counters });
      },
      incrementMetric(metric, by) {
        // A counter starts from 0: adding 2 and then 3 gives 5, while `putMetric` overwrites what
        // was there.
        counters[metric] = (counters[metric] ?? 0) + by;
      },
      putMetric(metric, value) {
        counters[metric] = value;
      },
    };
  },
  // The panel lists every request with its duration anyway.
  measureRequests() {},
};
