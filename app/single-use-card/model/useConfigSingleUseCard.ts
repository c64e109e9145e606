/*
 * Gives a screen the purchase limits for one merchant. It starts with the constants and asks the
 * service once for each merchant and currency; the answer then replaces the whole limit, its
 * currency included. If the call fails, the limit stays as it was, and only a reply of unknown
 * kind is reported.
 */
import { useEffect, useState } from 'react';
import { settings } from '../../base/settings';
import type { GhostCardMerchant } from '../../services/flags/store/selectors';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { MAX_PURCHASE_AMOUNT, MIN_PURCHASE_AMOUNT } from './ghostCardConstants';
import type { MerchantLimit } from './records';
import { reportUnknownReply } from './reportCallFailure';

/** The usual limits, until the service has told the merchant's own. */
export function useConfigSingleUseCard(merchant: GhostCardMerchant, currency: string) {
  const [limit, setLimit] = useState<MerchantLimit>({
    min: MIN_PURCHASE_AMOUNT,
    max: MAX_PURCHASE_AMOUNT,
    currency,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the service answers in the consumer's currency
  useEffect(() => {
    // Belongs to this run of the effect. The cleanup clears it, so an answer that comes after a
    // change of merchant, or after the screen has gone, can't overwrite the newer limit.
    let isWanted = true;
    mobileApiProxyClient
      .configSingleUseCard({
        shopDirectoryMerchantId: String(merchant.shopDirectoryMerchantId),
        shopDirectoryId: settings.ghostCardShopDirectoryId,
      })
      .then(({ data: { minimumAmount, maximumAmount } }) => {
        if (!isWanted) return;
        // Amounts arrive as text: "20.00" becomes 20.
        setLimit({
          min: Number.parseFloat(minimumAmount.amount),
          max: Number.parseFloat(maximumAmount.amount),
          currency: minimumAmount.currency,
        });
      })
      .catch((error) => reportUnknownReply('config', error));
    return () => {
      isWanted = false;
    };
  }, [merchant, currency]);

  return limit;
}
