import { frontTab } from '../base/navigation/frontTab';

/** Whether the consumer is where the amount to spend in shops is shown. These tabs ask for it anew once they open. */
export const isInShopTab = () => ['walletTab', 'preApprovals', undefined].includes(frontTab());
