import { call, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import { guard } from '../../../base/workflows/guarded';
import { preApprovalRedeemed } from '../../../instore/store/actions';
import { onForegroundMessage, type PushData } from '../../../platform/pushMessaging';
import { getConsumerId } from '../../../profile/store/consumerSelectors';
import { logMessage } from '../../reporting/errors';
import { wellFormed } from '../../request/wellFormed';
import { channelOf } from './channelOf';
import { handleNotificationData } from './handleNotificationData';
import { waitForConsumer } from './waitForConsumer';

/** One after the other, also those that came while nobody was signed in. */
export function* handleForegroundMessages(): SagaGenerator<void> {
  const messages = channelOf<PushData>((tell) =>
    onForegroundMessage((data) => {
      // Not the rest: a purchase comes with its barcode and the token of the card that paid.
      const { type, status } = data;
      logMessage(`firebase_notification: ${JSON.stringify({ type, status })}`);
      tell(data);
    }),
  );
  while (true) yield* call(guard(handleMessage), yield* take(messages));
}

function* handleMessage(data: PushData): SagaGenerator<void> {
  yield* waitForConsumer();
  if (data.type !== 'PRE_APPROVAL_REDEMPTION') {
    yield* handleNotificationData(data);
  } else if (data.consumerId === (yield* select(getConsumerId))) {
    const message = redemptionIn(data);
    if (message) yield* put(preApprovalRedeemed(message));
  }
}

/** The outcome of a purchase with a barcode. Three of its fields are JSON. */
function redemptionIn({ preApproval = '', order = '', error, ...others }: PushData) {
  try {
    return {
      ...others,
      preApproval: wellFormed(JSON.parse(preApproval)),
      order: wellFormed(JSON.parse(order)),
      ...(error && { error: wellFormed(JSON.parse(error)) }),
    };
  } catch {
    logMessage('A redemption message that can’t be read was dropped');
  }
}
