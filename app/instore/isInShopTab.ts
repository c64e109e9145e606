import type { TabName } from '../base/navigation/BottomNavTabNames';
import { tabInFront } from '../base/navigation/tabInFront';

/** They show what may be spent in shops, and ask for that anew once they are in front. */
export const shopTabs: readonly string[] = ['preApprovals', 'walletTab'] satisfies TabName[];

/** Whether the consumer sees one of them. */
export const isInShopTab = () => shopTabs.includes(tabInFront() ?? '');
