import { call, fork, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import { guard } from '../../../base/workflows/guarded';
import { preApprovalRedeemed } from '../../../instore/store/actions';
import { REFUND_PENDING } from '../../../orders/store/orderNotificationTypes';
import { onForegroundMessage, type PushData } from '../../../platform/pushMessaging';
import { getConsumerId } from '../../../profile/store/consumerSelectors';
import { OPEN_DEEP_LINK_NOTIFICATION } from '../../links/store/actions';
import { logMessage } from '../../reporting/errors';
import { wellFormed } from '../../request/wellFormed';
import { channelOf } from './channelOf';
import { handleNotificationData } from './handleNotificationData';
import { lastEmail, waitForAddressee } from './waitForAddressee';

interface Message {
  data: PushData;
  /** Of the consumer who used the phone last when it came. */
  email: string | null;
}

/** One after the other, also those that came while nobody was signed in. */
export function* handleForegroundMessages(): SagaGenerator<void> {
  const messages = channelOf<Message>((tell) =>
    onForegroundMessage((data) => {
      // Not the rest: a purchase comes with its barcode and the token of the card that paid.
      const { type, status } = data;
      logMessage(`firebase_notification: ${JSON.stringify({ type, status })}`);
      tell({ data, email: lastEmail() });
    }),
  );
  while (true) {
    const message = yield* take(messages);
    // What opens something may wait for long, and must hold up no news of a purchase.
    if (opening.includes(message.data.type)) yield* fork(guard(openLater), message);
    else yield* call(guard(handleMessage), message);
  }
}

const opening: unknown[] = [OPEN_DEEP_LINK_NOTIFICATION, REFUND_PENDING];

function* openLater({ data, email }: Message) {
  if (yield* waitForAddressee(email, { afterCheckout: true })) yield* handleNotificationData(data);
}

function* handleMessage({ data, email }: Message): SagaGenerator<void> {
  const isTheirs = yield* waitForAddressee(email);
  if (data.type !== 'PRE_APPROVAL_REDEMPTION') {
    if (isTheirs) yield* handleNotificationData(data);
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
