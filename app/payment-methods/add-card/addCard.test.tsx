/*
 * Renders the card and address screens in a test app, acts on them as a user would, and checks the
 * route and the stored card afterwards. The first test submits a card and then runs the request's
 * own callback, so success is played by hand. The second walks through the typed address form,
 * first incomplete and then complete.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawApp } from '../../../tests/drawApp';
import { goTo } from '../../../tests/goTo';
import { typedCard } from '../../../tests/typedCard';
import { isOpen } from '../../base/navigation/isOpen';
import { screens } from '../screens';
import { newCardDetailsChanged, PAYMENT_ADD_CARD_REQUESTED } from '../store/actions';

const { addCard, addCardAddressManual } = screens;
const press = (text: string) => fireEvent.click(screen.getByText(text));

test.each([
  [{}, undefined, 'preApprovalPaymentList'],
  [{ backRouteName: 'preApproval' }, undefined, 'preApproval'],
  [{ backRouteName: 'preApproval' }, 'ordersManagement', 'ordersManagement'],
])('opened with %j, and left for %s, a success leads to %s', (params, elsewhere, destination) => {
  const app = drawApp({ addCard });
  const card = typedCard('4111111111111111');
  app.dispatch(newCardDetailsChanged(card));
  act(() => goTo('preApprovalPaymentList', {}));
  act(() => goTo('addCardInPreApprovals', params));
  press('Add this card');
  // The recorded action carries the callback that runs on success. Holding on to it lets the test
  // leave the screen before the card is accepted.
  const request = app.actions.find(({ type }) => type === PAYMENT_ADD_CARD_REQUESTED);
  expect(request).toMatchObject({
    originPath: 'PROFILE',
    cardParams: { cardNumber: card.cardNumber, address: null },
  });
  if (elsewhere) act(() => goTo(elsewhere));
  // This stands for a card typed after the request went out: the callback must leave '5555' in the
  // store and not clear it.
  app.dispatch(newCardDetailsChanged({ cardNumber: '5555' }));
  act(request?.callback as () => void);
  expect(app.getState().cards.newCard.cardNumber).toBe('5555');
  expect(app.route().routeName).toBe(destination);
  expect(isOpen('addCardInPreApprovals')).toBe(false);
});

test('a typed address returns to the order’s form once it is complete', () => {
  const app = drawApp({ addCardAddressManual });
  for (const route of ['orderPayment', 'ordersAddressSearch', 'ordersAddressManual'])
    act(() => goTo(route, {}));
  const type = (label: string, value: string) =>
    fireEvent.change(screen.getByLabelText(label), { target: { value } });
  press('Continue');
  // Pressing Continue on the empty form must not store an address.
  expect(app.getState().cards.newCard.address).toBeUndefined();
  type('street1', '1 Elm');
  type('state', 'Yorks');
  type('postcode', 'LS1');
  press('Continue');
  screen.getByText('City is required');
  type('city', 'Otley');
  press('Continue');
  expect(app.route().routeName).toBe('orderPayment');
});
