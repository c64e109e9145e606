/*
 * Reports how a purchase in a shop starts and ends. Wallet and order actions go through cardEvent
 * and so depend on the card's flag; redemptions go straight to product analytics. Both routes end
 * in an event named Finished Purchase, told apart by the orderChannel POS_CARD or POS. The popup
 * events take their name from eventName, which is given the order redesign flag.
 */
import {
  PRE_APPROVAL_REDEMPTION_FAILED,
  PRE_APPROVAL_REDEMPTION_SUCCESSFUL,
} from '../../../instore/store/actions';
import { getCurrentPreApproval } from '../../../instore/store/selectors';
import { SHOW_WALLET_TO_PAY_IN_STORE } from '../../../instore-card/store/actions';
import { ORDER_APPROVED, ORDER_DECLINED } from '../../../orders/store/orderNotificationTypes';
import { getPreferredPaymentMethod } from '../../../payment-methods/store/selectors';
import { formatMoney, type Money } from '../../../ui/format/money';
import { getOrderRedesignV1Enabled } from '../../flags/store/selectors';
import { eventName } from '../eventName';
import { cardEvent, outcomeOf, productEvent, trackerEvent } from './funnelEvents';
import { observe } from './observe';

interface ApprovedOrder {
  orderId?: string;
  merchantName?: string;
  orderAmount?: Money;
}

/** The consumer pays in the shop with what was approved. */
export const purchaseFunnel = [
  observe(SHOW_WALLET_TO_PAY_IN_STORE, (_, state) => [
    cardEvent('Opened Card in Wallet', approval(state)),
    cardEvent('Started Purchase', purchase(state)),
  ]),
  observe(ORDER_APPROVED, ({ payload }: { payload?: ApprovedOrder }, state) =>
    payload
      ? [
          cardEvent('Finished Purchase', {
            ...purchase(state),
            orderChannel: 'POS_CARD',
            status: 'Success',
            orderId: payload.orderId,
          }),
          cardEvent(eventName('Viewed Order Approved Popup', getOrderRedesignV1Enabled(state)), {
            ...approval(state),
            merchantName: payload.merchantName,
            orderAmount: formatMoney(payload.orderAmount),
          }),
        ]
      : [],
  ),
  observe(ORDER_DECLINED, ({ payload }: { payload?: { reason?: string } }, state) => {
    // A decline without a payload is still reported, with an undefined reason, whereas an approval
    // without one is skipped. The tracker event at the end does not depend on the card's flag.
    const reason = payload?.reason;
    return [
      cardEvent('Finished Purchase', {
        ...purchase(state),
        orderChannel: 'POS_CARD',
        status: 'Failure',
      }),
      cardEvent(eventName('Viewed Order Declined Popup', getOrderRedesignV1Enabled(state)), {
        ...approval(state),
        reason,
      }),
      trackerEvent('card_purchase_declined', { reason }),
    ];
  }),
  observe(
    [PRE_APPROVAL_REDEMPTION_SUCCESSFUL, PRE_APPROVAL_REDEMPTION_FAILED],
    ({ type }, state) => [
      productEvent('Finished Purchase', {
        ...purchase(state),
        orderChannel: 'POS',
        status: outcomeOf(type),
      }),
    ],
  ),
];

/**
 * Reads the pre-approval itself and not its summary, from which preApprovalFunnel takes the id for
 * refusals. The id is undefined when there is no current pre-approval.
 */
const approval = (state: StoreState) => ({ pre_approval_id: getCurrentPreApproval(state)?.id });
const purchase = (state: StoreState) => ({
  ...approval(state),
  paymentMethod: getPreferredPaymentMethod(state),
});
