/*
 * Runs the card's flows through the whole app on the test phone as it comes, without choosing
 * Android: the tab, the cache, the PIN, the codes by SMS and the wallet. The tests dispatch the
 * actions of the screens, then steer the service by holding, failing or delaying single calls, and
 * the phone by its parts. Many of them check what a late answer does to a consumer who has moved
 * on. Most waits are for a counted action or call, so the numbers include what signing in and
 * loading have already caused.
 */
import { describe, expect, test } from 'vitest';
import { arrivalAt, pass, route, until } from '../../../tests/appUnderTest';
import { cardUnderTest } from '../../../tests/cardUnderTest';
import { TOLVENAR_CARD_DETAILS_KEY } from '../../base/constants/storageKeys';
import { getRoute } from '../../base/navigation/activeRoute';
import { NavigationService } from '../../base/navigation/NavigationService';
import { SWITCH_TAB } from '../../base/navigation/navigationActions';
import { dispatch, getState } from '../../base/workflows/dispatch';
import { refreshIdentityStatus } from '../../id-check/store/actions';
import { getShouldShowIdCheck } from '../../id-check/store/selectors';
import { phonePart } from '../../platform/phonePart';
import {
  appDidEnterBackground,
  appDidEnterForeground,
  updateDeviceContactless,
} from '../../services/device/store/actions';
import {
  grantLocationPermission,
  USER_LOCATION_FLOW_COMPLETED,
} from '../../shop/store/locationsActions';
import * as card from '../store/actions';
import { keyForSyncedMobilePublicKey } from '../store/deviceKeyNames';

const { app, signIn, signOut, loadTab, hold, toast, toasts, sheetOpens } = cardUnderTest();
const cardWallet = phonePart('cardWallet');
const { items, isFailing } = phonePart('storage');
const AU = 'au@example.com';
const GET = 'GET consumers/pos-card';
const error = () => getState().tolvenarCard.error?.message;
/**
 * Waits for the exact count. One action too many makes it fail just as one too few does.
 */
const hasSeen = (type: string, times = 1) => until(() => expect(app.count(type)).toBe(times));

