/*
 * Starts every consumer watcher listed here as a saga of its own, so that they listen side by
 * side. The watchers come from the modules that do the work, and one that is imported but not put
 * in the list would never run.
 */
import { all, fork } from 'typed-redux-saga';
import {
  watchConsumerEmailUpdateStart,
  watchConsumerMobileUpdateStart,
  watchConsumerResendCodeStep,
  watchConsumerVerificationStep,
} from './contactChange';
import { watchConsumerCreate } from './createProfile';
import {
  watchConsumerCreateDeliveryAddresses,
  watchConsumerDeleteDeliveryAddresses,
  watchConsumerFetchDeliveryAddresses,
  watchConsumerUpdateDeliveryAddresses,
} from './deliveryAddresses';
import { watchConsumerFetch, watchConsumerFetchSuccess } from './fetchConsumer';
import { watchConsumerFetchSessions, watchLogOutConsumerSession } from './sessions';
import {
  watchConsumerFetchSubscriptionStatus,
  watchConsumerToggleSubcription,
  watchConsumerToggleSubcriptionEmailNew,
  watchConsumerToggleSubcriptionPushNew,
  watchUnknownSubscription,
} from './subscriptions';
import {
  watchConsumerAddressUpdate,
  watchConsumerAddressVerify,
  watchConsumerUpdate,
} from './updateProfile';

const watchers = [
  watchConsumerCreate,
  watchConsumerUpdate,
  watchConsumerFetch,
  watchConsumerAddressUpdate,
  watchConsumerEmailUpdateStart,
  watchConsumerMobileUpdateStart,
  watchConsumerVerificationStep,
  watchConsumerResendCodeStep,
  watchConsumerToggleSubcription,
  watchConsumerFetchSubscriptionStatus,
  watchUnknownSubscription,
  watchConsumerToggleSubcriptionEmailNew,
  watchConsumerToggleSubcriptionPushNew,
  watchConsumerFetchSuccess,
  watchConsumerFetchSessions,
  watchLogOutConsumerSession,
  watchConsumerAddressVerify,
  watchConsumerFetchDeliveryAddresses,
  watchConsumerUpdateDeliveryAddresses,
  watchConsumerDeleteDeliveryAddresses,
  watchConsumerCreateDeliveryAddresses,
];

export function* consumerRootSaga(): Generator {
  // A fork does not block, so all finishes as soon as the watchers are started. The forks stay
  // attached to this saga: it ends only when they have ended, cancelling it cancels them, and an
  // error that one of them lets through would stop the others too.
  yield* all(watchers.map((watch) => fork(watch)));
}
