import { getDefaultCard, hasCardList } from '../payment-methods/store/selectors';

/** Only once the service has told it: a list that didn't come is no reason to ask for a card. */
export const getLacksCard = (state: StoreState) => hasCardList(state) && !getDefaultCard(state);
