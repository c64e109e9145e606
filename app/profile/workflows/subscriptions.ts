import {
  delay,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLeading,
} from 'typed-redux-saga';
import { fromHere } from '../../base/navigation/fromHere';
import { guarded } from '../../base/workflows/guarded';
import { on } from '../../base/workflows/on';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import {
  doFetchConsumerSubscriptionStatus,
  doToggleConsumerSubscription,
  doToggleConsumerSubscriptionNew,
} from '../../services/api/account';
import { APP_DID_ENTER_BACKGROUND } from '../../services/device/store/actions';
import { request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import { readUntilTold } from '../../services/workflows/readAnew';
import * as consumer from '../store/consumerActions';
import { refusalText } from '../store/consumerErrorFields';
import {
  getIsEmailSubscribed,
  getIsPushNotificationSubscribed,
  getIsSubscribed,
  getIsSubscriptionAwaited,
  getIsSubscriptionConfirmed,
} from '../store/consumerSelectors';

// The slice shows each change at once, and takes it back when the service refuses.

const PAUSE = 1000;

/**
 * One switch for both channels. Of several presses only the last one is sent, and what is pressed meanwhile goes out
 * after the answer: the service ends as the switch stands.
 */
function* toggleSubscription(): SagaGenerator<void> {
  const here = fromHere();
  do {
    yield* put(consumer.clearUpdateFinished());
    yield* lastPress();
    const isSubscribed = yield* select(getIsSubscribed);
    yield* errand(
      {
        ...request(
          doToggleConsumerSubscription,
          [consumer.TOGGLE_SUBSCRIPTION_SUCCESS, consumer.TOGGLE_SUBSCRIPTION_FAILURE],
          isSubscribed,
        ),
        successArgs: { isSubscribed },
        failureArgs: { isSubscribed },
      },
      {
        readAnew: consumer.fetchSubscriptionStatus,
        failure: refusalText('subscription'),
        isMade: (state) => getIsSubscriptionConfirmed(state) === isSubscribed,
        here,
      },
    );
  } while (yield* select(getIsSubscriptionAwaited));
}

function* lastPress(): SagaGenerator<void> {
  const { pressed } = yield* race({
    pressed: take(consumer.TOGGLE_SUBSCRIPTION_REQUEST),
    paused: delay(PAUSE),
    // Phones stop the app's timers then, and may end it.
    left: take(APP_DID_ENTER_BACKGROUND),
  });
  if (pressed) yield* lastPress();
}

const channels = {
  emailOptin: {
    answers: [
      consumer.TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW,
      consumer.TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW,
    ],
    property: 'emailOptIn',
    isOn: getIsEmailSubscribed,
  },
  pushNotificationOptin: {
    answers: [
      consumer.TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW,
      consumer.TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW,
    ],
    property: 'pushOptIn',
    isOn: getIsPushNotificationSubscribed,
  },
} as const;

/** Each request states both channels. */
const toggle = <Channel extends keyof typeof channels>(channel: Channel) =>
  untilSignOut(function* toggleChannel(action: { type: string } & Record<Channel, boolean>) {
    const { answers, property, isOn } = channels[channel];
    const isWanted = action[channel];
    yield* put(consumer.clearUpdateFinished());
    const email = subscriptionVerb(yield* select(getIsEmailSubscribed));
    const push = subscriptionVerb(yield* select(getIsPushNotificationSubscribed));
    const { outcome } = yield* errand(
      {
        ...request(doToggleConsumerSubscriptionNew, answers, email, push),
        successArgs: { [channel]: isWanted },
        failureArgs: { [channel]: !isWanted },
      },
      {
        readAnew: consumer.fetchSubscriptionStatus,
        failure: refusalText('subscription'),
        isMade: (state) => isOn(state) === isWanted,
      },
    );
    if (outcome === 'done') {
      ProductAnalytics.logEventWithProps('marketingSubscription', { [property]: isWanted });
    }
  });

const subscriptionVerb = (isSubscribed: boolean) => (isSubscribed ? 'subscribe' : 'unsubscribe');

export const watchConsumerToggleSubcription = guarded(
  takeLeading,
  consumer.TOGGLE_SUBSCRIPTION_REQUEST,
  untilSignOut(toggleSubscription),
);
export const watchConsumerFetchSubscriptionStatus = on(
  consumer.FETCH_SUBSCRIPTION_STATUS_REQUEST,
  () => ({
    ...request(doFetchConsumerSubscriptionStatus, [
      consumer.FETCH_SUBSCRIPTION_STATUS_SUCCESS,
      consumer.FETCH_SUBSCRIPTION_STATUS_FAILURE,
    ]),
    givesWay: true,
  }),
);
/** Until it is known no switch can be drawn. */
export const watchUnknownSubscription = guarded(
  takeLeading,
  consumer.FETCH_SUBSCRIPTION_STATUS_FAILURE,
  untilSignOut(function* askAgain() {
    const isKnown = (yield* select(getIsSubscriptionConfirmed)) !== null;
    if (!isKnown) yield* readUntilTold([consumer.fetchSubscriptionStatus()]);
  }),
);
export const watchConsumerToggleSubcriptionEmailNew = guarded(
  takeEvery,
  consumer.TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW,
  toggle('emailOptin'),
);
export const watchConsumerToggleSubcriptionPushNew = guarded(
  takeEvery,
  consumer.TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW,
  toggle('pushNotificationOptin'),
);
