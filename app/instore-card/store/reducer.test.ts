/*
 * Sends sequences of actions through a store and checks what becomes of the card's part of the
 * state. Each row names a case, lists its actions in order and gives the fields to expect, so
 * errors, merged records and the two wallet flags share one test body.
 */
import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import * as card from './actions';

/**
 * Without a second argument `error` is undefined, which stands for a request that was never sent.
 */
const failure = (type: string, error?: object) => ({ type, error });
const notFound = failure(card.GET_TOLVENAR_CARD_FAILURE, { error: 404 });
const refused = (json: object) => failure(card.GET_TOLVENAR_CARD_FAILURE, { error: 500, json });
const got = (data: object) => ({ type: card.GET_TOLVENAR_CARD_SUCCESS, data });
const wrongCode = (errorCode: string) =>
  failure(card.VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE, { json: { errorCode } });
const added = { type: card.ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS };
const saying = (text: RegExp) => ({ error: { message: expect.stringMatching(text) } });

// Order matters within a row. In 'records are merged' the 404 raises the flag, the first record
// lowers it and brings an empty list, and the second replaces the token alone, so the list is
// still there.
test.each([
  [
    'no card keeps an earlier error',
    [refused({ message: 'Closed' }), notFound],
    { tolvenarCardNotFound: true, error: { message: 'Closed' } },
  ],
  [
    'records are merged',
    [notFound, got({ token: 'a', walletTokens: [] }), got({ token: 'b' })],
    { tolvenarCardNotFound: false, token: 'b', walletTokens: [] },
  ],
  [
    'a time-out has its own text',
    [refused({ errorCode: 'timeout_error', message: 'x' })],
    saying(/having trouble loading/),
  ],
  [
    'a creation without reply',
    [failure(card.CREATE_TOLVENAR_CARD_FAILURE, {})],
    { error: { key: '' } },
  ],
  ['a creation that was never sent', [failure(card.CREATE_TOLVENAR_CARD_FAILURE)], { error: null }],
  ['a wrong code', [wrongCode('invalid_sms_code')], saying(/^Code is incorrect/)],
  [
    'the app’s clearing leaves the error',
    [wrongCode('other'), { type: 'error/CLEAR_ERROR' }],
    saying(/^An unexpected error/),
  ],
  ['its own clearing', [wrongCode('other'), { type: card.CLEAR_ERROR }], { error: null }],
  [
    'added to the phone',
    [added],
    { isTolvenarCardAddedToWallet: true, isTolvenarCardAddedToWatch: false },
  ],
  [
    'added to the watch',
    [{ ...added, isCardAddedToWatch: true }],
    { isTolvenarCardAddedToWallet: false, isTolvenarCardAddedToWatch: true },
  ],
])('%s', (_, happened, expected) => {
  const store = startStore([]);
  for (const action of happened) store.dispatch(action);
  // Compares the listed fields only; the others may hold anything.
  expect(store.getState().tolvenarCard).toMatchObject(expected);
});
