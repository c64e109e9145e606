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
  watchDeliveryAddressesChanged,
} from './deliveryAddresses';
import { watchConsumerFetch, watchConsumerFetchSuccess } from './fetchConsumer';
import {
  watchConsumerFetchSessions,
  watchLogOutConsumerSession,
  watchSessionLoggedOut,
} from './sessions';
import {
  watchConsumerFetchSubscriptionStatus,
  watchConsumerToggleSubcription,
  watchConsumerToggleSubcriptionEmailNew,
  watchConsumerToggleSubcriptionPushNew,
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
  watchConsumerToggleSubcriptionEmailNew,
  watchConsumerToggleSubcriptionPushNew,
  watchConsumerFetchSuccess,
  watchConsumerFetchSessions,
  watchLogOutConsumerSession,
  watchSessionLoggedOut,
  watchConsumerAddressVerify,
  watchConsumerFetchDeliveryAddresses,
  watchConsumerUpdateDeliveryAddresses,
  watchConsumerDeleteDeliveryAddresses,
  watchDeliveryAddressesChanged,
  watchConsumerCreateDeliveryAddresses,
];

export function* consumerRootSaga(): Generator {
  yield* all(watchers.map((watch) => fork(watch)));
}
