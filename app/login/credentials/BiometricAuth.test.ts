import { beforeEach, expect, test, vi } from 'vitest';
import type { Navigator } from '../../base/navigation/NavigationService';
import type { NavigateRecord } from '../../base/navigation/records';
import { phonePart } from '../../platform/phonePart';

const { chosen } = phonePart('device');
const { isAwaited, isEnrolled, touched } = phonePart('biometrics');

/** What a phone is shows only to an app that starts on it. */
async function startOn(device: Parameters<typeof chosen.set>[0]) {
  chosen.set(device);
  vi.resetModules();
  const { setSettings } = await import('../../base/settings');
  setSettings(phonePart('host').appSettings());
  return (await import('./BiometricAuth')).BiometricAuth;
}

beforeEach(() => {
  isEnrolled.set(true);
  return () => chosen.set('iphone');
});

test.each([
  ['iphone', 'Log in with your Face ID', 'Face ID', 'Face ID'],
  ['iphoneButton', 'Log in with your Touch ID', 'Touch ID', 'Touch ID'],
  ['android', 'Log in with your fingerprint', 'Fingerprint', 'fingerprint'],
] as const)('%s: "%s"', async (device, copy, method, lowercase) => {
  const auth = await startOn(device);
  expect(auth.authenticationCopy()).toBe(copy);
  expect(auth.authenticationMethod()).toBe(method);
  expect(auth.authenticationMethod(true)).toBe(lowercase);
});

test('Android asks on a screen of the app', async () => {
  const auth = await startOn('android');
  const { NavigationService } = await import('../../base/navigation/NavigationService');
  const dispatch = vi.fn<Navigator['dispatch']>();
  NavigationService.setTopLevelNavigator({
    dispatch,
    state: () => ({ index: 0, routes: [] }),
    actionForPath: () => undefined,
  });
  const recognised = auth.authenticate();
  const record = dispatch.mock.lastCall?.[0] as NavigateRecord | undefined;
  expect(record?.routeName).toBe('authAndroidTouchID');
  record?.params?.touchIDSuccess();
  await recognised;

  expect(await auth.isTouchIDAvailable()).toEqual({ result: true, didUserCancel: false });
  isEnrolled.set(false);
  expect(await auth.isTouchIDAvailable()).toEqual({ result: false, didUserCancel: false });
});

test.each([
  ['known', { result: true, didUserCancel: false }],
  ['cancel', { result: false, didUserCancel: true }],
  ['error', { result: false, didUserCancel: false }],
] as const)('an iPhone finds out by asking; "%s"', async (touch, available) => {
  const answer = (await startOn('iphone')).isTouchIDAvailable();
  await expect.poll(isAwaited.get).toBe(true);
  touched.send(touch);
  expect(await answer).toEqual(available);
});