describe('the tab', () => {
  // The first load finds the tutorial not yet skipped, marks it as skipped and opens it. The
  // second therefore goes to the next setup step, which depends on consumer and flags.
  test.each([
    ['new.au@example.com', [], 'tolvenarCardPINSetup'],
    ['new.au@example.com', ['skip-card-pin-flow'], 'tolvenarCardAddToWallet'],
    ['regular@example.com', [], 'tolvenarCardPINSetup'],
    [AU, [], 'tolvenarCardAddToWallet'],
  ])('shows %s with %j the tutorial once, then %s', async (email, flags, step) => {
    await signIn(email, ...flags);
    // The two loads run one after the other, as each await ends before the next element is
    // evaluated.
    expect([await loadTab(), await loadTab()]).toEqual(['tolvenarCardTutorial', step]);
  });

  test('asks nothing on a phone that can’t pay', async () => {
    await signIn();
    dispatch(updateDeviceContactless({ isDeviceContactlessCompatible: false }));
    expect(await loadTab()).toBe('tolvenarCardIncompatible');
    // The check of the phone comes before the request, so the count stays 0.
    expect(app.count(card.GET_TOLVENAR_CARD_REQUEST)).toBe(0);
  });

  test('offers the upgrade only while the new card is nowhere', async () => {
    await signIn(AU, 'tolvenar-card-upgrade');
    cardWallet.hasOldCard.set(true);
    expect(await loadTab()).toBe('tolvenarCardUpgradeModal');
    // The old card is still there. The new one on the watch alone is enough to end the offer.
    await hold(AU, 'watch');
    expect(await loadTab()).toBe('tolvenarCardInStore');
  });

  test('says why it could not load', async () => {
    await signIn();
    await app.service.failNext(GET, 500, 'out of order');
    expect([await loadTab(), error()]).toEqual(['tolvenarCardTryAgainError', 'out of order']);

    await app.service.hold(GET);
    // Not awaited yet, because the load can't end before the test lets time pass below.
    const loading = loadTab();
    // The call that failed above counts as the first.
    await until(async () => expect(await app.asked(GET)).toHaveLength(2));
    // Long enough for the app to give up on the held call, which ends in an error of its own
    // instead of the service's text.
    await pass(17);
    expect(await loading).toBe('tolvenarCardTryAgainError');
    expect(error()).toContain('trouble loading');
    // The tab asks with showErrorOnFailure false, since its own error screen tells the failure.
    expect(toasts()).toEqual([]);
    await app.service.release();
  });

  // The second load cancels the first. Were both to run, the first would open the tutorial and
  // mark it as skipped, and the second would walk on to the next step.
  test('shows the tutorial also to who was away for a moment and finds the spinner still there', async () => {
    await signIn();
    await app.service.hold(GET);
    const loading = loadTab();
    dispatch(card.loadTolvenarCardTab());
    // One GET for two loads: the second request came before the outcome and shares it.
    await until(async () => expect(await app.asked(GET)).toHaveLength(1));
    await app.service.release();
    await loading;
    await pass(1);
    expect(route()).toBe('tolvenarCardTutorial');
  });

  test('does not pull back who has changed to another tab', async () => {
    await signIn();
    dispatch(card.loadTolvenarCardTab());
    // Ends the load but not the request, which has its own watcher. That is why the answer still
    // reaches the store, as pinSet shows, while the route stays.
    dispatch({ type: SWITCH_TAB });
    await hasSeen(card.UPDATE_TOLVENAR_CARD_ADDED_TO_WATCH);
    await pass(1);
    expect([route(), getState().tolvenarCard.pinSet]).toEqual(['storeDirectory', true]);
  });

  test('does not pull back who has followed a link', async () => {
    await signIn();
    await app.service.hold(GET);
    NavigationService.navigate('walletTab');
    dispatch(card.loadTolvenarCardTab());
    await until(async () => expect(await app.asked(GET)).toHaveLength(1));
    // A link puts another tab in front without the test dispatching SWITCH_TAB, so the loader has
    // to notice it from the navigation itself.
    NavigationService.navigate('order', { orderId: '1' });
    await app.service.release();
    await hasSeen(card.UPDATE_TOLVENAR_CARD_ADDED_TO_WATCH);
    await pass(1);
    expect(route()).toBe('order');
  });

  // With a card in the wallet, the load waits for the location flow before it leads on. The flow
  // ends here only after another screen has been opened, and that screen must stay.
  test('does not close what has opened while the position was read', async () => {
    await signIn(AU, 'location-permissions-prompt');
    await hold(AU);
    const { permission } = phonePart('geolocation');
    permission.set('not asked yet');
    expect(await loadTab()).toBe('tolvenarCardLocationScreen');
    dispatch(grantLocationPermission(false));
    await arrivalAt('tolvenarCardInStore');
    NavigationService.navigate('termsWebView');
    await pass(1);
    // Proves that the flow is still open at this point. Without it the test could pass although
    // everything had ended before termsWebView came up.
    expect(app.count(USER_LOCATION_FLOW_COMPLETED)).toBe(0);
    permission.set('allowed');
    await hasSeen(USER_LOCATION_FLOW_COMPLETED);
    expect(route()).toBe('termsWebView');
  });

  test('is served when it asks while an earlier answer is still being worked on', async () => {
    await signIn();
    let loading: ReturnType<typeof loadTab> | undefined;
    // Starts a load at the moment the token reaches the store, when the outcome is out but the
    // workflow is still busy with the wallet. The sliding buffer must keep this request, or the
    // load would wait without end.
    const stop = app.store.subscribe(() => {
      if (!getState().tolvenarCard.token) return;
      // Unsubscribes first, as each later change of the store would start a further load.
      stop();
      // Puts the load off until the running notification of the store is over.
      queueMicrotask(() => {
        loading = loadTab();
      });
    });
    dispatch(card.getTolvenarCard());
    // Awaiting loading before it is assigned would return undefined at once.
    await until(() => expect(loading).toBeDefined());
    expect(await loading).toBe('tolvenarCardTutorial');
  });

  // With noAttempts the check opens its own screen and the load ends there. With agrees it shows
  // none, the need for a check is gone, and the load goes on to the tutorial.
  test.each([
    ['noAttempts', 'auIdCheck'],
    ['agrees', 'tolvenarCardTutorial'],
  ] as const)('checks an identity first: %s leads to %s', async (name, destination) => {
    await signIn(AU, 'IDV-flow-v2-in-store');
    await app.service.setIdentity(AU, name);
    dispatch(refreshIdentityStatus());
    // The load reads this once, so it has to be in the store before the load starts.
    await until(() => expect(getShouldShowIdCheck(getState())).toBe(true));
    expect(await loadTab()).toBe(destination);
  });

  test('goes on for who looks at another app while the identity is checked', async () => {
    await signIn(AU, 'IDV-flow-v2-in-store');
    await app.service.setIdentity(AU, 'agrees');
    dispatch(refreshIdentityStatus());
    await until(() => expect(getShouldShowIdCheck(getState())).toBe(true));
    await app.service.hold('POST consumers/identities/profile');
    const loading = loadTab();
    await until(async () =>
      expect(await app.asked('POST consumers/identities/profile')).toHaveLength(1),
    );
    // Sent while the profile call is held, so that the trip to the background falls into the
    // middle of the check.
    dispatch(appDidEnterBackground());
    dispatch(appDidEnterForeground());
    await app.service.release();
    expect(await loading).toBe('tolvenarCardTutorial');
  });
});

