import { afterEach, expect } from 'vitest';
import { setSettings } from '../app/base/settings';
import { phone } from '../phone/phone';

// The app under test runs beside a phone of its own, as a build for Australia.
Object.assign(globalThis, { phone });
setSettings(phone.host.appSettings());

// A missing text would stand on the screen as "[missing … translation]".
afterEach(() => {
  const missing = phone.reports.events.get().filter(({ name }) => name === 'Missing Translation');
  expect(missing).toEqual([]);
});
