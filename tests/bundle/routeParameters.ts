import type { ParamsArgument, ParamsOf, RouteName } from '../../app/base/navigation/routes';

type NeedsParameters = {
  [Route in RouteName]: [] extends ParamsArgument<Route> ? never : Route;
}[RouteName];
type Parameters = { [Route in NeedsParameters]: ParamsOf<Route> } & {
  [Route in RouteName]?: ParamsOf<Route>;
};

const nothing = () => {};

/** What the app gives to each route that wants something, made of what the consumer has. */
export function routeParameters(state: StoreState): Parameters {
  const { order: orders, store, loyalty, featureFlags } = state;
  const order = orders.items[orders.currentOrderId ?? ''];
  const paymentSchedule = Object.values(orders.paymentSchedules).filter(
    ({ orderId, paid }) => orderId === order?.id && !paid,
  );
  const [instalment] = paymentSchedule;
  const [selectedStore] = Object.values(store.items);
  if (!order || !instalment?.dueDate || !selectedStore) {
    throw new Error('The consumer needs a shop, and an order with an instalment to pay.');
  }
  const orderId = order.id;
  const title = order.merchantInfo?.name ?? '';
  const ofOrder = { order, isOrderRedesignEnabled: true };
  const payment = { title, order, paymentSchedule: instalment };
  const dates = {
    title,
    paymentDateOptions: [instalment.dueDate],
    paymentScheduleId: instalment.id,
  };
  const list = { listId: '1', listName: 'Birthday' };
  const email = 'au@example.com';
  const url = selectedStore.storeUrl ?? '';
  const merchant = {
    id: selectedStore.id,
    name: selectedStore.name ?? '',
    url,
    logo: selectedStore.logo ?? '',
    shopDirectoryMerchantId: selectedStore.id,
  };
  const tokens = { token: '1', ppaConfirmToken: '1', singleUseCardToken: '1' };
  const pin = { successCallback: nothing };
  return {
    addCard3DSWebView: { traceId: '1', workflow: 'BILLING', originalAction: {} },
    addFavoriteToWishlistBottomSheet: { type: 'URL', entity: { url } },
    authAndroidTouchID: { touchIDSuccess: nothing },
    barcodeZoom: { barcode: { code: '1234567890' } },
    cardScanResult: { failed: true },
    customPaymentBottomSheet: { order, unpaidPaymentSchedules: paymentSchedule },
    deleteWishlistBottomSheet: { ...list, height: 300, closeManageWishlistSheet: nothing },
    describeProblem: { order },
    emailRecoveryPrompt: { email, resetToken: '123456' },
    favoriteProductWishlistDetail: list,
    favouritesPlanBudgetBottomSheet: {
      totalAmountSelected: { amount: 20, formattedAmount: '$20.00' },
      hasMultipleCurrencies: false,
    },
    ghostCardBrowser: { merchant },
    ghostCardCancelScreen: { merchant, tokens, cancel: async () => 'cancelled' },
    ghostCardConfirmCheckout: { tokens, amount: '20.00' },
    ghostCardHelpScreen: { merchant },
    ghostCardPurchaseAmountScreen: {
      merchant,
      merchantLimit: { min: 1, max: 500, currency: 'AUD' },
      lastSeenCart: null,
      scrapedDetail: { cart: null, email: null, shippingAddress: null },
    },
    idCheckTermsModal: { onContinue: nothing },
    inAppBrowser: { url },
    inAppBrowserBottomSheet: { actions: [{ actionLabel: 'Close', actionHandler: nothing }] },
    licenceHelpModal: { stateCode: 'VIC' },
    loyaltyBenefitDetail: { benefit: { title: 'Early sales', contents: ['<p>Be first.</p>'] } },
    loyaltyOfferBottomSheet: {
      offerId: loyalty.offers.offers[0]?.offerId ?? 0,
      availableOffersCurrentCycle: 1,
      screenContext: 'hub',
    },
    manageWishlistBottomSheet: list,
    merchantContact: { order },
    offerBottomSheet: selectedStore,
    order: { orderId },
    orderChangePreferredCard: { orderNumber: orderId },
    orderChangePreferredCardNew: { orderNumber: orderId },
    orderInstallmentPayment: { title, order, paymentSchedule },
    orderDetail: { order, title },
    orderMain: { orderId },
    orderPayment: payment,
    orderPaymentMain: payment,
    paymentRescheduler: dates,
    paymentReschedulerNew: dates,
    portalRedirectWebView: {
      redirectCheckoutUrl: url,
      redirectConfirmUrl: url,
      redirectCancelUrl: url,
      token: '1',
      singleUseCardToken: '1',
      amount: '20.00',
    },
    productCollectionModal: { title: 'Winter', description: '', productIds: [], products: [] },
    refundsOrphanOrder: {
      refund: {
        id: '1',
        schemeMerchantName: title,
        refundAmount: { amount: 20, currency: 'AUD' },
        refundDate: '2026-01-02',
      },
    },
    refundsOrphanResult: { orderName: title },
    register: {
      registrationRedesignEnabled: featureFlags.flags['registration-redesign-v1']?.enabled,
    },
    registerAddressBottomSheet: { onSelect: nothing },
    reportFailure: { orderId },
    reportResult: { orderId },
    resetPasswordCheck: { sendBy: 'SMS' },
    returnByMail: ofOrder,
    returnDetails: ofOrder,
    returnInStore: ofOrder,
    returnInStoreConfirmation: ofOrder,
    returnOrder: ofOrder,
    returnResult: { orderId },
    selectReason: { order },
    storeDetailModal: { selectedStore },
    tolvenarCardChangePinWebViewContainer: pin,
    tolvenarCardPinNativeContainer: pin,
    tolvenarCardPreApprovalSuccessModal: {
      order: { orderAmount: order.orderAmount, merchantName: title },
    },
    tolvenarCardSetPinWebViewContainer: pin,
    twoFactorAuthCheck: { email, sendBy: 'SMS' },
    twoFactorAuthPrompt: { email },
    uploadContainer: { order },
  };
}
