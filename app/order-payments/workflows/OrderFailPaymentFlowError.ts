/** Ends a payment from inside one of its steps. The orders slice picks the consumer's text by the payload. */
export class OrderFailPaymentFlowError extends Error {
  readonly payload: unknown;
  readonly hideError: boolean;

  constructor(payload: unknown, hideError = false) {
    super(String(payload));
    this.payload = payload;
    this.hideError = hideError;
  }
}
