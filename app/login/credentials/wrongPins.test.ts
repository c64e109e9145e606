import { beforeEach, expect, test, vi } from 'vitest';
import { phonePart } from '../../platform/phonePart';
import { wrongPins } from './wrongPins';

let seconds = 0;
beforeEach(async () => {
  vi.spyOn(performance, 'now').mockImplementation(() => seconds * 1000);
  await wrongPins.forget();
  return () => vi.restoreAllMocks();
});

async function guess(times: number) {
  for (let time = 0; time < times; time++) await wrongPins.add();
  return wrongPins.secondsToWait();
}

test('nine wrong PINs in a row cost nothing, each further one more', async () => {
  expect(await guess(9)).toBe(0);
  const waits = [];
  for (let further = 0; further < 5; further++) waits.push(await guess(1));
  expect(waits).toEqual([30, 60, 300, 3600, 3600]);
});

test('neither a restart nor the clock shortens the wait', async () => {
  await guess(10);
  seconds += 20;
  phonePart('clock').ahead.set(3_600_000);
  expect(wrongPins.secondsToWait()).toBe(10);
  await wrongPins.load(); // as a start does
  expect(wrongPins.secondsToWait()).toBe(30);
  seconds += 30;
  expect(wrongPins.secondsToWait()).toBe(0);
  expect(await guess(1)).toBe(60);

  await wrongPins.forget();
  await wrongPins.load();
  expect(await guess(9)).toBe(0);
});
