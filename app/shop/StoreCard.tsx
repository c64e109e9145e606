/*
 * Shows one store as a tile: a picture with a name strip, badges for paying in store and for an
 * offer, and a heart. A press on the face goes to the caller's handler if there is one, otherwise
 * to the store's page together with the place it was shown in. Badges and heart lie over the face
 * as its siblings, so they have their own presses and keep working when the face is disabled.
 */
import { memo } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { FavoriteHeartButton } from '../favourites/FavoriteHeartButton';
import {
  getIsInStoreEnabled,
  getShopDirectoryInStoreEnabled,
} from '../services/flags/store/selectors';
import { atoms } from '../ui/theme/theme';
import { InStoreBadge } from './InStoreBadge';
import { OfferBadge } from './OfferBadge';
import { hasOffer, type StoreRecord } from './store/records';
import { SHOP_CARD_HEIGHT, SHOP_CARD_WIDTH } from './tileSize';
import { NameStrip } from './tiles/NameStrip';
import { openStore, type StorePlace, toggleFavoriteStore } from './tiles/storePresses';
import { TileImage } from './tiles/TileImage';

interface StoreCardProps extends StorePlace {
  item: StoreRecord;
  /** As wide as its row, with the store's wide picture. */
  isFeatured?: boolean;
  displayFav?: boolean;
  displayOffer?: boolean;
  /**
   * Without a handler the badge is still drawn, and pressing it does nothing. The same goes for
   * the offer.
   */
  inStorePress?: (store: StoreRecord) => void;
  offerPress?: (store: StoreRecord) => void;
  /** In place of opening the store's page. */
  storeCardPress?: (store: StoreRecord) => void;
  /** Heart and badges still respond. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Either flag is enough; the store must also have locations for the badge to show.
 */
const getShowsInStore = (state: StoreState) =>
  getIsInStoreEnabled(state) || getShopDirectoryInStoreEnabled(state);

export const StoreCard = memo(function StoreCard({
  item,
  isFeatured = false,
  displayFav = true,
  displayOffer = true,
  inStorePress,
  offerPress,
  storeCardPress,
  disabled = false,
  style,
  ...place
}: StoreCardProps) {
  // The hook has to stay on the left: behind the check of the store it would be skipped for some
  // stores, which breaks the order of hooks.
  const showsInStore = useSelector(getShowsInStore) && item.hasLocations;
  // The badge box spans the top of the card, so it takes no touches itself; those between the
  // badges reach the face below.
  return (
    <View testID="storeCard" style={[tile, isFeatured && atoms.w_100, style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={item.name}
        disabled={disabled}
        style={face}
        onPress={() => (storeCardPress ? storeCardPress(item) : openStore(item, place))}
      >
        <TileImage uri={isFeatured ? item.featuredImage : item.mainImage} />
        <NameStrip name={item.name} logo={item.logo} isFeatured={isFeatured} />
      </Pressable>
      <View pointerEvents="box-none" style={[badges, displayFav && !showsInStore && besideHeart]}>
        {showsInStore && (
          <InStoreBadge hideIcon hitSlop={aboveOffer} onPress={() => inStorePress?.(item)} />
        )}
        {displayOffer && hasOffer(item) && (
          <OfferBadge
            offerTeaser={item.offerTeaser}
            style={withinBadges}
            hitSlop={belowInStore}
            onPress={() => offerPress?.(item)}
          />
        )}
      </View>
      {displayFav && (
        <FavoriteHeartButton
          iconV2
          of={item.name}
          favorite={Boolean(item.favorite)}
          style={heart}
          onPress={() => toggleFavoriteStore(item, place)}
        />
      )}
    </View>
  );
});

const tile = { width: SHOP_CARD_WIDTH, height: SHOP_CARD_HEIGHT };
const face = [atoms.flx_i, atoms.jcfe, atoms.br3, atoms.of_hidden];
const heart = [atoms.absolute, atoms.top_1, atoms.right_1];
/**
 * Pinned at both sides, which gives the offer a width to be measured against.
 */
const badges = [atoms.absolute, atoms.top_1, atoms.left_1, atoms.right_1, { rowGap: 4 }];
// Under the in-store badge an offer stands below the heart.
const besideHeart = { right: 36 };
/**
 * A percentage of the badge box, so a long teaser also narrows when the box makes way for the
 * heart.
 */
const withinBadges = { maxWidth: '100%' } as const;
/**
 * The sides on which the two badges face each other reach out by 1 each. That makes 2 of the 4
 * between them, so their touch areas don't overlap.
 */
const aboveOffer = { top: 10, right: 10, bottom: 1, left: 10 };
const belowInStore = { top: 1, right: 10, bottom: 10, left: 10 };
