/*
 * Sends one click on a tile to the tag manager as a flat 'user_click' event. The consumer's id is
 * read from the state at the moment of the click, while the rest comes from the caller. The
 * category's name fills four of the fields and the page's name two, so a change to either argument
 * shows in several columns at once.
 */
import { getState } from '../../base/workflows/dispatch';
import { tagManager } from '../../platform/tagManager';
import { getConsumerId } from '../../profile/store/consumerSelectors';
import type { MerchantId } from '../store/records';

/** Where a tile stands, for the events. */
export interface TilePlace {
  position?: number;
  context?: string;
  categoryId?: string;
  categoryName?: string;
}

interface Click extends TilePlace {
  merchantName?: string | null;
  merchantId?: MerchantId;
  url?: string | null;
  country: string;
  pageName?: string | null;
}

/** The fields are spelled as the tag manager's rules expect them. */
export const trackUserClick = ({ categoryId, categoryName, pageName, ...click }: Click) =>
  tagManager.track('user_click', {
    consumer_id: getConsumerId(getState()),
    category_id: categoryId,
    category_name: categoryName,
    merchat_brand_name: click.merchantName,
    merchant_category_L1: categoryName,
    merchant_id: click.merchantId,
    outgoing_url: click.url,
    site_country: click.country,
    page_category: categoryName,
    page_name: pageName,
    page_path: pageName,
    page_subcategory: categoryName,
    page_type: 'tolvenar',
  });
