import type { FailureAction } from '../../services/errorHelpers';
import type { Outcome } from '../../services/request/ApiError';
import type { ConsumerAddress } from './addresses';
import type { ConsumerState, MarketingSubscription } from './consumerState';

/** What the actions that the slice takes may carry. */
export interface ConsumerAction
  extends FailureAction,
    Partial<Omit<ConsumerState, keyof FailureAction>>,
    Partial<MarketingSubscription> {
  // biome-ignore lint/suspicious/noExplicitAny: each reply gets its shape where it is taken in
  data?: any;
  /** What is known of a change that failed. */
  outcome?: Outcome;
  /** The residential address that was sent. */
  address?: ConsumerAddress;
  /** Of the delivery address that was changed. */
  deliveryAddressId?: number;
}
