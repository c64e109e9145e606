import { type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import { FlatList, type ListRenderItem, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { useLatest } from '../../base/useLatest';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { getProductListingCategoryEnabled } from '../../services/flags/store/selectors';
import { longList, rowsOfHeight } from '../../ui/lists/longList';
import { TLActivityIndicator } from '../../ui/loading/TLActivityIndicator';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { HorizontalProductsList } from '../HorizontalProductsList';
import { locationsOfStore } from '../locationsOfStore';
import { StoreCard } from '../StoreCard';
import type { ListRequest } from '../store/listRequests';
import type { ProductRecord, StoreRecord } from '../store/records';
import { getSearchQuery } from '../store/searchSelectors';
import { getTotalSearchResults } from '../store/selectors';
import { SHOP_CARD_HEIGHT } from '../tileSize';
import { NoResults } from './NoResults';
import { storeGridScrollY, storeGridScrollYVelocity } from './storeGridScroll';

export interface GridContent {
  stores?: readonly StoreRecord[];
  featuredStores?: readonly StoreRecord[];
  products?: readonly ProductRecord[];
  /** The end is near. It may be called again while a page is on its way. */
  fetchNextPage?: () => void;
  /** While the page after these is on its way, and when it has failed. */
  furtherPage?: ListRequest;
  onOfferPress: (store: StoreRecord) => void;
  context?: string;
  categoryName?: string;
  categoryId?: string;
  listHeader?: ReactNode;
  listFooter?: ReactNode;
}

interface Props extends GridContent {
  /** Room above the content. */
  storeGridOffset?: number;
  onFilterReset?: () => void;
  scrollContentStyle?: StyleProp<ViewStyle>;
}

const none = [] as const;
/** In heights of the list. */
const NEAR_END = 0.4;

/** Top products, featured stores, then the stores two by two: all in one list that draws only the rows in sight. */
export function StoreGrid({
  stores = none,
  featuredStores = none,
  products = none,
  fetchNextPage,
  onOfferPress,
  context,
  categoryName = '',
  categoryId,
  listHeader,
  listFooter,
  furtherPage,
  storeGridOffset = 0,
  onFilterReset,
  scrollContentStyle,
}: Props) {
  const hasTitles = useSelector(getProductListingCategoryEnabled) && products.length > 0;
  const tile = useTileProps(onOfferPress, categoryName, categoryId);
  const [width, setWidth] = useState<number>();
  const [headerHeight, setHeaderHeight] = useState(0);
  const rows = useMemo(() => inPairs(stores), [stores]);
  const rowLayout = useMemo(() => rowsOfHeight(rowHeight, headerHeight), [headerHeight]);
  const featuredSize = useMemo(
    () => ({ height: ((width ?? 0) - atomSizes.ph4 - atomSizes.ph3) / 2, marginBottom: gap }),
    [width],
  );
  const lengthAtEnd = useRef<number>(undefined);
  function endReached() {
    if (lengthAtEnd.current !== stores.length) fetchNextPage?.();
    lengthAtEnd.current = stores.length;
  }
  const scrolling = useScrollEvents({
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
      storeGridScrollY.setValue(contentOffset.y);
      // The web's list misses an end that is reached before its last row is drawn.
      const screensLeft = (contentSize.height - contentOffset.y) / layoutMeasurement.height - 1;
      if (screensLeft <= NEAR_END) endReached();
      else lengthAtEnd.current = undefined;
    },
    onScrollEndDrag: ({ nativeEvent }) =>
      storeGridScrollYVelocity.setValue(nativeEvent.velocity?.y ?? 0),
    onLayout: ({ nativeEvent }) => setWidth((known) => nativeEvent.layout.width || known),
  });

  const renderRow = useCallback<ListRenderItem<StoreRecord[]>>(
    ({ item: pair, index }) => (
      <View style={row}>
        {pair.map((store, column) => (
          <StoreCard
            key={store.id}
            {...tile}
            item={store}
            position={2 * index + column}
            context={context}
          />
        ))}
      </View>
    ),
    [tile, context],
  );

  return (
    <FlatList
      {...scrolling}
      {...longList}
      // A row is two tiles, each with two pictures.
      maxToRenderPerBatch={2}
      windowSize={5}
      testID="storeGrid"
      data={rows}
      keyExtractor={keyOfRow}
      renderItem={renderRow}
      getItemLayout={rowLayout}
      initialNumToRender={3}
      onEndReached={endReached}
      onEndReachedThreshold={NEAR_END}
      ListHeaderComponent={
        <View
          style={{ paddingTop: storeGridOffset }}
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
        >
          {listHeader}
          {hasTitles && <TLText I18nId="stores.grid.topProducts" style={sectionTitle} />}
          {products.length > 0 && (
            <HorizontalProductsList
              products={products}
              categoryName={categoryName}
              categoryId={categoryId}
            />
          )}
          {hasTitles && <TLText I18nId="stores.grid.stores" style={sectionTitle} />}
          <View style={atoms.ph3}>
            {featuredStores.map((store, position) => (
              <StoreCard
                key={store.id}
                {...tile}
                isFeatured
                item={store}
                position={position}
                context={context && `featured-${context}`}
                style={featuredSize}
              />
            ))}
          </View>
        </View>
      }
      ListEmptyComponent={<NoResults onFilterReset={onFilterReset} />}
      ListFooterComponent={
        <View style={atoms.pb4}>
          <View style={roomForEnd}>
            {furtherPage?.isFetching && <TLActivityIndicator style={atoms.w2} />}
            {furtherPage?.errorMessage && (
              <>
                <TLErrorText style={atoms.f7}>{furtherPage.errorMessage}</TLErrorText>
                <TLBlueLink
                  I18nId="sharedComponents.tryAgain"
                  style={atoms.f7}
                  onPress={fetchNextPage}
                />
              </>
            )}
          </View>
          {listFooter}
        </View>
      }
      style={{ opacity: width ? 1 : 0 }}
      contentContainerStyle={scrollContentStyle}
    />
  );
}

/** What all tiles share. It stays the same whatever function the caller hands in, so a heart redraws one tile only. */
function useTileProps(
  onOfferPress: GridContent['onOfferPress'],
  categoryName: string,
  categoryId?: string,
) {
  const navigation = useNavigation();
  const query = useSelector(getSearchQuery);
  const totalResults = useSelector(getTotalSearchResults) ?? 0;
  const latest = useLatest(onOfferPress);
  return useMemo(
    () => ({
      categoryName,
      categoryId,
      query,
      totalResults,
      offerPress: (store: StoreRecord) => latest.current(store),
      inStorePress: (store: StoreRecord) =>
        navigation.navigate('storeLocationsModal', locationsOfStore(store)),
    }),
    [categoryName, categoryId, query, totalResults, navigation, latest],
  );
}

const inPairs = (stores: readonly StoreRecord[]) =>
  Array.from({ length: Math.ceil(stores.length / 2) }, (_, at) => stores.slice(2 * at, 2 * at + 2));
const keyOfRow = ([first]: StoreRecord[]) => first?.id ?? '';

const gap = 12;
const rowHeight = Math.round(SHOP_CARD_HEIGHT) + gap;
const row = [atoms.flx_row, atoms.jcsb, atoms.ph3, { height: rowHeight }];
const sectionTitle = [atoms.f4, atoms.b, atoms.mh3, atoms.mb2];
// As high with something in it as without: otherwise the list would take the end for reached again.
const roomForEnd = [atoms.aic, { height: 1.5 * atomSizes.h2 }];
