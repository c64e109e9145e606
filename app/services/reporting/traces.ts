import { type TraceHandle, type TraceTags, traces } from '../../platform/traces';

export type { TraceHandle };

export const TraceNames = {
  /** From start-up until the first consumer is signed in. */
  APP_LOADING: 'app_loading',
} as const;

const latest = new Map<string, TraceHandle>();

export function startTrace({ name, tags = {} }: { name: string; tags?: TraceTags }): TraceHandle {
  const trace = traces.start(name, tags);
  latest.set(name, trace);
  return trace;
}

/** For a trace whose end is in another place than its start; nothing happens when none runs. */
export function stopTrace(name: string) {
  latest.get(name)?.stop();
  latest.delete(name);
}

/** Call it before the first request. */
export const traceFetch = () => traces.measureRequests();
