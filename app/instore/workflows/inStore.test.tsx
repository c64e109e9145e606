import { beforeEach, describe, expect, test } from 'vitest';
import { arrivalAt, pass, route, tracked, until } from '../../../tests/appUnderTest';
import { inStoreUnderTest } from '../../../tests/inStoreUnderTest';
import { HAS_SHOWN_HIW } from '../../base/constants/storageKeys';
import { isOpen } from '../../base/navigation/isOpen';
import { leave } from '../../base/navigation/leave';
import { NavigationService } from '../../base/navigation/NavigationService';
import { dispatch, getState } from '../../base/workflows/dispatch';
import { getIsIdVerified } from '../../id-check/store/selectors';
import { updateTolvenarCardAddedToWallet } from '../../instore-card/store/actions';
import { signOut } from '../../login/store/actions';
import { AMOUNT_DUE_SUMMARY_SUCCESS, preloadOrders } from '../../orders/store/actions';
import * as cards from '../../payment-methods/store/actions';
import { phonePart } from '../../platform/phonePart';
import {
  appDidEnterForeground,
  updateDeviceContactless,
} from '../../services/device/store/actions';
import * as actions from '../store/actions';
import { checkActivePromotions } from '../store/promoEventsActions';
import { authoriseQrCodePayment, qrCodeScanned, scanQrCodeFlow } from '../store/qrCodeActions';
import { getAmountToSpend, getCurrentPreApproval, getErrorMessage } from '../store/selectors';

const inStore = inStoreUnderTest();
const { app, signIn, doUntil, isIdle, begin, create, summaryFlow, prefer } = inStore;
const { held, toasts, deliver } = inStore;
const { items } = phonePart('storage');
const alerts = phonePart('alert').shown;
const CREATION = 'POST consumers/pre-approvals/*';
const WITH_CODE = 'card-mastercard-5678';
const codeIsAskedFor = () => until(() => expect(getState().cards.isCvvEntryRequired).toBe(true));

