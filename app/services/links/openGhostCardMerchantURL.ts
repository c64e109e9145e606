import { NavigationService } from '../../base/navigation/NavigationService';
import { canOpenUrl } from '../../platform/links';
import type { GhostCardMerchant } from '../flags/store/selectors';
import { recordError } from '../reporting/errors';

/** Explains the single-use card on the way to the merchant's shop. */
export function openGhostCardMerchantURL(merchant: GhostCardMerchant) {
  const params = { merchant, continueToScreen: 'ghostCardBrowser' } as const;
  canOpenUrl(merchant.url)
    .then((canOpen) => canOpen && NavigationService.navigate('ghostCardHelpScreen', params))
    .catch(recordError);
}
