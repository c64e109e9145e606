/*
 * Gives a logger that adds the details of the current purchase to each event. It stays the same
 * function until one of those details changes, so effects may depend on it.
 */
import { useCallback } from 'react';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import type { GhostCardMerchant } from '../../services/flags/store/selectors';

interface Purchase {
  merchant: GhostCardMerchant;
  transactionToken?: string | null;
  amount?: string | null;
  currency?: string | null;
}

/**
 * `extraProps` are spread last, so one of the same name wins over the stamped value. Without an
 * amount, `orderAmount` is null as a whole.
 */
export type GhostCardLogger = (event: string, extraProps?: object) => void;

/** Stamps each event with merchant, checkout and amount. */
export const useGhostCardAnalyticsLogger = ({
  merchant,
  transactionToken = null,
  amount,
  currency = null,
}: Purchase): GhostCardLogger =>
  useCallback(
    (event, extraProps) =>
      ProductAnalytics.logEventWithProps(event, {
        merchantId: merchant.id,
        merchantName: merchant.name,
        transactionToken,
        orderAmount: amount ? { amount, currency } : null,
        checkoutMode: 'standard',
        ...extraProps,
      }),
    [merchant, transactionToken, amount, currency],
  );
