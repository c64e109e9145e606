import { beforeEach, expect, test, vi } from 'vitest';
import { setSettings } from '../../base/settings';
import { setLocale } from '../../i18n/translator';
import { appSettings } from '../../platform/host';
import { getTolvenarError } from '../../services/errorHelpers';
import * as errors from '../../services/reporting/errors';
import { CardErrorMap, preApprovalsActionErrorMap } from './errorMaps';

const recordError = vi.spyOn(errors, 'recordError').mockImplementation(() => {});

beforeEach(() => {
  setSettings(appSettings());
  setLocale('en-AU');
  recordError.mockClear();
});

test.each([
  [CardErrorMap, 'LIST_CARDS_FAILURE', 'not_found', /^Sorry, we encountered a problem$/],
  [CardErrorMap, 'DELETE_CARD_FAILURE', 'precondition_failed', /outstanding orders/],
  [CardErrorMap, 'START_CARD_ADD_FAILURE', undefined, /couldn’t add your card/],
  [preApprovalsActionErrorMap, 'CANCEL_PRE_APPROVAL_FAILURE', 'new', /^Sorry, we encountered/],
  [preApprovalsActionErrorMap, 'CREATE_PRE_APPROVAL_FAILURE', 'new', /^[A-Z]/],
  [preApprovalsActionErrorMap, 'CARD_PRE_APPROVAL_FLOW_FAILURE', 'card_expiry', /expire/],
])('%#: %s, %s', (table, type, errorCode, message) => {
  const error = getTolvenarError(table, { type, error: { json: { errorCode } } });
  expect(error?.key).toBe(errorCode);
  expect(error?.message).toMatch(message);
  expect(error?.label ?? 'none').not.toMatch(/missing/);
});

test.each([
  [22, /belongs to another Tolvenar account/, 0],
  [2, /on the way/, 1],
  ['unknown', /a problem with your card/, 0],
])('tokenisation result %s', (code, message, reports) => {
  const { key, message: text } = preApprovalsActionErrorMap.TOKENIZE_CARD_FAILURE(code);
  expect({ key, text }).toEqual({ key: 'TOKENIZATION', text: expect.stringMatching(message) });
  expect(recordError).toHaveBeenCalledTimes(reports);
});
