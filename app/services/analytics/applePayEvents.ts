/** By route: where the consumer was, as the Apple Pay events name it. */
export const APPLE_PAY_EVENTS: Readonly<Record<string, string>> = {
  preApprovalPaymentList: 'BarcodePaymentMethods',
  preApproval: 'BarcodeGeneration',
  paymentList: 'ProfilePaymentMethods',
  orderPayment: 'OrderPayInstalment',
  orderChangePreferredCard: 'OrderChangePayment',
  tolvenarCardPaymentList: 'tolvenarCardPaymentMethods',
};
