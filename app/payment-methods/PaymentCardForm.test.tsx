import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawApp } from '../../tests/drawApp';
import { goTo } from '../../tests/goTo';
import { NavigationService } from '../base/navigation/NavigationService';
import { phonePart } from '../platform/phonePart';
import { setRegionData } from '../profile/store/consumerActions';
import { PaymentCardForm } from './PaymentCardForm';
import {
  addCardError,
  FETCH_CARDS_CONFIGURATION_SUCCESS,
  resetNewCard,
  updateBillingAddress,
} from './store/actions';
import { cardsRootSaga } from './workflows/cardsRootSaga';

const PlainForm = () => <PaymentCardForm />;
const FormUnderModal = () => <PaymentCardForm showFailureModal />;

function open(route = 'orderPayment', Form = PlainForm) {
  const app = drawApp({ [route]: Form, addCard: Form }, [cardsRootSaga]);
  app.dispatch({
    type: FETCH_CARDS_CONFIGURATION_SUCCESS,
    data: [{ name: 'VISA', regex: '^4', supported: true }],
  });
  app.dispatch(setRegionData('NORTH_AMERICA', 'US'));
  act(() => goTo(route, {}));
  return { ...app, card: () => app.getState().cards.newCard };
}

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
function type(label: string, text: string) {
  act(() => field(label).focus());
  for (const key of text)
    fireEvent.change(field(label), { target: { value: field(label).value + key } });
}

test('every keystroke is in the store, and a reset leaves only the address', () => {
  const app = open();
  app.dispatch(
    updateBillingAddress({ street1: '1 Elm', city: 'Bend', state: 'OR', postcode: '97701' }),
  );
  type('cardNumber', '4111111111111111');
  expect(document.activeElement).toBe(field('cardHolderName'));
  expect(app.getState().cards.error).toBeNull();
  type('cardExpiryMonth', '152');
  type('cardExpiryYear', '31');
  expect(document.activeElement).toBe(field('cardSecurityCode'));
  expect(field('cardSecurityCode').type).toBe('password');
  expect(app.card()).toMatchObject({
    cardNumber: '4111111111111111',
    cardExpiryMonth: '12',
    cardExpiryYear: '31',
  });

  app.dispatch(resetNewCard());
  expect(field('cardNumber').value).toBe('');
  screen.getByText('1 Elm, Bend, OR, 97701');
});

test('errors of the fields stand under them, also while the owner shows the others', () => {
  const app = open('orderPayment', FormUnderModal);
  type('cardNumber', '4111111111111112');
  screen.getByText('This is not a valid card number');
  type('cardHolderName', 'Al 123');
  screen.getByText('Too many numbers in name field');
  app.dispatch(addCardError('Expiry date is required', 'cardExpiry'));
  expect(screen.queryByText(/Expiry date is required|Too many/)).toBeNull();
});

test('American Express is known without the configuration, and remembered', () => {
  open();
  type('cardNumber', '378282246310005');
  expect(field('cardNumber').value).toBe('3782 822463 10005');
  fireEvent.change(field('cardNumber'), { target: { value: '' } });
  screen.getByText('Scan Card');
  expect(field('cardSecurityCode').maxLength).toBe(4);
});

test('a Visa that is scanned or pasted after an American Express is grouped like a Visa', async () => {
  open();
  const { shown, holdUp } = phonePart('cardScanner');
  phonePart('cameraPermission').answer.set('allowed');
  type('cardNumber', '378282246310005');
  fireEvent.change(field('cardNumber'), { target: { value: '4111111111111111' } });
  expect(field('cardNumber').value).toBe('4111 1111 1111 1111');

  fireEvent.change(field('cardNumber'), { target: { value: '378282246310005' } });
  fireEvent.change(field('cardNumber'), { target: { value: '' } });
  fireEvent.click(screen.getByText('Scan Card'));
  await waitFor(() => expect(shown.get()).not.toBeNull());
  await act(async () => holdUp({ number: '4111111111111111', month: '7', year: '31' }));
  expect(field('cardNumber').value).toBe('4111 1111 1111 1111');
});

test('a scan goes into the store, unless it has no number', async () => {
  const app = open();
  const { shown, holdUp } = phonePart('cardScanner');
  phonePart('cameraPermission').answer.set('allowed');
  for (const card of [
    { holder: 'Nobody' },
    { number: '5555555555554444', month: '7', year: '31' },
  ]) {
    expect(app.card()).toEqual({});
    fireEvent.click(screen.getByText('Scan Card'));
    await waitFor(() => expect(shown.get()).not.toBeNull());
    await act(async () => holdUp(card));
  }
  expect(app.card()).toEqual({
    cardNumber: '5555555555554444',
    cardExpiryMonth: '07',
    cardExpiryYear: '31',
    usedOCR: true,
  });
});

test.each([
  ['orderPayment', 'ordersAddressSearch'],
  ['orderPaymentMain', 'ordersAddressSearch'],
  ['registerAddCard', 'addCardAddressSearch'],
  ['addCardInPreApprovals', 'addCardAddressSearch'],
])('"Change" leads from %s to %s, and back', (from, search) => {
  const app = open(from);
  fireEvent.click(screen.getByText('Change'));
  expect(app.route().routeName).toBe(search);
  act(() => void NavigationService.goBack());
  expect(app.route().routeName).toBe(from);
});
