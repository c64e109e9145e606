import { getCountryCode } from '../../../profile/store/consumerSelectors';

/** The key of what the spending limit is called: the United States have a name of their own for it. */
export const getLimitTitle = (state: StoreState) =>
  `orders.orderHeader.limitTransparency.title${getCountryCode(state) === 'US' ? '-US' : ''}`;