describe('the cache', () => {
  test('answers for a card in the wallet, but not to the next consumer', async () => {
    await signIn(AU, 'enable-card-cache');
    await hold(AU);
    await loadTab();
    // The card is cached after the wallet updates, on which the load already leads on, so the tab
    // can be ready before the cache is.
    await until(() => expect(items.get()[TOLVENAR_CARD_DETAILS_KEY]).toBeDefined());
    const gets = (await app.asked(GET)).length;
    expect(await loadTab()).toBe('tolvenarCardInStore');
    // No further GET: the second load was answered from the cache.
    expect(await app.asked(GET)).toHaveLength(gets);
    // The cached card becomes the data of the success action, so a consumerId kept with it would
    // end up in the store.
    expect(getState().tolvenarCard).not.toHaveProperty('consumerId');

    await signOut();
    await app.logIn('regular@example.com');
    expect(await loadTab()).toBe('tolvenarCardTutorial');
  });

  test('that is unreadable, or whose storage fails, is passed over', async () => {
    await signIn(AU, 'enable-card-cache');
    await hold(AU);
    // JSON cut off in the middle, which can't be parsed. The load must then ask the service as if
    // nothing were cached.
    items.set({ ...items.get(), [TOLVENAR_CARD_DETAILS_KEY]: '{"tok' });
    expect(await loadTab()).toBe('tolvenarCardInStore');
    isFailing.set(true);
    expect(await loadTab()).toBe('tolvenarCardInStore');
  });
});

