import { call, select } from 'typed-redux-saga';
import { errorText } from '../../platform/errorText';
import { socialEvents } from '../../platform/socialEvents';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { EventTracker } from '../../services/analytics/EventTracker';
import { floodlightPurchase, floodlightPurchaseCountryCode } from '../../services/api/conversions';
import { getIdfaFromDevice } from '../../services/device/deviceFacts';
import type { InStoreOrder } from '../store/records';

/** Tells those who show our advertisements of a purchase. */
export function* sendInStorePurchasePing(order: InStoreOrder) {
  const countryCode = yield* select(getCountryCode);
  const value = order.orderAmount?.amount ?? 0;
  const currency = order.orderAmount?.currency ?? 0;
  if (floodlightPurchaseCountryCode[countryCode]) {
    try {
      if (!order.orderAmount) throw new Error('The order has no amount.');
      yield* call(floodlightPurchase, countryCode, yield* call(getIdfaFromDevice), order);
      const transaction_id = (order.id ?? order.orderId)?.toString() ?? 0;
      EventTracker.trackEvent('gtag_in_store_sale', { value, transaction_id, currency });
    } catch (error) {
      EventTracker.trackEvent('metric_create_pre_approval_flow', {
        metric: `floodlight_app_install_${errorText(error)}`,
      });
    }
  }
  socialEvents.logPurchase(Number(value), String(currency), {
    merchantName: order.merchantName ?? '',
  });
}
