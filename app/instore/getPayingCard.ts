import { getDefaultCard } from '../payment-methods/store/selectors';
import { getIsPreApprovalActive } from './store/selectors';

/** An active pre-approval takes from the card it was made with. `getDefaultCard` is the one for the next. */
export function getPayingCard(state: StoreState) {
  const token = getIsPreApprovalActive(state) && state.preApprovals.arrival?.cardToken;
  return (token && state.cards.items[token]) || getDefaultCard(state);
}
