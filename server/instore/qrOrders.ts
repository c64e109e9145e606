import type { Basket } from './redeem';
import type { QrState } from './shopControl';

/** What a till shows a code for. */
interface QrOrder extends Basket {
  qrCode: string;
  token: string;
  state: QrState;
  expiresAt: string;
  willBeDeclined: boolean;
  /** To whom it was shown, or who scanned it. */
  accountId: string;
}

/** The newest first. */
export const qrOrders = (): QrOrder[] => [];
