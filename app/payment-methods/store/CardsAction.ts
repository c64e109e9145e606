import type { FailureAction } from '../../services/errorHelpers';
import type { Outcome } from '../../services/request/ApiError';
import type { updateBillingAddress } from './actions';
import type { NewCard, ThreeDSOrigin } from './records';

/** What the actions that the slice takes may carry. */
export interface CardsAction extends FailureAction {
  // biome-ignore lint/suspicious/noExplicitAny: each call has a reply of its own
  data?: any;
  /** What is known of a change that failed. */
  outcome?: Outcome;
  cardToken?: string;
  lastDigits?: string;
  token?: string | null;
  securityCode?: string | null;
  newCard?: NewCard;
  address?: ReturnType<typeof updateBillingAddress>['address'];
  errorKey?: string;
  errorMessage?: string;
  resultCode?: number | string;
  failure?: Pick<FailureAction, 'error'> & { json?: { errorCode?: string } };
  reported?: boolean;
  originPath?: ThreeDSOrigin;
}
