import { memo, useCallback, useEffect, useState } from 'react';
import { Animated, type ListRenderItem, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { FavoritesShopRow } from '../../favourites/FavoritesShopRow';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { LoyaltyGiftCardShopSection } from '../../rewards/LoyaltyGiftCardShopSection';
import { LoyaltyOffersContainer } from '../../rewards/LoyaltyOffersContainer';
import { getLoyaltyV2OffersShopEnabled } from '../../rewards/store/selectors';
import {
  getMerchantsAffiliateDisclaimerEnabled,
  getProductCollectionShopHomeEnabled,
  getShopFavoritesHomeRowEnabled,
} from '../../services/flags/store/selectors';
import { GhostCardMerchantsCarousel } from '../../single-use-card/GhostCardMerchantsCarousel';
import { longList } from '../../ui/lists/longList';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLHtmlText } from '../../ui/text/TLHtmlText';
import { TLText } from '../../ui/text/TLText';
import { hasNativeDriver } from '../../ui/theme/nativeDriver';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { CategoryPromoCarousel } from '../banners/PromoBannerCarousel';
import { handleOfferPress } from '../handleOfferPress';
import { ProductCollectionShopRow } from '../product-collections/ProductCollectionShopRow';
import { preloadStores } from '../store/actions';
import type { StoreRecord } from '../store/records';
import { CategoryPreviewRow, heightOfRow } from './CategoryPreviewRow';
import { getHomeRows, type HomeRow } from './getHomeRows';
import { featuredStoresScroll, resetHomeScroll, scrollEndDragVelocity } from './homeScroll';

const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: featuredStoresScroll } } }], {
  useNativeDriver: hasNativeDriver,
});

export const HomeList = memo(function HomeList({ paddingTop }: { paddingTop: number }) {
  const navigation = useNavigation();
  const rows = useSelector(getHomeRows);
  const [headerHeight, setHeaderHeight] = useState(0);
  const scrolling = useScrollEvents({
    scrollEventThrottle: 16,
    onScroll,
    onScrollEndDrag: ({ nativeEvent }) =>
      scrollEndDragVelocity.setValue(nativeEvent.velocity?.y ?? 0),
  });
  // What takes the list's place, and the next list, begin at the top.
  useEffect(() => resetHomeScroll, []);

  const onOfferPress = useCallback(
    (store: StoreRecord) => handleOfferPress(navigation, store),
    [navigation],
  );
  const renderRow = useCallback<ListRenderItem<HomeRow>>(
    ({ item }) => (
      <CategoryPreviewRow {...item} navigation={navigation} onOfferPress={onOfferPress} />
    ),
    [navigation, onOfferPress],
  );

  const rowLayout = (_rows: unknown, index: number) => ({
    index,
    length: heightOfRow(rows[index]?.stores ?? []),
    offset: rows
      .slice(0, index)
      .reduce((top, { stores }) => top + heightOfRow(stores), headerHeight),
  });

  return (
    <Animated.FlatList
      {...scrolling}
      {...longList}
      testID="shopHome"
      windowSize={3}
      initialNumToRender={3}
      data={rows}
      keyExtractor={keyOfRow}
      renderItem={renderRow}
      getItemLayout={rowLayout}
      ListHeaderComponent={
        <View
          style={{ paddingTop }}
          // A covered screen has no sizes.
          onLayout={({ nativeEvent }) =>
            setHeaderHeight((known) => nativeEvent.layout.height || known)
          }
        >
          <FixedRows />
        </View>
      }
      // Banners and what else stands above the categories say enough, but not an empty row's margin.
      ListEmptyComponent={
        headerHeight <= Math.ceil(paddingTop + atomSizes.mt3) ? <NothingToShow /> : null
      }
      ListFooterComponent={<SmallPrint />}
      contentContainerStyle={atoms.pb4}
    />
  );
});

const keyOfRow = ({ category }: HomeRow) => category.id;

const FixedRows = memo(function FixedRows() {
  const hasOffers = useSelector(getLoyaltyV2OffersShopEnabled);
  const hasCollections = useSelector(getProductCollectionShopHomeEnabled);
  const hasFavorites = useSelector(getShopFavoritesHomeRowEnabled);
  return (
    <>
      <CategoryPromoCarousel categoryId="home" style={atoms.mt3} />
      <GhostCardMerchantsCarousel style={atoms.mt3} />
      <View style={hasOffers && atoms.mt3}>
        <LoyaltyOffersContainer />
      </View>
      {hasCollections && <ProductCollectionShopRow style={atoms.mt3} />}
      {hasFavorites && <FavoritesShopRow />}
      <LoyaltyGiftCardShopSection />
    </>
  );
});

function NothingToShow() {
  const dispatch = useDispatch();
  return (
    <View style={[atoms.aic, atoms.pa3]}>
      <TLText I18nId="stores.grid.noResults" style={atoms.tc} />
      <TLBlueLink I18nId="sharedComponents.tryAgain" onPress={() => dispatch(preloadStores())} />
    </View>
  );
}

const getSmallPrint = (state: StoreState) =>
  getMerchantsAffiliateDisclaimerEnabled(state) &&
  getHomeRows(state).find(({ category }) => category.pageDescription)?.category.pageDescription;

function SmallPrint() {
  const html = useSelector(getSmallPrint);
  if (!html) return null;
  return (
    <TLHtmlText
      html={html}
      fontSize={10}
      lineHeight={atoms.lh_f8}
      color={palette.gray40}
      containerStyle={[atoms.mh3, atoms.mt4]}
    />
  );
}
