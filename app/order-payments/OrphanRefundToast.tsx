interface Props {
  /** Told how much of the screen it covers. */
  setRefundToastHeight?: (height: number) => void;
}

/** Over a screen while refunds wait to be matched to an order. No refunds are loaded yet, so there is nothing to show. */
export const OrphanRefundToast = (_: Props) => null;
