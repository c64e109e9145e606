import type { Money } from '../../ui/format/money';

export type PreApprovalChannelType = 'BARCODE' | 'QRCODE' | 'CARD';
export type PaymentMethodType = 'CREDIT_CARD' | 'APPLE_PAY';

export interface RepaymentContract {
  /** "YYYY-MM-DD", the first payment's first. */
  paymentDates?: readonly string[];
  /** The first instalment is taken at the purchase. */
  paymentUpFront?: boolean;
  amountDueToday?: Money;
  amountPerPayment?: Money;
}

interface Offer {
  id: string | number;
  /** What the consumer may spend. */
  amount?: Money;
  expiresAt?: string;
  repaymentContract?: RepaymentContract;
}

/** What a purchase would be approved for. Making a pre-approval of it uses it up. */
export interface PreApprovalSummary extends Offer {
  /** Where the payment source is tokenised for this purchase. */
  cardSetup?: { url: string; traceId: string };
  purchasePaymentAgreementDocumentUrl?: string;
  renderedHtml?: string;
}

export interface BarCode {
  code: string;
  expiresAt?: string;
}

/** The service's permission for one purchase in a shop. */
export interface PreApproval extends Offer {
  /** "ACTIVATED", "USED" or "CANCELLED"; any other reads as expired. */
  status?: string;
  barCode?: BarCode;
  paymentDetails?: { paymentMethodType?: PaymentMethodType };
}

/** What is known of a pre-approval since it came, and not told again. */
export interface Arrival
  extends Pick<PreApprovalSummary, 'purchasePaymentAgreementDocumentUrl' | 'renderedHtml'> {
  id: PreApproval['id'];
  /** By the phone's clock, which may run ahead. */
  expiresAt?: string;
  /** Of the card that pays. The preferred one may be another since. */
  cardToken?: string;
}

export interface PreApprovalError {
  key?: string | number;
  message: string;
  /** Of the toast's link. */
  label?: string;
  /** Nothing may be spent: it stands until the consumer comes back to the screen. */
  isLasting?: boolean;
  /** The service said no. Without an answer nobody knows what may be spent. */
  isRefusal?: boolean;
}

/** An order as a push message tells of it. */
export interface InStoreOrder {
  id?: string | number;
  orderId?: string | number;
  orderAmount?: Money & { amount?: number | string; currency?: string };
  merchantName?: string;
  merchantInfo?: { name?: string };
  orderItems?: readonly unknown[];
  paymentSchedules?: readonly { dueDate: string; paymentAmount: Money }[];
  purchasePaymentAgreementDocumentUrl?: string;
  orderSummary?: { totalPromoDiscountAmount?: Money };
}

/** How a purchase with a barcode or a QR code ended. */
export interface RedemptionMessage {
  status?: string;
  preApproval: PreApproval | null;
  order: InStoreOrder | null;
  error?: { reason?: string; cardBrand?: string } | null;
}

/** The till's order behind a scanned code. */
export interface QrCodeOrder {
  token: string;
  merchantInfo?: { name?: string };
  orderAmount?: Money;
}

/** A banner of the store directory. */
export interface PromoEvent {
  id: string;
  type?: string;
  attributes?: {
    title?: string;
    url?: string;
    mobile_image_url?: string;
    display_category_ids?: Readonly<Record<string, string | number>>;
    display_on_home_page?: boolean;
  };
  relationships?: { category?: { data?: { id?: string } | null } };
}

/** The consumer's own promotion. */
export interface AssignedPromotion {
  promoType?: string;
  promoDiscount?: string;
  title?: string;
  description?: string;
  banner?: string;
  termsTitle?: string;
  terms?: string;
}
