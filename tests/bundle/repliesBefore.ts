import type { Action } from 'redux';
import { CHECK_ACTIVE_PROMOTIONS_SUCCESS } from '../../app/instore/store/promoEventsActions';
import { ACQUIRE_QR_CODE_SUCCESS } from '../../app/instore/store/qrCodeActions';
import { FINALISE_ORDER_RETURN_SUCCESS } from '../../app/order-payments/store/orderReturnActions';
import { FINALISE_ORPHANED_ORDERS_SUCCESS } from '../../app/order-payments/store/orphanedRefundsActions';
import { THREEDS_INIT_REQUEST_SUCCESS } from '../../app/payment-methods/store/threeDSActions';

const challenge = {
  challengeRequired: true,
  threeDSId: '1',
  challengeUri: 'https://bank.example/check',
};
const scanned = {
  order: { token: '1', merchantInfo: { name: 'Otter & Pine' }, orderAmount: { amount: 125 } },
  repaymentContract: { amountDueToday: { amount: 31.25 } },
};
const promotion = { title: 'Winter', description: 'Save', termsTitle: 'Terms', terms: 'Once.' };

/** The reply with which the app opens such a route, and which the route shows. */
export const repliesBefore: Partial<Record<string, Action & { data?: object }>> = {
  addCard3DSWebView: { type: THREEDS_INIT_REQUEST_SUCCESS, data: challenge },
  inStorePromoTermsModal: {
    type: CHECK_ACTIVE_PROMOTIONS_SUCCESS,
    data: { latestAssignedPromotion: promotion },
  },
  paymentAuthorization: { type: ACQUIRE_QR_CODE_SUCCESS, data: scanned },
  refundsOrphanResult: { type: FINALISE_ORPHANED_ORDERS_SUCCESS },
  returnResult: { type: FINALISE_ORDER_RETURN_SUCCESS },
};
