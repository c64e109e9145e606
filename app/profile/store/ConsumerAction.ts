import type { FailureAction } from '../../services/errorHelpers';
import type { ConsumerState, MarketingSubscription } from './consumerState';

/** What the actions that the slice takes may carry. */
export interface ConsumerAction
  extends FailureAction,
    Partial<Omit<ConsumerState, keyof FailureAction>>,
    Partial<MarketingSubscription> {
  // biome-ignore lint/suspicious/noExplicitAny: each reply gets its shape where it is taken in
  data?: any;
}
