import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { expect, test, vi } from 'vitest';
import { drawApp } from '../../tests/drawApp';
import { goTo } from '../../tests/goTo';
import { phonePart } from '../platform/phonePart';
import {
  getApplePayPendingPaymentTokenFailure,
  SET_APPLE_PAY_AVAILABILITY,
} from './apple-pay/store/actions';
import { PaymentsContainer } from './PaymentsContainer';
import {
  FETCH_CARDS_CONFIGURATION_SUCCESS,
  LIST_CARDS_SUCCESS,
  newCardDetailsChanged,
} from './store/actions';

const card = (token: string, year: number, more = {}) => ({
  token,
  brand: 'VISA',
  truncatedNumber: token,
  expiry: `${year}-07-31`,
  allowed: true,
  ...more,
});
const saved = [
  card('1111', 2027),
  card('2222', 2030, { cvvRequired: true }),
  card('3333', 2029, { allowed: false, issuingBank: 'Fernhollow', creditCardType: 'CREDIT' }),
];
const ISSUER_CHECK = 'card-issuer-check-enabled';

interface Setting extends Partial<ComponentProps<typeof PaymentsContainer>> {
  cards?: object[];
  availability?: string;
  flags?: string[];
}

function draw({
  cards = saved,
  availability = 'available',
  flags = ['apple-pay-standard'],
  ...props
}: Setting = {}) {
  const confirmAction = vi.fn();
  const app = drawApp({
    orderPayment: () => (
      <PaymentsContainer
        cardToken="1111"
        cardMethod="CREDIT_CARD"
        confirmAction={confirmAction}
        {...props}
      />
    ),
  });
  app.turnOn(Object.fromEntries(['apple-pay-servicing', ...flags].map((flag) => [flag, {}])));
  app.dispatch({ type: SET_APPLE_PAY_AVAILABILITY, applePayAvailability: availability });
  app.dispatch({
    type: FETCH_CARDS_CONFIGURATION_SUCCESS,
    data: [{ name: 'VISA', regex: '^4', supported: true }],
  });
  app.dispatch({ type: LIST_CARDS_SUCCESS, data: cards });
  phonePart('reports').events.set([]);
  act(() => void goTo('orderPayment', {}));
  return { app, confirmAction };
}

const press = (text: string | RegExp) => fireEvent.click(screen.getByText(text));
const applePayRow = () =>
  screen.queryAllByRole('radio').find((row) => /Apple/.test(row.textContent));
const chooseApplePay = () => fireEvent.click(applePayRow() as HTMLElement);
const endings = (checked?: boolean) =>
  screen.getAllByRole('radio', { checked }).map((row) => /\d{4}|Apple/.exec(row.textContent)?.[0]);
const isEnabled = (text: string) =>
  screen.getByText(text).closest('[role=button]')?.getAttribute('aria-disabled') !== 'true';
const changes = () =>
  phonePart('reports')
    .events.get()
    .filter(({ name }) => name === 'Change Payment Method')
    .map(({ properties }) => properties);

test('the order’s card comes first, and a card that asks for its code pays only with it', () => {
  const { confirmAction } = draw({ availability: 'notAvailable' });
  expect(endings()).toEqual(['1111']);
  press('Show my other cards');
  expect(endings()).toEqual(['1111', '2222', '3333']);
  press(/2222/);
  press('Continue');
  expect(confirmAction).not.toHaveBeenCalled();
  fireEvent.change(screen.getByTestId('paymentCvvCodeInput'), { target: { value: '737' } });
  press('Continue');
  expect(confirmAction).toHaveBeenCalledExactlyOnceWith({
    cardParams: { token: '2222', cardSecurityCode: '737' },
    isNewCard: false,
    isPayingWithApplePay: false,
  });
  expect(changes()).toEqual([]);
});

test('a restricted card can’t be confirmed; another, a new one and Apple Pay can', () => {
  draw({ cardToken: '3333', showAllCards: true, flags: ['apple-pay-standard', ISSUER_CHECK] });
  screen.getByText(/Fernhollow has restricted their credit cards/);
  expect(isEnabled('Continue')).toBe(false);
  chooseApplePay();
  expect(screen.queryByText(/restricted/)).toBeNull();
  expect(isEnabled('Confirm')).toBe(true);
  press(/1111/);
  expect(isEnabled('Continue')).toBe(true);
  press(/3333/);
  press('Use a new card');
  expect(isEnabled('Continue')).toBe(true);
  expect(changes()).toEqual([
    { paymentMethod: 'ApplePay', context: 'OrderPayInstalment' },
    { paymentMethod: 'CreditCard', context: 'OrderPayInstalment' },
  ]);
});

