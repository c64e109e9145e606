export const LIST_PROMO_EVENTS_REQUEST = 'promoEvents/LIST_PROMO_EVENTS_REQUEST';
export const LIST_PROMO_EVENTS_SUCCESS = 'promoEvents/LIST_PROMO_EVENTS_SUCCESS';
export const LIST_PROMO_EVENTS_FAILURE = 'promoEvents/LIST_PROMO_EVENTS_FAILURE';
export const CHECK_ACTIVE_PROMOTIONS = 'promoEvents/CHECK_ACTIVE_PROMOTIONS';
export const CHECK_ACTIVE_PROMOTIONS_SUCCESS = 'promoEvents/CHECK_ACTIVE_PROMOTIONS_SUCCESS';
export const CHECK_ACTIVE_PROMOTIONS_FAILURE = 'promoEvents/CHECK_ACTIVE_PROMOTIONS_FAILURE';
export const SHOW_PROMO_TOOLTIP = 'promoEvents/SHOW_PROMO_TOOLTIP';
export const HIDE_PROMO_TOOLTIP = 'promoEvents/HIDE_PROMO_TOOLTIP';

/** Loads the store directory's banners. */
export const listPromoEvents = () => ({ type: LIST_PROMO_EVENTS_REQUEST }) as const;
/** Loads the consumer's own promotion. */
export const checkActivePromotions = () => ({ type: CHECK_ACTIVE_PROMOTIONS }) as const;
export const hidePromoTooltip = () => ({ type: HIDE_PROMO_TOOLTIP }) as const;