describe('the amount to spend', () => {
  test('the tutorial comes once, and not where the card is on offer', async () => {
    await signIn('AU', { hasCard: true });
    items.set({ ...items.get(), [HAS_SHOWN_HIW]: '' });
    await summaryFlow();
    expect(isOpen('inStoreTutorialGlobalModal')).toBe(false);

    dispatch(updateDeviceContactless({ isDeviceContactlessCompatible: false }));
    NavigationService.navigate('orders');
    await summaryFlow();
    expect(isOpen('inStoreTutorialGlobalModal')).toBe(false);
    NavigationService.navigate('preApproval');
    await summaryFlow();
    expect(leave('inStoreTutorialGlobalModal')).toBe(true);
    await summaryFlow();
    expect(isOpen('inStoreTutorialGlobalModal')).toBe(false);
    expect(await app.asked('POST consumers/pre-approval-summary')).toHaveLength(1);
  });

  test('who is overdue is told so; with the card on offer a toast leads to the orders', async () => {
    await signIn('AU', { email: 'overdue@example.com' });
    await summaryFlow();
    expect(getErrorMessage(getState())).toMatch(/^You have one or more payments overdue/);
    expect(toasts()).toEqual([]);

    dispatch(updateDeviceContactless({ isDeviceContactlessCompatible: true }));
    await summaryFlow();
    expect(toasts()).toMatchObject([{ textToDismiss: 'Go to Orders' }]);
    dispatch({ type: 'error/CLEAR_ERROR' });
    toasts()[0]?.onTextToDimissPress?.();
    expect(route()).toBe('ordersManagement');
  });

  test('stands when the orders tell for the first time, and is asked for anew once they tell of a payment made elsewhere', async () => {
    await signIn('AU');
    const seeOrders = () => doUntil(AMOUNT_DUE_SUMMARY_SUCCESS, preloadOrders());
    const amount = () => Number(getAmountToSpend(getState())?.amount);
    await summaryFlow();
    const before = amount();
    await seeOrders();
    await seeOrders();
    expect(amount()).toBe(before);

    const [order] = await app.service.openOrders();
    await app.service.pay(order?.id ?? '');
    await seeOrders();
    await summaryFlow();
    expect(amount()).toBeGreaterThan(before);
  });

  test.each([
    ['comes late', 1],
    ['never comes', 9],
  ])('an identity status that %s costs nobody the amount', async (_, times) => {
    await app.service.replyNext('GET consumers/identities', { status: 500, times });
    await signIn('AU', { email: 'regular@example.com' });
    expect(getIsIdVerified(getState())).toBe(false);
    await summaryFlow();
    expect(getAmountToSpend(getState())).toMatchObject({ amount: '875.00' });
  });

  test('a consumer who is not verified gets the check and no amount, also for a QR code in New Zealand', async () => {
    await signIn('NZ');
    await app.service.setIdentity(inStore.consumer, 'noAttempts');
    dispatch({
      type: 'idCheck/FETCH_CONSUMER_IDENTITIES_SUCCESS',
      data: { identityCheckStatus: 'NOT_VERIFIED' },
    });
    const checks = () =>
      app.store.actions.filter(({ workflowName }) => workflowName === 'PRE_BARCODE_CREATION');
    dispatch(actions.initiateGetPreApprovalSummaryFlow('BARCODE'));
    expect(checks()).toHaveLength(1);
    await doUntil(actions.GET_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED, {
      type: 'idCheck/FINISH_ID_CHECK_WORKFLOW',
    });
    expect(await app.asked('POST consumers/pre-approval-summary')).toEqual([]);

    dispatch(scanQrCodeFlow());
    expect(checks()).toHaveLength(2);
    expect(app.count(actions.CREATE_PRE_APPROVAL_FLOW_REQUEST)).toBe(0);
  });

  test('coming to the front drops a used barcode, also after an earlier sign-out', async () => {
    await signIn('AU');
    dispatch(signOut());
    await arrivalAt('launchRoot');
    await inStore.logIn(inStore.consumer);
    dispatch(updateDeviceContactless({ isDeviceContactlessCompatible: true }));
    await create();
    await app.service.scanBarcode({ consumer: inStore.consumer });
    dispatch(appDidEnterForeground());
    await until(() => expect(getCurrentPreApproval(getState())).toBeNull());
  });

  test('a barcode and its countdown outlast a request that fails; at the end its sheet closes', async () => {
    await signIn('AU', { hasCard: true });
    await app.service.setShop({ codeSeconds: 20 });
    await create();
    await app.service.failNext('GET consumers/pre-approvals', 500);
    await summaryFlow();
    await pass(19);
    expect([getCurrentPreApproval(getState())?.status, route()]).toEqual([
      'ACTIVATED',
      'tolvenarCardBottomSheet',
    ]);
    await pass(1);
    expect(getCurrentPreApproval(getState())).toBeNull();
    expect(isOpen('tolvenarCardBottomSheet')).toBe(false);
  });
});