describe('the PIN', () => {
  // Signs in and waits for the mark that this consumer's public key has reached the service. A PIN
  // typed in the app can't be set before that, as the case with emptied storage further down
  // shows.
  async function withKey(email: string) {
    await signIn(email, 'use-native-card-pin-flow');
    const synced = keyForSyncedMobilePublicKey(String(app.consumer.id));
    await until(() => expect(items.get()[synced]).toBe('true'));
    await loadTab();
  }

  test('follows a creation; a refused creation leads to "Try again"', async () => {
    await signIn('new.au@example.com');
    // Fails one call only, so the same action succeeds when it is dispatched again.
    await app.service.failNext('POST consumers/pos-card', 422);
    await loadTab();
    dispatch(card.createNewCard(true));
    await arrivalAt('tolvenarCardTryAgainError');
    expect(error()).toContain('We failed to create the Tolvenar card');
    dispatch(card.createNewCard(true));
    await arrivalAt('tolvenarCardSetPinWebViewContainer');
  });

  test('follows a creation whose answer got lost, too', async () => {
    await signIn('new.au@example.com');
    await loadTab();
    await app.service.hold('POST consumers/pos-card');
    dispatch(card.createNewCard(true));
    await until(async () => expect(await app.asked('POST consumers/pos-card')).toHaveLength(1));
    // The call stays held until the app gives up on it. The card exists by then, which a reading
    // shows, so the PIN follows without a toast.
    await pass(17);
    await arrivalAt('tolvenarCardSetPinWebViewContainer');
    expect(toasts()).toEqual([]);
  });

  test('follows one that only a later reading shows', async () => {
    await signIn('new.au@example.com');
    await loadTab();
    await app.service.hold('POST consumers/pos-card');
    // Fails the first reading after the lost answer as well. It is set after loadTab, whose own
    // GET would otherwise take the failure.
    await app.service.failNext(GET, 503);
    dispatch(card.createNewCard(true));
    await until(async () => {
      // Time has to move within each try, because the app reads again only after a while.
      await pass(1);
      expect(route()).toBe('tolvenarCardSetPinWebViewContainer');
    });
    expect(toasts()).toHaveLength(1);
  });

  test('waits for a card that was never made: the service says that there is none', async () => {
    await signIn('new.au@example.com');
    await loadTab();
    // No card comes into being here, so the reading finds none and the consumer stays where they
    // were, with a toast instead of the PIN page.
    await app.service.drop('POST consumers/pos-card');
    dispatch(card.createNewCard(true));
    await toast('This is how things stand now');
    expect(route()).toBe('tolvenarCardTutorial');
  });

  // After a lost answer the app can only look whether a PIN is set. For the first consumer there
  // was none before, so a PIN now is the new one. For the second the look proves nothing, as the
  // old one would give the same result.
  test.each([
    ['regular@example.com', 'Your PIN has been changed successfully', 'tolvenarCardAddToWallet'],
    [AU, 'Nobody knows which PIN counts now', 'tolvenarCardTutorial'], // it had one before
  ])('of %s is looked up when its answer got lost: %s', async (email, message, destination) => {
    await withKey(email);
    const setting = 'POST consumers/pos-card/set-pin';
    await app.service.hold(setting);
    dispatch(card.tolvenarCardPinSetup('4826', 'tolvenarCardAddToWallet'));
    await until(async () => expect(await app.asked(setting)).toHaveLength(1));
    await pass(17);
    await toast(message);
    expect([route(), error()]).toEqual([destination, undefined]);
    // The lost answer must not leave the setup pending.
    expect(getState().loading.TOLVENAR_CARD_PIN_SETUP).not.toBe('PENDING');
  });

  test('that only a later reading shows leads on, too', async () => {
    await withKey('regular@example.com');
    await app.service.hold('POST consumers/pos-card/set-pin');
    // The first reading fails too, so the result is open until a later one, which must still lead
    // to the next step.
    await app.service.failNext(GET, 503);
    dispatch(card.tolvenarCardPinSetup('4826', 'tolvenarCardAddToWallet'));
    await until(async () => {
      await pass(1);
      expect(route()).toBe('tolvenarCardAddToWallet');
    });
    expect(toasts()).toHaveLength(2);
  });

  // This consumer has no card yet and so no token, and the route must not change.
  test('has no page without a token', async () => {
    await signIn('new.au@example.com');
    dispatch(card.changeTolvenarCardPin());
    await toast('An unexpected error occurred');
    expect(route()).toBe('storeDirectory');
  });

  test('typed in the app is set, and stays nowhere', async () => {
    await withKey('regular@example.com');
    dispatch(card.tolvenarCardPinSetup('4826', 'tolvenarCardAddToWallet'));
    await toast('Your PIN has been changed successfully');
    expect(route()).toBe('tolvenarCardAddToWallet');
    expect(await app.service.posCard('regular@example.com')).toMatchObject({ pinSet: true });
    const { events, errors } = phonePart('reports');
    // The places where a typed PIN could be left behind: store, storage, reported events and
    // errors, and the parameters of the navigation.
    const kept = [getState(), items.get(), events.get(), errors.get(), NavigationService.state()];
    // Looks for the PIN as a whole text in quotes. The optional backslash also finds it in JSON
    // that is itself stored as a string, where the closing quote is escaped.
    expect(JSON.stringify(kept)).not.toMatch(/"4826\\?"/);
  });

  test('can be set again after the next start when the phone has lost its key', async () => {
    await withKey('regular@example.com');
    const { isBroken } = phonePart('keystore');
    isBroken.set(true);
    dispatch(card.tolvenarCardPinSetup('4826'));
    await arrivalAt('tolvenarCardTryAgainError');
    isBroken.set(false);
    app.start();
    // The first key was sent in withKey. The second call shows that the next start notices the
    // loss and sends a new one.
    await until(async () =>
      expect(await app.asked('POST consumers/pos-card/public-key')).toHaveLength(2),
    );
  });

  // Four causes at different places, in the phone or at the service, must all end on the same
  // screen and leave the card without a PIN.
  test.each([
    ['a broken keystore', () => phonePart('keystore').isBroken.set(true)],
    ['failing storage', () => isFailing.set(true)],
    ['a key that was never sent', () => items.set({})],
    ['a refusal', () => app.service.failNext('POST consumers/pos-card/set-pin', 403)],
  ])('is not set with %s', async (_, provoke) => {
    await withKey('regular@example.com');
    await provoke();
    dispatch(card.tolvenarCardPinSetup('4826'));
    await arrivalAt('tolvenarCardTryAgainError');
    expect(error()).toContain('Cannot set PIN');
    expect(await app.service.posCard('regular@example.com')).toMatchObject({ pinSet: false });
  });

  test.each([
    [undefined, 'Your PIN has been changed successfully'],
    [403, 'Cannot set PIN'],
  ])('answered with %s tells who has left where they are: %s', async (status, message) => {
    await withKey('regular@example.com');
    const setting = 'POST consumers/pos-card/set-pin';
    // The long delay leaves time to go to another tab before the answer, be it a success or a
    // refusal.
    await app.service.replyNext(setting, { status, delay: 60_000 });
    dispatch(card.tolvenarCardPinSetup('4826', 'tolvenarCardAddToWallet'));
    await until(async () => expect(await app.asked(setting)).toHaveLength(1));
    NavigationService.navigate('orders');
    // The release is repeated with each try until the toast has come. The message has to reach the
    // consumer although the flow may no longer move them.
    await until(async () => {
      await app.service.release();
      expect(toasts().at(-1)?.message).toContain(message);
    });
    expect(route()).toBe('ordersManagement');
  });
});

