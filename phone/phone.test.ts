/*
 * Drives the simulated phone through its parts and checks what the app's platform modules hear of
 * it. A test subscribes through app/platform, acts through `phone`, lets the fake clock run where
 * something takes time, and compares what was recorded. The parts keep their state in modules that
 * the tests share, so `beforeEach` chooses the iPhone and restarts the app before each test. Tests
 * that need an Android choose it themselves, before they show a keyboard or press back.
 */
import { createPublicKey } from 'node:crypto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { showAlert } from '../app/platform/alert';
import { onAttribution } from '../app/platform/attribution';
import { onBackButton } from '../app/platform/backButton';
import { launchingLink, onDynamicLink } from '../app/platform/dynamicLinks';
import { hostState, onHostStateChange } from '../app/platform/host';
import { onHostUrl, rnReady } from '../app/platform/hostUrls';
import { type KeyboardMove, onKeyboard } from '../app/platform/keyboard';
import { encryptWithKeyPair, generateKeyPair } from '../app/platform/keystore';
import { openUrl } from '../app/platform/links';
import { phone } from './phone';

/** What the page does when its frame loads the app again. */
const restart = () => {
  phone.appState.restartApp();
  // No frame is drawn here that could tell of the old run's end, so the test sends it. Parts
  // listen to this to drop what belonged to that run; share.ts, for one, cancels its open sheet.
  phone.appState.ended.send();
};

beforeEach(() => {
  // Comes before the restart, so that a timer set while restarting is already a fake one.
  vi.useFakeTimers();
  phone.device.chosen.set('iphone');
  restart();
});
afterEach(() => vi.useRealTimers());

/**
 * Collects the moves of all four kinds in one array, so that their order across kinds can be
 * checked. The caller must call `stop`, which ends the four subscriptions.
 */
function keyboardMoves() {
  const moves: [KeyboardMove, number][] = [];
  const names = ['willShow', 'didShow', 'willHide', 'didHide'] as const;
  const stops = names.map((move) => onKeyboard(move, (height) => moves.push([move, height])));
  return { moves, stop: () => stops.forEach((stop) => void stop()) };
}

test('an iPhone tells of its keyboard before and after it moves', () => {
  const { moves, stop } = keyboardMoves();
  phone.keyboard.show('letters');
  vi.advanceTimersByTime(1);
  // One millisecond is enough for the first message but not for the slide, so `didShow` must still
  // be absent.
  expect(moves).toEqual([['willShow', 336]]);
  vi.runAllTimers();
  phone.keyboard.hide();
  vi.runAllTimers();
  expect(moves.slice(1)).toEqual([
    ['didShow', 336],
    ['willHide', 0],
    ['didHide', 0],
  ]);
  stop();
});

test.each([
  ['buttons', 48],
  ['gestures', 24],
] as const)('an Android with %s names its keyboard without the bar of %d', (navigation, bar) => {
  phone.device.chosen.set('android');
  phone.device.navigation.set(navigation);
  const { moves, stop } = keyboardMoves();
  phone.keyboard.show('letters');
  vi.runAllTimers();
  // An Android tells nothing before the keyboard moves, hence a single entry. The height told is
  // the drawn one less the bar: 48 less with buttons, 24 less with gestures.
  expect(moves).toEqual([['didShow', phone.keyboard.height.get() - bar]]);
  stop();
});

test('a keyboard that turns back half-way never says that it arrived', () => {
  const { moves, stop } = keyboardMoves();
  phone.keyboard.show('letters');
  // Hides before the clock has moved on, so the `didShow` of the first slide must be dropped and
  // not merely come late.
  phone.keyboard.hide();
  vi.runAllTimers();
  expect(moves.map(([move]) => move)).toEqual(['willShow', 'willHide', 'didHide']);
  stop();
});

test('back puts the keyboard away, then asks the app, and closes it when nobody answers', () => {
  phone.device.chosen.set('android');
  const { moves, stop } = keyboardMoves();
  const listener = vi.fn(() => true);
  const stopListening = onBackButton(listener);
  phone.keyboard.show('digits');
  vi.runAllTimers();

  phone.back.pressBack();
  vi.runAllTimers();
  expect(moves.map(([move]) => move)).toEqual(['didShow', 'didHide']);
  // The keyboard used up this press. Only the next one reaches the listener, whose `true` means
  // that the app has dealt with it and stays open.
  expect(listener).not.toHaveBeenCalled();

  phone.back.pressBack();
  expect(listener).toHaveBeenCalledOnce();
  expect(phone.appState.isRunning.get()).toBe(true);

  stopListening();
  phone.back.pressBack();
  expect(phone.appState.isRunning.get()).toBe(false);
  stop();
});

test('an address opened outside covers the app until the person returns', async () => {
  const states: string[] = [];
  const stop = onHostStateChange((state) => states.push(state));
  await openUrl('https://shop.example.com/');
  expect(hostState()).toBe('background');
  phone.links.comeBack();
  // The whole list is compared, so `inactive` must come on the way out but not on the way back.
  expect(states).toEqual(['inactive', 'background', 'active']);
  expect(phone.links.opened.get()).toContain('https://shop.example.com/');
  stop();
});

