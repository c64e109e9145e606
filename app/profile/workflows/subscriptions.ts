import { delay, put, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { on } from '../../base/workflows/on';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import {
  doFetchConsumerSubscriptionStatus,
  doToggleConsumerSubscription,
  doToggleConsumerSubscriptionNew,
} from '../../services/api/account';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import * as consumer from '../store/consumerActions';
import {
  getIsEmailSubscribed,
  getIsPushNotificationSubscribed,
  getIsSubscriptionConfirmed,
} from '../store/consumerSelectors';

// The slice shows each change at once, and takes it back when the service refuses.

const PAUSE = 1000;

/** One switch for both channels. Of several presses only the last one is sent. */
function* toggleSubscription({ isSubscribed }: ReturnType<typeof consumer.toggleSubscription>) {
  yield* put(consumer.clearUpdateFinished());
  yield* delay(PAUSE);
  yield* put({
    ...request(
      doToggleConsumerSubscription,
      [consumer.TOGGLE_SUBSCRIPTION_SUCCESS, consumer.TOGGLE_SUBSCRIPTION_FAILURE],
      isSubscribed,
    ),
    successArgs: { isSubscribed },
    failureArgs: { isSubscribed: yield* select(getIsSubscriptionConfirmed) },
  });
}

const channels = {
  emailOptin: {
    answers: [
      consumer.TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW,
      consumer.TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW,
    ],
    property: 'emailOptIn',
  },
  pushNotificationOptin: {
    answers: [
      consumer.TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW,
      consumer.TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW,
    ],
    property: 'pushOptIn',
  },
} as const;

/** Each request states both channels. */
const toggle = <Channel extends keyof typeof channels>(channel: Channel) =>
  untilSignOut(function* toggleChannel(action: { type: string } & Record<Channel, boolean>) {
    const { answers, property } = channels[channel];
    const isWanted = action[channel];
    yield* put(consumer.clearUpdateFinished());
    const email = subscriptionVerb(yield* select(getIsEmailSubscribed));
    const push = subscriptionVerb(yield* select(getIsPushNotificationSubscribed));
    const { isSuccess } = yield* answerTo({
      ...request(doToggleConsumerSubscriptionNew, answers, email, push),
      successArgs: { [channel]: isWanted },
      failureArgs: { [channel]: !isWanted },
    });
    if (isSuccess) {
      ProductAnalytics.logEventWithProps('marketingSubscription', { [property]: isWanted });
    }
  });

const subscriptionVerb = (isSubscribed: boolean) => (isSubscribed ? 'subscribe' : 'unsubscribe');

export const watchConsumerToggleSubcription = guarded(
  takeLatest,
  consumer.TOGGLE_SUBSCRIPTION_REQUEST,
  untilSignOut(toggleSubscription),
);
export const watchConsumerFetchSubscriptionStatus = on(
  consumer.FETCH_SUBSCRIPTION_STATUS_REQUEST,
  () =>
    request(doFetchConsumerSubscriptionStatus, [
      consumer.FETCH_SUBSCRIPTION_STATUS_SUCCESS,
      consumer.FETCH_SUBSCRIPTION_STATUS_FAILURE,
    ]),
);
export const watchConsumerToggleSubcriptionEmailNew = guarded(
  takeLatest,
  consumer.TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW,
  toggle('emailOptin'),
);
export const watchConsumerToggleSubcriptionPushNew = guarded(
  takeLatest,
  consumer.TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW,
  toggle('pushNotificationOptin'),
);