describe('creating a pre-approval', () => {
  test('a double press makes one, and another card cancels it', async () => {
    await signIn('AU');
    begin();
    await create();
    expect(app.count(cards.TOKENIZE_CARD_REQUEST)).toBe(1);
    expect(await held()).toEqual(['POS ACTIVATED']);

    const preApprovalId = getCurrentPreApproval(getState())?.id;
    await prefer(WITH_CODE);
    expect(await app.store.seen(actions.CANCEL_PRE_APPROVAL_SUCCESS)).toMatchObject({
      preApprovalId,
    });
    expect(await held()).toEqual(['POS CANCELLED']);
  });

  test('a security code is never sent with the token of another card', async () => {
    await signIn('AU');
    await prefer(WITH_CODE);
    begin();
    await codeIsAskedFor();
    await prefer('card-amex-3456');
    await isIdle();
    dispatch(cards.submitCardCvv('1234'));
    expect(app.count(cards.TOKENIZE_CARD_REQUEST)).toBe(0);
  });

  test('after a sign-out nobody waits for the next consumer’s code', async () => {
    await signIn('AU');
    await prefer(WITH_CODE);
    begin();
    await codeIsAskedFor();
    dispatch(signOut());
    await arrivalAt('launchRoot');
    await inStore.logIn('regular@example.com');
    dispatch(cards.submitCardCvv('123'));
    expect(app.count(cards.TOKENIZE_CARD_REQUEST)).toBe(0);
    await create();
    expect(await held()).toEqual(['POS ACTIVATED']);
  });

  test.each([
    [
      'a refusal',
      () => app.service.failNext(CREATION, 422, 'card_expiry'),
      /^Your payment method has expired/,
    ],
    [
      'no preferred card',
      () => app.service.failNext('GET consumers/cards/preferred', 404),
      /^Something went wrong/,
    ],
  ])('%s leaves a text', async (_, provoke, text) => {
    await signIn('AU');
    await provoke();
    await create();
    expect(getErrorMessage(getState())).toMatch(text);
    expect(await held()).toEqual([]);
  });

  test('a barcode whose answer is lost is found all the same', async () => {
    await signIn('AU');
    await app.service.hold(CREATION);
    begin();
    await until(async () => expect(await held()).toHaveLength(1));
    await pass(16);
    await isIdle();
    expect(getCurrentPreApproval(getState())?.barCode).toBeDefined();
    expect([getState().preApprovals.preApprovalSummary, toasts()]).toEqual([null, []]);
  });

  test('one that was never made is told of, and the next press makes it', async () => {
    await signIn('AU');
    await app.service.failNext(CREATION, 503);
    await create();
    expect(toasts()).toMatchObject([
      { message: expect.stringMatching(/^We didn’t get an answer/) },
    ]);
    expect(getErrorMessage(getState())).toBeUndefined();
    await create();
    expect(await held()).toEqual(['POS ACTIVATED']);
  });

  test('a refused barcode closes its sheet and says why', async () => {
    await signIn('AU', { hasCard: true });
    await app.service.failNext(CREATION, 422, 'card_expiry');
    await create();
    expect(isOpen('tolvenarCardBottomSheet')).toBe(false);
    expect(toasts()).toMatchObject([{ textToDismiss: 'Update now' }]);
    expect(app.count(actions.CANCEL_PRE_APPROVAL_REQUEST)).toBe(0);
  });

  test('a sheet that is closed while the barcode is made cancels it once it is there', async () => {
    await signIn('AU', { hasCard: true });
    await app.service.hold(CREATION);
    begin();
    await until(async () => expect(await held()).toHaveLength(1));
    dispatch(actions.cancelPreApproval());
    await app.service.release();
    await until(async () => expect(await held()).toEqual(['POS CANCELLED']));
  });

  test('the card’s pre-approval and a barcode replace one another', async () => {
    await signIn('AU', { hasCard: true });
    await create('CARD');
    expect(getState().tolvenarCard.showWatchToast).toBe(true);
    await create('BARCODE');
    expect(await held()).toEqual(['POS ACTIVATED', 'POS_CARD CANCELLED']);
    expect(app.count(actions.CANCEL_PRE_APPROVAL_SUCCESS)).toBe(1);
  });

  test('a card scan is asked for until one matches; without a summary it fails', async () => {
    await signIn('US', { hasCard: true });
    const scan = cards.checkScannedCard({ number: '4000000000001234', isCardValid: true });
    await doUntil(cards.CARD_SCAN_FAILURE, scan);

    await app.service.setShop({ asksForCardScan: true });
    await create('CARD');
    expect([route(), toasts()]).toEqual(['cardScan', []]);
    await doUntil(cards.CARD_SCAN_SUCCESS, scan);
    await create('CARD');
    expect(await held()).toEqual(['POS_CARD ACTIVATED']);
  });
});

