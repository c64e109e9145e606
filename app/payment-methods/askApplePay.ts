import type { SagaGenerator } from 'typed-redux-saga';
import { ask } from '../base/workflows/ask';
import {
  GET_APPLE_PAY_TOKEN_FAILURE,
  GET_APPLE_PAY_TOKEN_REQUEST,
  GET_APPLE_PAY_TOKEN_SUCCESS,
} from './apple-pay/store/actions';
import type { ApplePayPurpose } from './apple-pay/store/records';

interface SheetAnswer {
  /** Only when the consumer has approved. */
  paymentSourceId?: string;
  error?: unknown;
  userCancelled?: boolean;
}

/** Opens the phone's sheet. Without a purpose it approves a pre-approval. */
export function* askApplePay(
  paymentId: string | number,
  purpose?: ApplePayPurpose,
): SagaGenerator<SheetAnswer> {
  const request = { type: GET_APPLE_PAY_TOKEN_REQUEST, paymentId, ...purpose };
  const answers = [GET_APPLE_PAY_TOKEN_SUCCESS, GET_APPLE_PAY_TOKEN_FAILURE];
  return (yield* ask(request, answers)) as SheetAnswer;
}
