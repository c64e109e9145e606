/**
 * Hands out the offer records from the state without copying them.
 */
export const getOfferItems = ({ offers }: StoreState) => offers.items;