// Each row gives a step, the call it makes and the action that ends it. The step must still come
// to its end after the consumer has left, but may neither change the route nor start the setting
// of a PIN.
test.each([
  [card.createNewCard(true), 'POST consumers/pos-card', card.CREATE_TOLVENAR_CARD_SUCCESS],
  [
    card.changeTolvenarCardPin(),
    'POST consumers/pos-card/pin',
    card.GET_TOLVENAR_CARD_PIN_TOKEN_SUCCESS,
  ],
  [
    card.identityVerificationRequest(),
    'POST consumers/pos-card/code',
    card.ID_VERIFICATION_SUCCESS,
  ],
] as const)('the late answer to %o calls nobody back', async (step, call, end) => {
  // Creating needs a consumer without a card, the other two steps one who has a card.
  await signIn(step.type === card.CREATE_TOLVENAR_CARD_REQUEST ? 'new.au@example.com' : AU);
  await loadTab();
  await app.service.hold(call);
  dispatch(step);
  await until(async () => expect(await app.asked(call)).toHaveLength(1));
  NavigationService.navigate('orders');
  await app.service.release();
  await hasSeen(end);
  await pass(1);
  expect([route(), app.count(card.SET_TOLVENAR_CARD_PIN)]).toEqual(['ordersManagement', 0]);
});

