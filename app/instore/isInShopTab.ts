import { tabInFront } from '../base/navigation/tabInFront';

/** Whether the consumer sees a tab that shows what may be spent in shops. Once one is in front it asks for that anew. */
export const isInShopTab = () => ['preApprovals', 'walletTab'].includes(tabInFront() ?? '');