describe('how a purchase ends', () => {
  const purchases = () =>
    phonePart('reports')
      .events.get()
      .filter(({ name }) => name === 'purchase');

  test.each([
    ['AU', 'AUD', true],
    ['GB', 'GBP', false],
  ] as const)('a barcode in %s', async (country, currency, isPinged) => {
    await signIn(country);
    await create();
    const { orderId = '' } = await app.service.scanBarcode({ consumer: inStore.consumer });
    await deliver();
    await app.store.seen(actions.CLEAR_PRE_APPROVAL);
    expect(route()).toBe('preApprovalRedemptionSuccessModal');
    expect(getState().order.items[orderId]).toBeDefined();
    await until(() =>
      expect(purchases()).toMatchObject([
        { properties: { value: 120, currency, merchantName: 'Otter & Pine' } },
      ]),
    );
    expect(tracked().includes('gtag_in_store_sale')).toBe(isPinged);
  });

  test.each([
    ['a paid', {}],
    ['a refused', { refusal: 'card_declined' }],
  ])('%s barcode closes its sheet', async (_, outcome) => {
    await signIn('AU', { hasCard: true });
    await create();
    expect(isOpen('tolvenarCardBottomSheet')).toBe(true);
    await app.service.scanBarcode({ consumer: inStore.consumer, ...outcome });
    await deliver();
    await app.store.seen(actions.CLEAR_PRE_APPROVAL);
    expect(isOpen('tolvenarCardBottomSheet')).toBe(false);
  });

  test('a barcode uses up the promotion', async () => {
    await signIn('AU');
    await app.service.assignPromotion(inStore.consumer);
    await doUntil('promoEvents/SHOW_PROMO_TOOLTIP', checkActivePromotions());
    await create();
    await app.service.scanBarcode({ consumer: inStore.consumer });
    await deliver();
    await until(() => expect(getState().promoEvents.latestAssignedPromotion).toBeNull());
  });

  test('the card: code, wallet, terminal, and the promotion is used up', async () => {
    await signIn('US', { hasCard: true });
    await app.service.assignPromotion(inStore.consumer);
    await doUntil('promoEvents/SHOW_PROMO_TOOLTIP', checkActivePromotions());
    dispatch(updateTolvenarCardAddedToWallet(true));
    await prefer(WITH_CODE);
    begin('CARD');
    await arrivalAt('tolvenarCardCVV');
    dispatch(cards.submitCardCvv('123'));
    await isIdle();
    expect(isOpen('tolvenarCardCVV')).toBe(false);
    expect(app.count('SHOW_WALLET_TO_PAY_IN_STORE')).toBe(1);

    await app.service.tapCard({ consumer: inStore.consumer });
    await deliver();
    await arrivalAt('tolvenarCardPreApprovalSuccessModal');
    await until(() => expect(getState().promoEvents.latestAssignedPromotion).toBeNull());
    expect(getCurrentPreApproval(getState())).toBeNull();
  });

  test('a promotion with a number in it is kept, but raises no tooltip', async () => {
    await signIn('AU');
    await app.service.assignPromotion(inStore.consumer, 10);
    dispatch(checkActivePromotions());
    await until(() =>
      expect(getState().promoEvents).toMatchObject({
        latestAssignedPromotion: { promoDiscount: 10 },
      }),
    );
    expect(getState().promoEvents.showPromoTooltip).toBe(false);
  });

  test.each([
    ['AMOUNT_LT_MINIMUM', /must be over \$35\.00/, 'OK, got it', () => isOpen('walletTab')],
    [
      'INCORRECT_PIN_ENTERED',
      /Incorrect PIN/,
      'Update PIN',
      () => app.count('CHANGE_TOLVENAR_CARD_PIN') === 1,
    ],
    [
      'INSUFFICIENT_FUNDS',
      /insufficient funds/,
      'Update now',
      () => route() === 'tolvenarCardPaymentList',
    ],
    [
      'MERCHANT_NOT_SUPPORTED',
      /not accepted/,
      'Find participating stores',
      () => route() === 'storeLocationsModal',
    ],
    ['UNHEARD_OF', /^Something’s wrong/, 'Try again', () => isOpen('walletTab')],
  ])('the terminal declines: %s', async (refusal, message, label, hasLedOn) => {
    await signIn('US', { hasCard: true });
    await create('CARD');
    await app.service.tapCard({ consumer: inStore.consumer, refusal });
    await deliver();
    await until(() => expect(getCurrentPreApproval(getState())).toBeNull());
    expect(toasts()).toMatchObject([
      { message: expect.stringMatching(message), textToDismiss: label },
    ]);
    toasts()[0]?.onTextToDimissPress?.();
    expect(hasLedOn()).toBe(true);
  });
});

test('a barcode that ran out while the phone slept is gone when the app comes back', async () => {
  await signIn('AU');
  await create();
  dispatch(appDidEnterForeground());
  expect(getCurrentPreApproval(getState())?.status).toBe('ACTIVATED');
  phonePart('clock').ahead.set(20 * 60_000);
  dispatch(appDidEnterForeground());
  expect(getCurrentPreApproval(getState())).toBeNull();
});

