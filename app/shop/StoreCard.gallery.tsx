/*
 * Shows the store card in the gallery with a choice of sample stores and a control for each of its
 * other settings.
 */
import { phonePart } from '../platform/phonePart';
import { show } from '../ui/gallery/exhibit';
import { atomNames, mayCall, oneOf, yesNo } from '../ui/gallery/fields';
import { StoreCard } from './StoreCard';

/**
 * The leading slash makes the path replace whatever path the base address has.
 */
const pictureOf = (name: string) =>
  new URL(`/shop-pictures/shops/10400/${name}.svg`, phonePart('host').build.get().stores).href;

/**
 * Has neither locations nor an offer; the variants add those.
 */
const store = {
  id: '10400',
  name: 'Otter & Pine',
  mainImage: pictureOf('cover'),
  featuredImage: pictureOf('featured'),
  logo: pictureOf('logo'),
  storeUrl: 'https://www.otter-pine.example/',
};

/**
 * The broken picture replaces the main image only, so it shows while the card is not featured.
 */
export const exhibit = show(StoreCard, {
  item: oneOf({
    'with offer and locations': {
      ...store,
      hasLocations: true,
      offerText: 'Ten per cent off.',
      offerTeaser: '10% off',
    },
    plain: store,
    'a favourite': {
      ...store,
      favorite: { type: 'SHOP', createdAt: '', entity: { id: store.id } },
    },
    'a broken picture': { ...store, mainImage: pictureOf('nothing') },
  }),
  isFeatured: yesNo(),
  displayFav: yesNo(true),
  displayOffer: yesNo(true),
  disabled: yesNo(),
  inStorePress: mayCall(),
  offerPress: mayCall(),
  storeCardPress: mayCall(),
  style: atomNames(),
});
