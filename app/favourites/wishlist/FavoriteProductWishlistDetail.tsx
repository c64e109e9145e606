import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { now } from '../../platform/clock';
import { device } from '../../platform/device';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { ProductCard } from '../../shop/ProductCard';
import type { ProductRecord } from '../../shop/store/records';
import { SnackBarHost } from '../../ui/snackBar/SnackBarHost';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { getToast } from '../../ui/toast/store/selectors';
import { FavoritesEmpty } from '../favourites-screen/FavoritesEmpty';
import { TileGrid } from '../favourites-screen/TileGrid';
import { isWishlistInFront } from '../isWishlistInFront';
import { updateShowFavoritesInBudgetingMode } from '../store/actions';
import type { FavoriteRecord } from '../store/records';
import {
  getIsFavoritesInBudgetingMode,
  getShowFavoritesBudgetingTooltip,
} from '../store/selectors';
import { FavoritesBudgetingTooltip } from './FavoritesBudgetingTooltip';
import { FavoritesPlanBudgetBottomTab } from './FavoritesPlanBudgetBottomTab';
import { FavoritesProductWishlistsHeader } from './FavoritesProductWishlistsHeader';
import { SlidingBar } from './SlidingBar';
import { sumUp } from './sumUp';
import { useLateFadeIn } from './useLateFadeIn';
import { type WishlistItems, withWishlistItems } from './withWishlistItems';

declare global {
  interface RouteParameters {
    favoriteProductWishlistDetail: { listId: string; listName: string; isDefault?: boolean };
  }
}

type Props = ScreenProps<'favoriteProductWishlistDetail'>;

export const FavoriteProductWishlistDetail = withWishlistItems<Props>(WishlistDetail);

function WishlistDetail({
  navigation,
  listId,
  listName,
  isDefault = false,
  cachedProducts: products,
  setCachedProducts,
}: Props & WishlistItems) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const countryCode = useSelector(getCountryCode);
  const isBudgeting = useSelector(getIsFavoritesInBudgetingMode);
  const showsTooltip = useSelector(getShowFavoritesBudgetingTooltip);
  const barHeight = useSelector((state: StoreState) => getToast(state).bottomTabHeight);
  const tooltipOpacity = useLateFadeIn();
  const [selected, setSelected] = useState<readonly ProductRecord[]>([]);
  if (!isBudgeting && selected.length) setSelected([]);
  const { total, hasMultipleCurrencies } = sumUp(selected, countryCode);
  const isSelected = ({ id }: ProductRecord) => selected.some((product) => product.id === id);

  useEffect(() => () => void dispatch(updateShowFavoritesInBudgetingMode(false)), [dispatch]);
  // The store hears of no move within the shop.
  useEffect(() => {
    if (!isFocused && !isWishlistInFront()) dispatch(updateShowFavoritesInBudgetingMode(false));
  }, [dispatch, isFocused]);

  function select(product: ProductRecord) {
    if (isSelected(product)) return setSelected(selected.filter(({ id }) => id !== product.id));
    setSelected([...selected, product]);
    ProductAnalytics.logEventWithProps('Favorite - Multiselect - Click', { listName });
  }

  const showHeart = ({ id, favorite }: ProductRecord) =>
    setCachedProducts((shown) =>
      shown.map((each) => (each.id === id ? { ...each, favorite } : each)),
    );

  /** The tile tells the service. */
  const turnHeart = (product: ProductRecord) =>
    showHeart({ ...product, favorite: product.favorite ? null : favoriteIn(listId, product) });

  function planBudget() {
    ProductAnalytics.logEventWithProps('Favorite - List breakdown - Click', {
      listName,
      listTotalBalance: total.amount,
      numberProducts: selected.length,
    });
    navigation.navigate('favouritesPlanBudgetBottomSheet', {
      totalAmountSelected: total,
      hasMultipleCurrencies,
    });
  }

  const aboveBar = isBudgeting && { marginBottom: barHeight };
  return (
    <View style={[atoms.flx_i, atoms.bg_white, atoms.of_hidden, { paddingTop: device.insets.top }]}>
      <FavoritesProductWishlistsHeader
        isAnimated={products.length > 0 && showsTooltip}
        isDefault={isDefault}
        isBudgetingMode={isBudgeting}
        onBudgetModeChange={(on) => dispatch(updateShowFavoritesInBudgetingMode(on))}
        onManageWishlistBottomSheet={() => {
          if (isDefault) return;
          navigation.navigate('manageWishlistBottomSheet', {
            listId,
            listName,
            onRenamedLate: (newName) => navigation.setParams({ listName: newName }),
          });
        }}
      />
      <View style={[atoms.flx_i, aboveBar]}>
        {showsTooltip && (
          <FavoritesBudgetingTooltip containerStyle={{ top: -12, opacity: tooltipOpacity }} />
        )}
        <TLHeader style={[atoms.mh3, atoms.mb3]}>{listName}</TLHeader>
        {products.length ? (
          <TileGrid
            items={products}
            renderTile={(product, position) => (
              <ProductCard
                product={product}
                position={position}
                categoryName="Favorites"
                wishlistId={listId}
                isBudgetMode={isBudgeting}
                isSelected={isSelected(product)}
                onFavoritePressed={turnHeart}
                onFavoriteRefused={showHeart}
                onProductSelect={() => select(product)}
              />
            )}
          />
        ) : (
          <FavoritesEmpty products />
        )}
        <SnackBarHost channel="favorites" />
        {isFocused && <SnackBarHost channel="wishlist" />}
      </View>
      <SlidingBar isShown={isBudgeting} height={barHeight}>
        <FavoritesPlanBudgetBottomTab
          itemsNumberSelected={selected.length}
          totalAmount={total}
          isSelected={total.amount > 0}
          onPress={planBudget}
        />
      </SlidingBar>
    </View>
  );
}

/** With its list, so that the next press takes it out of this one. */
const favoriteIn = (listId: string, product: ProductRecord): FavoriteRecord => ({
  type: 'PRODUCT',
  createdAt: new Date(now()).toISOString(),
  collectionId: listId,
  entity: {
    id: product.id,
    name: product.name,
    url: product.productUrl ?? undefined,
    imageUrl: product.mainImage,
    price: {
      amount: product.price ? String(product.price) : null,
      currency: product.currencyCode,
      formattedPrice: product.priceFormatted,
    },
    merchantId: product.merchantId ?? 0,
    merchantName: product.merchantName ?? '',
    shopId: String(product.storeId),
  },
});
