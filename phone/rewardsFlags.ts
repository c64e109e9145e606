import { INVITATION_PICTURE } from '../server/rewards/pictureAddresses';
import { allOn, on } from './parts/flags';
import { build } from './parts/host';

const switches = [
  'loyalty-program-v2',
  'loyalty-v2-featured-offers',
  'loyalty-v2-offers-shop',
  'loyalty-v2-progress-bar',
  'loyalty-v2-bonus-points',
  'loyalty-v2-benefits',
  'loyalty-v2-gift-cards',
  'loyalty-v2-gift-cards-shop',
  'loyalty-v2-tier-info',
  'loyalty-v2-npuf-opt-in',
  'loyalty-order-detail-message',
  'in-app-browser',
];

/** The whole rewards programme. The banner's picture lies at the service that the phone calls now. */
export const rewardsFlags = () => ({
  ...allOn(switches),
  'loyalty-in-promo-banner': {
    ...on,
    categories: ['home'],
    url: 'https://www.tolvenar.example/en-AU/loyalty',
    imageUrl: `${build.get().service}${INVITATION_PICTURE}`,
  },
});
