/*
 * Turns a failed load of the card into the key and message to store: a time-out gets its own text,
 * another failure the service's message, or a default when that is missing.
 */
import { t } from '../../i18n/translator';
import { type ApiError, TIMEOUT_ERROR_CODE } from '../../services/request/ApiError';
import { GET_TOLVENAR_CARD_FAILURE } from './actions';
import type { TolvenarCardError } from './records';

export const tolvenarCardActionErrorMap = {
  [GET_TOLVENAR_CARD_FAILURE]({ error }: { error?: Partial<ApiError> }): TolvenarCardError {
    const key = error?.json?.errorCode;
    const message =
      key === TIMEOUT_ERROR_CODE
        ? t('POS.card.tolvenarCard.errors.timeOutError')
        : error?.json?.message || t('POS.card.tolvenarCard.errors.defaultError');
    return { key, message };
  },
};