test('without a saved card the form stands alone and can be confirmed, whatever is checked', () => {
  const { app, confirmAction } = draw({
    cards: [],
    flags: [ISSUER_CHECK],
    buttonDisabledUntilSelectionChanges: true,
  });
  expect(screen.queryByText('Use a new card')).toBeNull();
  app.dispatch(newCardDetailsChanged({ cardNumber: '4111111111111111' }));
  press('Continue');
  const paid = { isNewCard: true, cardParams: { cardNumber: '4111111111111111' } };
  expect(confirmAction.mock.calls).toMatchObject([[paid]]);

  app.dispatch({ type: LIST_CARDS_SUCCESS, data: saved }); // the connection is back
  press('Continue');
  expect(confirmAction.mock.calls).toMatchObject([[paid], [paid]]);
});

test('a change is confirmed only while the choice differs from the order’s method', () => {
  draw({ showAllCards: true, buttonDisabledUntilSelectionChanges: true });
  expect(isEnabled('Continue')).toBe(false);
  press(/3333/);
  expect(isEnabled('Continue')).toBe(true);
  press(/1111/);
  expect(isEnabled('Continue')).toBe(false);
  chooseApplePay();
  expect(isEnabled('Confirm')).toBe(true);
});

test('an order that a bank account pays is paid once a card is chosen', () => {
  draw({ cardToken: 'bank-account', cardMethod: 'ACH_BANK_ACCOUNT' });
  expect(isEnabled('Continue')).toBe(false);
  fireEvent.click(screen.getAllByRole('radio')[0] as HTMLElement);
  expect(isEnabled('Continue')).toBe(true);
});

test('a closed sheet brings the order’s card back, but not one closed before the choice', () => {
  const { app, confirmAction } = draw();
  app.dispatch(getApplePayPendingPaymentTokenFailure('userCancelled'));
  chooseApplePay();
  press('Confirm');
  expect(confirmAction.mock.calls).toMatchObject([[{ isPayingWithApplePay: true }]]);
  app.dispatch(getApplePayPendingPaymentTokenFailure('userCancelled'));
  expect(endings(true)).toEqual(['1111']);
});

test('an order paid by Apple Pay, on a phone without it, has no button until a card is chosen', () => {
  draw({ cardToken: 'apple-pay', cardMethod: 'APPLE_PAY', availability: 'notAvailable' });
  expect(endings(true)).toEqual(['Apple']);
  screen.getByText(/support Apple\sPay/);
  expect(screen.queryByText(/^(Continue|Confirm)$/)).toBeNull();
  press(/2222/);
  expect(isEnabled('Continue')).toBe(true);
});

test('with an empty wallet, going back to the order’s Apple Pay charges no card tapped before', () => {
  const { confirmAction } = draw({
    cardToken: 'apple-pay',
    cardMethod: 'APPLE_PAY',
    availability: 'availableNoUsablePaymentMethod',
    showAllCards: true,
  });
  press(/1111/);
  chooseApplePay();
  press('Continue');
  expect(confirmAction.mock.calls).toMatchObject([[{ cardParams: { token: 'apple-pay' } }]]);
});

test.each<[Setting, boolean, boolean]>([
  [{ flags: ['apple-pay-pay-now'], showApplePayPayNow: true }, true, false],
  [{ flags: ['apple-pay-pay-now'] }, false, false],
  [{ availability: 'availableNoUsablePaymentMethod' }, false, true],
  [{ availability: 'availableNoUsablePaymentMethod', cards: [] }, false, true],
])('%j: the Apple Pay row %s, the set-up button %s', (setting, hasRow, hasSetUp) => {
  draw(setting);
  expect(applePayRow() !== undefined).toBe(hasRow);
  expect(screen.queryByTestId('setUpBlack') !== null).toBe(hasSetUp);
  expect(isEnabled('Continue')).toBe(true);
});

test('leaving goes back to the saved methods and discards the typed card', () => {
  const { app } = draw();
  press('Use a new card');
  app.dispatch(newCardDetailsChanged({ cardNumber: '4111' }));
  cleanup();
  const { newCardTabSelected, newCard } = app.getState().cards;
  expect([newCardTabSelected, newCard.cardNumber]).toEqual([false, undefined]);
});
