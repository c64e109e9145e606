import type { Send } from '../controlClient';
import type { StoreName } from '../orders/stores';

export interface ShopSwitches {
  /** A purchase with the in-store card waits for a scan of the card that pays. */
  asksForCardScan: boolean;
  isFirstPaymentLater: boolean;
  /** How long a new pre-approval lasts. */
  codeSeconds: number;
}

/** What is rung up. `consumer` is an id or an e-mail address. */
export interface Sale {
  consumer: string;
  store?: StoreName;
  cents?: number;
}

export interface ListedPreApproval {
  id: string;
  status: 'ACTIVATED' | 'USED' | 'CANCELLED' | 'EXPIRED';
  orderChannel: 'POS' | 'POS_CARD';
  barCode?: { code: string };
}

export type QrState = 'shown' | 'scanned' | 'paid' | 'declined' | 'withdrawn';

/** What a till or a terminal prints: the order's id, or why there is none. */
export interface Receipt {
  orderId?: string;
  refusal?: string;
}

export const shopControl = (send: Send) => ({
  /** The consumer's pre-approvals and the codes that tills showed them, the newest first. */
  inStore: (consumer: string) =>
    send<{ preApprovals: ListedPreApproval[]; qrOrders: { state: QrState }[] }>(
      `shop/consumer?${new URLSearchParams({ consumer })}`,
    ),
  shop: () => send<ShopSwitches & { stores: StoreName[] }>('shop'),
  setShop: (switches: Partial<ShopSwitches>) => send('shop', switches),

  /** Without `code` the till takes the barcode that is out. */
  scanBarcode: (sale: Sale & { code?: string; refusal?: string; cardBrand?: string }) =>
    send<Receipt>('shop/barcode', sale),
  showQrCode: (sale: Sale & { outcome?: 'approved' | 'expired' | 'declined' }) =>
    send<{ qrCode: string }>('shop/qr-code', sale),
  /** The in-store card is held to the terminal. */
  tapCard: (sale: Sale & { refusal?: string }) => send<Receipt>('shop/terminal', sale),

  /** So many dollars or pounds off the next purchase in a shop. The service itself sends a text. */
  assignPromotion: (consumer: string, promoDiscount: string | number = '10') =>
    send('shop/promotion', { consumer, promoDiscount }),

  /** Empties the consumer's outbox. */
  takePushMessages: (consumer: string) =>
    send<Record<string, string>[]>('push-messages', { consumer }),
});
