import { beforeEach, expect, test } from 'vitest';
import { errorReporter } from '../../platform/errorReporter';
import { phonePart } from '../../platform/phonePart';
import * as errors from './errors';
import { startTrace, stopTrace } from './traces';

const reports = phonePart('reports');

beforeEach(() => {
  reports.errors.set([]);
  reports.tags.set({});
});

test('errors of every kind are reported, expected ones are not', () => {
  errorReporter.init({
    dsn: '',
    enableAutoSessionTracking: false,
    environment: 'production',
    tracesSampleRate: 0,
    isExpected: (error) => error === 'cancelled',
  });
  errors.recordError('cancelled');
  errors.recordError({ error: 500, json: {} });
  errors.recordFatalError(new TypeError('broken'));
  expect(reports.errors.get()).toMatchObject([
    { message: '{"error":500,"json":{}}', isFatal: false },
    { message: 'TypeError: broken', isFatal: true },
  ]);
});

test('reports name the phone and the consumer as far as they are known', async () => {
  await errors.identifyUserForErrors();
  expect(reports.tags.get()).toEqual({ user: 'unknown unknown' });
  await errors.identifyUserForErrors(undefined, '17');
  await errors.identifyDeviceForErrors();
  expect(reports.tags.get()).toEqual({
    user: '17 unknown',
    userId: '17',
    consumerId: '17',
    deviceId: '5f0c1a7e93b24d685f0c1a7e93b24d68',
  });
});

test('a trace ends once, by its handle or by its name', () => {
  const trace = startTrace({ name: 'loading', tags: { anonymous: true } });
  trace.incrementMetric('failures', 1);
  trace.incrementMetric('failures', 1);
  stopTrace('loading');
  stopTrace('loading');
  trace.stop();
  expect(reports.traces.get()).toMatchObject([
    { name: 'loading', tags: { anonymous: true }, counters: { failures: 2 } },
  ]);
});
