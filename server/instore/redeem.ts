import type { Account } from '../Account';
import { perAccount } from '../accounts';
import type { Data } from '../Data';
import type { Order } from '../orders/ledger';
import { purchaseNow } from '../orders/purchaseNow';
import { orderReply } from '../orders/replies';
import type { StoreName } from '../orders/stores';
import { sendPush } from '../pushOutbox';
import { dueDaysOf, type PreApproval, preApprovalReply } from './approvals';

export interface Basket {
  store: StoreName;
  cents: number;
}

/** In dollars or pounds, until the next purchase in a shop. */
export const assignedDiscounts = perAccount((): { promoDiscount?: string | number } => ({}));

/** What the account's promotion takes off the basket. */
export const discountOn = (data: Data, account: Account, { cents }: Basket) =>
  Math.min(
    Math.round(Number(data.get(assignedDiscounts)(account).promoDiscount) * 100) || 0,
    cents,
  );

/** Makes the order, and uses up the pre-approval and the promotion. */
export function redeem(
  data: Data,
  account: Account,
  preApproval: PreApproval,
  basket: Basket,
): Order {
  const { paymentUpFront, source, orderChannel } = preApproval;
  const order = purchaseNow(data, account, {
    store: basket.store,
    cents: basket.cents,
    promotionCents: discountOn(data, account, basket),
    paymentMethod: source,
    paid: paymentUpFront ? 1 : 0,
    due: dueDaysOf(paymentUpFront),
    details: {
      ...(orderChannel === 'POS'
        ? { channel: 'IN_STORE' }
        : { channel: 'IN_STORE_CARD', canReturnInStore: true }),
      paymentUpFront,
      shippingAddress: undefined,
    },
  });
  preApproval.ending = 'USED';
  data.get(assignedDiscounts)(account).promoDiscount = undefined;
  return order;
}

/** With a barcode or a QR code: the same, and the phone is told. */
export function redeemAtTill(
  data: Data,
  account: Account,
  preApproval: PreApproval,
  basket: Basket,
) {
  const order = redeem(data, account, preApproval, basket);
  tellRedemption(data, account, preApproval, {
    status: 'SUCCESSFUL',
    order: { ...orderReply(account, order), merchantName: basket.store },
  });
  return order;
}

/** The app drops a message without `order`, also one that tells of a refusal. */
export const tellRedemption = (
  data: Data,
  account: Account,
  preApproval: PreApproval,
  outcome: { status: string; order: object; error?: object },
) =>
  sendPush(data, account, {
    type: 'PRE_APPROVAL_REDEMPTION',
    consumerId: account.id,
    preApproval: preApprovalReply(account, preApproval),
    ...outcome,
  });