test('back leads from outside to the app, and past no alert', async () => {
  phone.device.chosen.set('android');
  const listener = vi.fn(() => true);
  const stop = onBackButton(listener);
  await openUrl('tel:111');
  phone.back.pressBack();
  expect(hostState()).toBe('active');
  showAlert('Wait');
  phone.back.pressBack();
  // Neither press may reach the app: the first one ended the visit outside, the second one met the
  // alert.
  expect(listener).not.toHaveBeenCalled();
  stop();
});

test('back closes a window of the phone over the app, and only then asks the app', async () => {
  phone.device.chosen.set('android');
  const listener = vi.fn(() => true);
  const stop = onBackButton(listener);
  // The promise is kept and not awaited yet, since it settles only when the window closes. Back
  // closes it, which gives null.
  const card = phone.cardScanner.open({ name: 'Card scanner', guideColor: 'white' });
  phone.back.pressBack();
  expect(listener).not.toHaveBeenCalled();
  expect(await card).toBeNull();
  phone.back.pressBack();
  expect(listener).toHaveBeenCalledOnce();
  stop();
});

test('the newest alert is answered first, and none outlives the app', () => {
  const onPress = vi.fn();
  showAlert('First');
  showAlert('Second', 'Sure?', [{ text: 'Yes', onPress }]);
  // The newest alert is the last in the list. Should it have no button, nothing is pressed and the
  // next expectation fails.
  const [yes] = phone.alert.shown.get().at(-1)?.buttons ?? [];
  if (yes) phone.alert.press(yes);
  expect(onPress).toHaveBeenCalledOnce();
  expect(phone.alert.shown.get().map(({ title }) => title)).toEqual(['First']);
  restart();
  expect(phone.alert.shown.get()).toEqual([]);
});

test('the host keeps addresses until the app asks, and hands over one each time', () => {
  const urls: string[] = [];
  phone.hostUrls.send('https://a.example/');
  phone.hostUrls.send('https://b.example/');
  // Asks before anyone listens. The address is handed over later, by a timer, so the listener
  // added on the next line still gets it.
  rnReady();
  const stop = onHostUrl(({ url }) => urls.push(url)); // the app listens only after asking
  phone.hostUrls.send('https://c.example/');
  vi.runAllTimers();
  // One request releases one address, the oldest. The one sent after the request doesn't slip
  // through on its own.
  expect(urls).toEqual(['https://a.example/']);
  rnReady();
  vi.runAllTimers();
  expect(urls).toEqual(['https://a.example/', 'https://b.example/']);
  stop();
});

test('a link that launches the app belongs to that run alone', async () => {
  phone.dynamicLinks.launchWith('https://a.example/');
  // The link must survive this first end, which comes before the run it launches. The restart
  // further down ends that run, and the link with it.
  phone.appState.ended.send();
  expect(await launchingLink()).toEqual({ url: 'https://a.example/' });
  restart();
  expect(await launchingLink()).toBeNull();
});

test('links that come while the app runs reach every listener', () => {
  const dynamic = vi.fn();
  const attributed = vi.fn();
  const stops = [onDynamicLink(dynamic), onAttribution(attributed)];
  phone.dynamicLinks.arrived.send('https://a.example/');
  phone.attribution.clickLink('https://b.example/');
  phone.attribution.fail('no network');
  expect(dynamic).toHaveBeenCalledExactlyOnceWith({ url: 'https://a.example/' });
  // The two sources are separate: neither listener hears the other's link. Of `error` and
  // `params`, one is null in each message.
  expect(attributed.mock.calls).toEqual([
    [
      {
        error: null,
        params: { '+clicked_branch_link': true, $deeplink_path: 'https://b.example/' },
      },
    ],
    [{ error: 'no network', params: null }],
  ]);
  for (const stop of stops) stop();
});

test('the keystore keeps an RSA pair under each tag and encrypts texts of any length', async () => {
  // Nothing here moves a fake clock, so whatever the awaited key work schedules needs real time.
  vi.useRealTimers();
  const pem = await generateKeyPair('one');
  const { asymmetricKeyType, asymmetricKeyDetails } = createPublicKey(pem);
  expect([asymmetricKeyType, asymmetricKeyDetails?.modulusLength]).toEqual(['rsa', 2048]);
  expect(await generateKeyPair('two')).not.toBe(pem);

  const sealed = await encryptWithKeyPair('one', 'x'.repeat(344));
  // A 2048-bit key gives blocks of 256 bytes. 344 characters don't fit into one, whatever the
  // padding, so the text is sealed in two pieces: 512 bytes.
  expect(Buffer.from(sealed, 'base64')).toHaveLength(2 * 256);

  await expect(encryptWithKeyPair('three', 'x')).rejects.toThrow('no key pair "three"');
  phone.keystore.isBroken.set(true);
  await expect(generateKeyPair('one')).rejects.toThrow();
  await expect(encryptWithKeyPair('one', 'x')).rejects.toThrow();
  // Set back by hand, because the cell belongs to the module and not to this test.
  phone.keystore.isBroken.set(false);
});
