import type { Action } from 'redux';
import { put, type SagaGenerator } from 'typed-redux-saga';
import { EventTracker } from '../../../services/analytics/EventTracker';
import { startTrace } from '../../../services/reporting/traces';
import { failureCode } from '../../workflows/failure';

export interface Step {
  /** Of its trace; its event is called so, too, after "metric_". */
  name: string;
  failure: string;
  /** The trace counts what it failed with. */
  countsFailures?: boolean;
}

export const track = (name: string, metric: string) =>
  EventTracker.trackEvent(`metric_${name}`, { metric });

/** A step of the reset, timed. When it fails, its event tells why and the screen gets the text. */
export const resetStep = <A extends Action<string>>(
  { name, failure, countsFailures = true }: Step,
  step: (action: A) => SagaGenerator<void>,
) =>
  function* timedStep(action: A): SagaGenerator<void> {
    const trace = startTrace({ name });
    try {
      yield* step(action);
    } catch (error) {
      const code = failureCode(error);
      if (countsFailures) trace.incrementMetric(code, 1);
      track(name, `failure_${code}`);
      const { key } = error as { key?: string };
      yield* put({ type: failure, key, error });
    } finally {
      trace.stop();
    }
  };
