import { t } from '../../i18n/translator';
import type { FailureAction } from '../../services/errorHelpers';
import { recordError } from '../../services/reporting/errors';
import { isRefusal } from '../../services/request/ApiError';

// What the consumer reads when something about cards or in-store payments failed, by failure type. Each builder takes
// the service's error code, or the key of an error of the app's own.

type Key = string | number | undefined;

export interface CardError {
  key: Key;
  message: string;
  /** Of the button that helps. */
  label?: string;
}
type Builder = (key?: Key) => CardError;

const DEFAULT = 'errors.default';

/** The text of a key in a group, or the first of the others that there is. */
const textIn = (group: string, key: Key, ...others: string[]) =>
  t(`${group}.${key}`, { defaults: others.map((scope) => ({ scope })) });

const anyFailure: Builder = (key) => ({ key, message: t(DEFAULT) });

const cardFailure =
  (type: string): Builder =>
  (key) => {
    const group = `cards.errors.${type}`;
    return { key, message: textIn(group, key, `${group}.defaultError`) };
  };

export const CardErrorMap = {
  LIST_CARDS_FAILURE: anyFailure,
  START_CARD_ADD_FAILURE: cardFailure('START_CARD_ADD_FAILURE'),
  TOKENIZE_CARD_FAILURE: cardFailure('TOKENIZE_CARD_FAILURE'),
  COMPLETE_CARD_ADD_FAILURE: cardFailure('COMPLETE_CARD_ADD_FAILURE'),
  DELETE_CARD_FAILURE: cardFailure('DELETE_CARD_FAILURE'),
  UPDATE_PREFERRED_CARD_FAILURE: anyFailure,
};

/** After the bank's challenge. No answer says nothing against the card. */
export const checkFailureText = ({ error }: FailureAction) =>
  t(`cards.threeDS.${isRefusal(error?.error) ? 'authenticationFailed' : 'initFailed'}`);

const preApprovalErrors = 'preApprovals.reducer.errors';
const LOST_ON_THE_WAY = 2;

/** For a card that could not be exchanged for a token: takes the result's code or the service's error code. */
export const handleTokenizeCardError: Builder = (code) => {
  if (code === LOST_ON_THE_WAY) recordError(new Error('Tokenization problem'));
  const group = `${preApprovalErrors}.TOKENIZE_CARD_FAILURE`;
  return { key: 'TOKENIZATION', message: textIn(group, code, `${group}.defaultError`, DEFAULT) };
};

const inStoreFailure: Builder = (key) => {
  const group = 'POS.card.preApprovals.error.POS_CARD_PRE_APPROVAL_FLOW_FAILURE';
  const text = (name: string) => textIn(group, `${key}.${name}`, `${group}.defaultError.${name}`);
  return { key, message: text('text'), label: text('label') };
};

const cancelFailure: Builder = (key) => ({
  key,
  message: textIn(`${preApprovalErrors}.CANCEL_PRE_APPROVAL_FAILURE`, key, DEFAULT),
});

/** Takes the type of the card behind Apple Pay. */
const walletTokenFailure: Builder = (cardType) => {
  const group = `${preApprovalErrors}.EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE`;
  const name = { PREPAID: 'prepaid', TOLVENAR: 'tolvenar' }[String(cardType)] ?? 'default';
  return { key: cardType, message: t(`${group}.message.${name}`), label: t(`${group}.label`) };
};

export const preApprovalsActionErrorMap = {
  PRE_APPROVAL_FLOW_FAILURE: inStoreFailure,
  CREATE_PRE_APPROVAL_FAILURE: inStoreFailure,
  CREATE_PRE_APPROVAL_SUMMARY_FAILURE: inStoreFailure,
  CARD_PRE_APPROVAL_FLOW_FAILURE: inStoreFailure,
  GET_CURRENT_PRE_APPROVAL_FAILURE: anyFailure,
  CANCEL_PRE_APPROVAL_FAILURE: cancelFailure,
  CANCEL_POS_CARD_PRE_APPROVAL_FAILURE: cancelFailure,
  TOKENIZE_CARD_FAILURE: handleTokenizeCardError,
  EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE: walletTokenFailure,
};