describe('a QR code', () => {
  const AUTHORISE = 'POST consumers/qr/authorise/*';
  const steps = async () =>
    (await app.service.requests()).flatMap(({ path }) => /\/qr\/(\w+)/.exec(path)?.[1] ?? []);
  const states = async () =>
    (await app.service.inStore(inStore.consumer)).qrOrders.map(({ state }) => state);

  async function scan(outcome?: 'expired' | 'declined') {
    const { qrCode } = await app.service.showQrCode({ consumer: inStore.consumer, outcome });
    dispatch(scanQrCodeFlow());
    expect(route()).toBe('qrCodeScanModal');
    dispatch(qrCodeScanned(qrCode));
    dispatch(qrCodeScanned(qrCode));
    await until(() => expect(getState().qrCode.isPosting).toBe(false));
  }

  beforeEach(async () => {
    await signIn('AU');
    await doUntil(actions.CREATE_PRE_APPROVAL_FLOW_SUCCESS, scanQrCodeFlow());
  });

  test('that has expired', async () => {
    await scan('expired');
    expect(alerts.get()).toMatchObject([
      { title: 'Whoops!', message: expect.stringMatching(/no longer valid/) },
    ]);
    expect([route(), await steps()]).toEqual(['preApproval', ['acquire']]);
  });

  test('that is declined closes its request, says so, and withdraws nothing', async () => {
    await scan('declined');
    await doUntil('qrCode/AUTHORISE_QR_CODE_FAILURE', authoriseQrCodePayment());
    expect(alerts.get()).toMatchObject([
      { message: expect.stringMatching(/issue with your account.* \d+/) },
    ]);
    expect([route(), await steps()]).toEqual(['preApproval', ['acquire', 'authorise']]);
  });

  test('stays after another failure, and is withdrawn once by a back that names no route', async () => {
    await scan();
    await app.service.failNext(AUTHORISE, 500);
    await doUntil('QUEUE_TOAST', authoriseQrCodePayment());
    expect(getState().qrCode.errorMessage).toBeNull(); // "You have not been charged": nobody knew that
    await app.service.failNext(AUTHORISE, 422);
    await doUntil('qrCode/AUTHORISE_QR_CODE_FAILURE', authoriseQrCodePayment());
    expect(getState().qrCode.errorMessage).toMatch(/You have not been charged/);
    NavigationService.navigate('qrCodeHelpModal');
    NavigationService.goBack();
    expect(route()).toBe('paymentAuthorization');
    NavigationService.goBack();
    await app.store.seen('qrCode/CANCEL_QR_CODE_SUCCESS');
    expect(await steps()).toEqual(['acquire', 'authorise', 'authorise', 'cancel']);
  });

  test('whose approval is not answered is looked up, and bought once', async () => {
    await scan();
    await app.service.hold(AUTHORISE);
    dispatch(authoriseQrCodePayment());
    dispatch(authoriseQrCodePayment());
    await until(async () => expect(await states()).toEqual(['paid']));
    await pass(16);
    await arrivalAt('preApproval');
    expect([getCurrentPreApproval(getState()), toasts()]).toEqual([null, []]);
    await deliver();
    await arrivalAt('preApprovalRedemptionSuccessModal');
    expect(await steps()).toEqual(['acquire', 'authorise']);
  });

  test('is found paid also when its pre-approval came without an end', async () => {
    await app.store.seen(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS);
    const endless = { ...getCurrentPreApproval(getState()), expiresAt: undefined };
    dispatch({ type: actions.GET_CURRENT_PRE_APPROVAL_SUCCESS, data: [endless] } as {
      type: string;
    });
    await scan();
    await app.service.hold(AUTHORISE);
    dispatch(authoriseQrCodePayment());
    await until(async () => expect(await states()).toEqual(['paid']));
    await pass(16);
    await arrivalAt('preApproval');
    expect(toasts()).toEqual([]);
  });

  test('whose approval only a later reading shows closes its request, too', async () => {
    await scan();
    await app.service.failNext('GET consumers/pre-approvals', 503);
    await app.service.hold(AUTHORISE);
    dispatch(authoriseQrCodePayment());
    await until(async () => {
      await pass(1);
      expect(route()).toBe('preApproval');
    });
    expect(await steps()).toEqual(['acquire', 'authorise']);
  });

  test('whose approval never arrived is not taken for paid when its time is over', async () => {
    await scan();
    await app.service.failNext(AUTHORISE, 503);
    await doUntil('QUEUE_TOAST', authoriseQrCodePayment());
    await pass(901);
    await doUntil('qrCode/AUTHORISE_QR_CODE_FAILURE', authoriseQrCodePayment());
    expect(app.count('qrCode/AUTHORISE_QR_CODE_SUCCESS')).toBe(0);
  });
});
