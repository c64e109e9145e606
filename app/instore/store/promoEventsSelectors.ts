import { createSelector } from 'reselect';
import {
  isAnalyticsEnabledForFeatureFlag,
  isFeatureFlagEnabled,
} from '../../services/flags/store/selectors';
import { addProtocolIfNotPresent } from '../../services/request/urlHelpers';

export interface ShapedPromoEvent {
  id: string;
  category?: StoreState['categories']['items'][string];
  title?: string;
  url?: string;
  type?: string;
  imageUrl?: string;
}

export const getActivePromo = ({ promoEvents }: StoreState) => promoEvents.latestAssignedPromotion;
export const getInStorePromoEnabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'in-store-promo');
export const getInStorePromoLogging = (state: StoreState) =>
  isAnalyticsEnabledForFeatureFlag(state, 'in-store-promo');
export const getShowPromoTooltip = (state: StoreState) =>
  state.promoEvents.showPromoTooltip && getInStorePromoEnabled(state);

/** The promotion that banners and the tooltip may show. `getActivePromo` is whatever was assigned. */
export function getInStorePromo(state: StoreState) {
  const promotion = getActivePromo(state);
  const isDiscount = promotion?.promoType === 'in-store' && Number(promotion.promoDiscount) > 0;
  return isDiscount && getInStorePromoEnabled(state) ? promotion : null;
}

/** By the id of the category whose page shows them, and under "home". */
export const getPromoEventsByCategory = createSelector(
  ({ promoEvents }: StoreState) => promoEvents.fetchedIds,
  ({ promoEvents }: StoreState) => promoEvents.items,
  ({ categories }: StoreState) => categories.items,
  (ids, items, categories) => {
    const pages: Partial<Record<string, ShapedPromoEvent[]>> = {};
    for (const { id, type, relationships, ...sent } of ids.flatMap((id) => items[id] ?? [])) {
      const attributes = sent.attributes ?? {};
      const event = {
        id,
        category: categories?.[relationships?.category?.data?.id ?? ''],
        title: attributes.title,
        url: attributes.url,
        type,
        imageUrl: addProtocolIfNotPresent(attributes.mobile_image_url),
      };
      const shownOn = Object.values(attributes.display_category_ids ?? {});
      for (const page of attributes.display_on_home_page ? [...shownOn, 'home'] : shownOn) {
        pages[page] = [...(pages[page] ?? []), event];
      }
    }
    return pages;
  },
);