test('a code that is found right after the consumer has left asks for no second one', async () => {
  await signIn();
  await loadTab();
  dispatch(card.identityVerificationRequest());
  await arrivalAt('tolvenarCardSMSVerification');
  const check = 'POST consumers/pos-card/verify';
  await app.service.hold(check);
  // The code is right, so the check succeeds, but only after the consumer has gone. The wallet's
  // sheet must then stay closed.
  dispatch(card.verifyTolvenarCardSMSCode(await app.service.lastCode()));
  await until(async () => expect(await app.asked(check)).toHaveLength(1));
  NavigationService.navigate('orders');
  await app.service.release();
  await hasSeen(card.VERIFY_TOLVENAR_CARD_SMS_CODE_SUCCESS);
  await pass(1);
  expect([route(), cardWallet.sheet.get()]).toEqual(['ordersManagement', null]);
  NavigationService.navigate('walletTab');
  // Back in the tab, the screen for the code is gone and the tutorial stands there again.
  expect(route()).toBe('tolvenarCardTutorial');
});

test('a code that could not be sent is told until one was', async () => {
  await signIn();
  await loadTab();
  await app.service.failNext('POST consumers/pos-card/code', 503);
  dispatch(card.identityVerificationRequest());
  await toast('Please try again later');
  // The failure's toast is still up before the second try, so its absence at the end is due to the
  // code that was sent.
  expect(getState().toast.showToast).toBe(true);
  dispatch(card.identityVerificationRequest());
  await arrivalAt('tolvenarCardSMSVerification');
  expect(getState().toast.showToast).toBe(false);
});

test('the sixth code by SMS is refused, and the toast leads to the shop', async () => {
  await signIn();
  for (let sent = 1; sent <= 5; sent++) {
    dispatch(card.identityVerificationRequest());
    // Waits for each code before the next is asked for, so that all five count as separate,
    // successful sendings.
    await hasSeen(card.ID_VERIFICATION_SUCCESS, sent);
  }
  expect(route()).toBe('tolvenarCardSMSVerification');
  dispatch(card.identityVerificationRequest());
  // Pressing the toast's text leads away from the code screen, on which the consumer can't get any
  // further.
  (await toast('too many attempts'))?.onTextToDimissPress?.();
  expect(route()).toBe('storeDirectory');
});

describe('the wallet', () => {
  // Leaves the sheet open and unanswered, so that each test can decide how it ends.
  async function openSheet() {
    await signIn();
    await loadTab();
    dispatch(card.addTolvenarCardToWallet());
    await sheetOpens();
  }

  test('takes the card onto the watch, under the brand’s name', async () => {
    await openSheet();
    expect(cardWallet.sheet.get()?.name).toBe('TOLVENAR');
    cardWallet.accept('watch');
    await arrivalAt('tolvenarCardAddCardSuccessModal');
    expect(getRoute(NavigationService.state())).toMatchObject({
      params: { isCardAddedToWatch: true },
    });
    // A card that is on the watch alone also counts as added.
    expect(await loadTab()).toBe('tolvenarCardInStore');
  });

  test('closes its sheet when the service refuses, and can be asked again', async () => {
    await openSheet();
    // Set while the sheet is open: on the iPhone the service is asked for the card's data after
    // the consumer has accepted.
    await app.service.failNext('POST consumers/pos-card/applepay', 500);
    cardWallet.accept();
    await toast("couldn't be added to your wallet");
    expect(cardWallet.sheet.get()).toBeNull();
    // Ends as CANCELLED, although a toast tells the failure, and must not stay pending, or the
    // next try could not be told from this one.
    expect(getState().loading.ADD_TOLVENAR_CARD_TO_WALLET).toBe('CANCELLED');
    await pass(1);
    dispatch(card.addTolvenarCardToWallet());
    await sheetOpens();
  });

  test('closes its sheet at a sign-out', async () => {
    await openSheet();
    await signOut();
    expect(cardWallet.sheet.get()).toBeNull();
  });
});
