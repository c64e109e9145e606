import { nativeModule } from './nativeModule';

/** A running measurement of how long something takes. */
export interface TraceHandle {
  stop(): void;
  /** Adds to one of the trace's counters. */
  incrementMetric(name: string, by: number): void;
  putMetric(name: string, value: number): void;
}

export interface Traces {
  start(name: string, tags: TraceTags): TraceHandle;
  /** From now on each request is measured by itself. */
  measureRequests(): void;
}
export type TraceTags = Record<string, string | number | boolean>;

interface Host {
  start(id: number, name: string, tags: TraceTags): void;
  stop(id: number): void;
  incrementMetric(id: number, name: string, by: number): void;
  putMetric(id: number, name: string, value: number): void;
  measureRequests(): void;
}
const host = nativeModule<Host>('PerformanceHelper');
let lastId = 0;

export const traces: Traces = {
  start(name, tags) {
    const id = ++lastId;
    host.start(id, name, tags);
    return {
      stop: () => host.stop(id),
      incrementMetric: (metric, by) => host.incrementMetric(id, metric, by),
      putMetric: (metric, value) => host.putMetric(id, metric, value),
    };
  },
  measureRequests: () => host.measureRequests(),
};
