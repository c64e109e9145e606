import { expect, test } from 'vitest';
import { HELP_LINE_BY_COUNTRY_CODE } from '../../../base/constants/regions';
import { setRegionData } from '../../../profile/store/consumerActions';
import * as reset from './actions';
import { passwordResetReducer } from './reducer';

type Slice = ReturnType<typeof passwordResetReducer>;
const after = (...actions: Parameters<typeof passwordResetReducer>[1][]) =>
  actions.reduce<Slice | undefined>(passwordResetReducer, undefined);

const { AU, CA } = HELP_LINE_BY_COUNTRY_CODE;

test.each([
  [reset.EMAIL_INFORMATION_FAILURE, 'too_many_requests', 'Sorry, we encountered a problem'],
  [reset.RESET_PASSWORD_FAILURE, 'identical_password', "You can't use your most recent password."],
  [
    reset.REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE,
    'timeout_error',
    'Sorry, we had trouble resetting your password',
  ],
  [reset.REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE, 'account_disabled', `team on ${AU} for help`],
])('%s with %s: %s', (type, errorCode, text) => {
  const failed = after({ type, error: { json: { errorCode } } });
  expect(failed).toMatchObject({
    errorKey: errorCode,
    errorMessage: expect.stringContaining(text),
  });
  const next = passwordResetReducer(failed, reset.fetchEmailInformation('a@example.com'));
  expect(next.errorMessage).toBeUndefined();
});

test('a Canadian is told the Canadian help line', () => {
  const type = reset.RESET_PASSWORD_FAILURE;
  const error = { json: { errorCode: 'account_closed' } };
  const { errorMessage } = after(setRegionData('NORTH_AMERICA', 'CA'), { type, error }) ?? {};
  expect(errorMessage).toContain(CA);
});

test('each recovery asks its own questions', () => {
  const ask = (...challenges: reset.TwoFactorChallenge[]) => ({
    type: reset.START_EMAIL_RECOVERY_FLOW,
    challenges,
  });
  const first = ask({ type: 'PHONE_NUMBER' }, { type: 'CREDIT_CARD', hint: '0042' });
  expect(after(first)).toMatchObject({
    showMobilePrompt: true,
    showDobPrompt: false,
    showCreditCardPrompt: true,
    ccHint: '0042',
  });
  expect(after(first, ask({ type: 'DATE_OF_BIRTH' }, { type: 'PET' }))).toMatchObject({
    showMobilePrompt: false,
    showDobPrompt: true,
    showCreditCardPrompt: false,
    ccHint: '',
  });
});
