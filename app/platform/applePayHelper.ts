import { nativeModule, onNativeEvent } from './nativeModule';

export interface MethodData {
  merchantIdentifier: string;
  supportedNetworks: readonly string[];
  countryCode: string;
  currencyCode: string;
}

export interface SheetLine {
  label: string;
  amount: { currency?: string; value: string };
}

export interface SheetDetails {
  id: string;
  displayItems: SheetLine[];
  total: SheetLine;
}

/** What an approved sheet hands over. */
export interface ApplePayPayment {
  /** JSON text. */
  apple_pay_token: string;
  billing_address?: { country?: string };
  payment_network?: string;
  payment_method_type?: string;
  payment_method_display_name?: string;
  transaction_identifier?: string;
}

export type SheetEvent =
  | 'applePayOnPaymentSuccess'
  | 'applePayOnPaymentFailure'
  | 'applePayOnUserCancel';

type Done = (error?: string | null) => void;

/** On iPhones alone. */
export interface ApplePayHelper {
  canMakePayments(answer: (canPay: boolean) => void): void;
  /** Whether the wallet holds a card of a network that we take. */
  canMakePaymentsUsingNetworks(answer: (hasCard: boolean) => void): void;
  /** At adding a card. */
  openAppleWallet(answer: (value?: unknown) => void): void;
  createPaymentRequest(
    method: MethodData,
    details: SheetDetails,
    options: object,
    done: Done,
  ): void;
  /** Presents the prepared sheet, which ends with exactly one of the three events. */
  show(done: Done): void;
}

export const applePayHelper = nativeModule<ApplePayHelper>('ApplePayHelper');

/** Only a success brings a payment. Gives back the function that stops listening. */
export const onSheetEvent = (event: SheetEvent, listener: (payment?: ApplePayPayment) => void) =>
  onNativeEvent('ApplePayHelper', event, listener);
