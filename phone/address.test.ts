import { expect, test } from 'vitest';
import { now } from '../app/platform/clock';
import { applyAddress } from './address';
import { phone } from './phone';

test('the address makes the phone that a journey asks for', () => {
  applyAddress(
    '?brand=Other&device=androidSmall&navigation=gestures&textSize=1.3&country=GB&connection=offline&keyboard=off' +
      '&service=http://127.0.0.1:5001&stores=http://127.0.0.1:5002/&clock=2026-03-02T09:00&flags=newest,ghost-card',
  );
  expect(phone.device.device()).toMatchObject({
    platform: 'android',
    width: 360,
    insets: { bottom: 24 },
  });
  expect(phone.device.textSize.get()).toBe('1.3');
  expect(phone.device.languages.get()).toEqual(['en_GB']);
  expect(phone.network.state.get().isConnected).toBe(false);
  expect(phone.keyboard.isOn.get()).toBe(false);
  expect(new Date(now()).getMonth()).toBe(2);
  expect(phone.flags.values.get()).toMatchObject({
    'order-redesign-v1': { enabled: true },
    'ghost-card': { enabled: true },
  });
  expect(phone.host.appSettings()).toMatchObject({
    appName: 'Other',
    defaultRegion: 'EUROPE',
    serverHostsByRegion: { EUROPE: 'http://127.0.0.1:5001/v1/' },
    storeHost: 'http://127.0.0.1:5002/api/v1/',
  });

  applyAddress('?flags=shipped');
  expect(phone.flags.values.get()).toEqual({});
});

test.each([
  '?device=unknown',
  '?devise=android',
  '?service=local',
  '?service=https://evil.example/',
  '?stores=http://127.0.0.1@evil.example/',
  '?clock=noon',
  '?textSize=3',
])('%s is refused', (search) => {
  expect(() => applyAddress(search)).toThrow();
});
