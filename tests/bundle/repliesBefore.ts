import type { Action } from 'redux';
import { CHECK_ACTIVE_PROMOTIONS_SUCCESS } from '../../app/instore/store/promoEventsActions';
import { FINALISE_ORDER_RETURN_SUCCESS } from '../../app/order-payments/store/orderReturnActions';
import { FINALISE_ORPHANED_ORDERS_SUCCESS } from '../../app/order-payments/store/orphanedRefundsActions';
import { THREEDS_INIT_REQUEST_SUCCESS } from '../../app/payment-methods/store/threeDSActions';

const challenge = {
  challengeRequired: true,
  threeDSId: '1',
  challengeUri: 'https://bank.example/check',
};
const promotion = { title: 'Winter', description: 'Save', termsTitle: 'Terms', terms: 'Once.' };

/** The reply with which the app opens such a route, and which the route shows. */
export const repliesBefore: Partial<Record<string, Action & { data?: object }>> = {
  addCard3DSWebView: { type: THREEDS_INIT_REQUEST_SUCCESS, data: challenge },
  inStorePromoTermsModal: {
    type: CHECK_ACTIVE_PROMOTIONS_SUCCESS,
    data: { latestAssignedPromotion: promotion },
  },
  refundsOrphanResult: { type: FINALISE_ORPHANED_ORDERS_SUCCESS },
  returnResult: { type: FINALISE_ORDER_RETURN_SUCCESS },
};
