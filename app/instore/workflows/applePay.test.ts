import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { setFlags } from '../../services/flags/store/actions';
import * as actions from '../store/actions';
import { getErrorMessage } from '../store/selectors';
import { watchCreatePreApproval } from './runCreatePreApprovalFlow';

/** The creation alone, up to where it waits for the phone's sheet. */
function confirmWithApplePay() {
  const store = startStore([watchCreatePreApproval]);
  const on = { enabled: true };
  const cardSetup = { url: 'https://tokens.example/', traceId: 't1' };
  for (const action of [
    setFlags({ 'apple-pay-servicing': on, 'apple-pay-standard': on }),
    { type: 'consumer/FETCH_CONSUMER_SUCCESS', data: { id: '1', profileConfirmed: true } },
    { type: 'SET_APPLE_PAY_AVAILABILITY', applePayAvailability: 'available' },
    { type: 'CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS' },
    { type: actions.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS, data: { id: 's1', cardSetup } },
    actions.createPreApproval('CREDIT_CARD', 'CARD'),
  ]) {
    store.dispatch(action);
  }
  expect(store.actions.at(-1)).toEqual({ type: 'GET_APPLE_PAY_TOKEN_REQUEST', paymentId: 's1' });
  return store;
}

test('the sheet’s source is tokenised for the summary, whatever method the press named', () => {
  const store = confirmWithApplePay();
  store.dispatch({ type: 'GET_APPLE_PAY_TOKEN_SUCCESS', paymentSourceId: 'source-1' });
  expect(store.actions.at(-1)).toMatchObject({
    type: 'TOKENIZE_CARD_REQUEST',
    cardParams: { paymentSourceId: 'source-1' },
    shouldComplete: false,
    traceId: 't1',
  });
});

test('a closed sheet ends the creation without a word', () => {
  const store = confirmWithApplePay();
  store.dispatch({ type: 'GET_APPLE_PAY_TOKEN_FAILURE', userCancelled: true });
  expect(store.types().slice(-3)).toEqual([
    'CLEAR_ORDER_ERROR_STATE',
    actions.CREATE_PRE_APPROVAL_FLOW_CANCELLED,
    actions.CREATE_PRE_APPROVAL_FLOW_FAILURE,
  ]);
  expect(getErrorMessage(store.getState())).toBeUndefined();
});

test.each([
  [undefined, /^Something went wrong/],
  [{ json: { data: { card_type: 'PREPAID' } } }, /^Prepaid cards/],
])('a token that fails is told in a toast', (error, message) => {
  const store = confirmWithApplePay();
  store.dispatch({ type: 'EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE', error });
  store.dispatch({ type: 'GET_APPLE_PAY_TOKEN_FAILURE' });
  expect(store.actions.at(-2)).toMatchObject({
    type: 'QUEUE_TOAST',
    message: expect.stringMatching(message),
  });
});
