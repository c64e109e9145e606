import { put, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import {
  CARD_CLIENT_SIDE_VALIDATION_REQUEST,
  type cardClientSideValidation,
  cardValidationFailure,
  cardValidationSuccess,
} from '../store/actions';
import {
  validateCardCvv,
  validateCardExpiry,
  validateCardName,
  validateCardNumber,
} from '../store/cardValidators';
import { getConfiguration } from '../store/selectors';

/** Answers at once, with the first field that fails. */
function* doCardClientSideValidation({
  card,
  onlyOnNumber,
}: ReturnType<typeof cardClientSideValidation>) {
  const cardNumber = validateCardNumber(card, yield* select(getConfiguration));
  const verdicts =
    onlyOnNumber || !cardNumber.isValid
      ? { cardNumber }
      : {
          cardHolderName: validateCardName(card),
          cardExpiry: validateCardExpiry(card),
          cardSecurityCode: validateCardCvv({ ...card, brand: cardNumber.extraData }),
        };
  const [failure] = Object.entries(verdicts).flatMap(([field, verdict]) =>
    verdict.isValid ? [] : [cardValidationFailure(field, verdict.description)],
  );
  yield* put(failure ?? cardValidationSuccess());
}

export const watchClientSideValidation = guarded(
  takeLatest,
  CARD_CLIENT_SIDE_VALIDATION_REQUEST,
  doCardClientSideValidation,
);
