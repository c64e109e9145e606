import { type ComponentType, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { currentLocale } from '../../i18n/translator';
import { device } from '../../platform/device';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { useApiCall } from '../../services/typed/useApiCall';
import type { ProductRecord } from '../../shop/store/records';
import { getStoreItems } from '../../shop/store/selectors';
import { TLBackButton } from '../../ui/iconButtons/TLBackButton';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms, palette } from '../../ui/theme/theme';
import { CallResultView } from '../favourites-screen/CallResultView';
import { productFromFavorite } from '../store/favoritesHelpers';
import { type FavoritesMap, productFavoriteFromResponse } from '../store/records';
import { getFavorites } from '../store/selectors';

type Products = readonly ProductRecord[];

export interface WishlistItems {
  cachedProducts: Products;
  /** Holds until another reply arrives. */
  setCachedProducts: (change: (shown: Products) => Products) => void;
}

/** Draws `Body` once the products of the list `listId` are there. */
export const withWishlistItems = <Props extends ScreenProps<'favoriteProductWishlistDetail'>>(
  Body: ComponentType<Props & WishlistItems>,
) =>
  function WithWishlistItems(props: Props) {
    const { listId } = props;
    const { data, error, mutate } = useApiCall(
      mobileApiProxyClient.getFavoriteProductWishlistItems,
      [],
      { listId, locale: currentLocale() },
    );
    useReturnToOtherFavorites(mutate);
    const stores = useSelector(getStoreItems);
    const items = data?.data.data;
    const build = (shown?: Products): Products | undefined =>
      items?.map((item, place) => {
        const store = stores[item.entity.shopId ?? ''];
        const product = productFromFavorite(productFavoriteFromResponse(item), store);
        const before = shown?.[place];
        return before ? { ...product, favorite: before.favorite } : product;
      });
    const [cached, setCached] = useState(() => ({ items, stores, products: build() }));
    if (cached.items !== items || cached.stores !== stores) {
      // Other stores are no news of the hearts: one that was pressed stays so.
      const products = build(cached.items === items ? cached.products : undefined);
      setCached({ items, stores, products });
    }

    // A list that is there stays when it can't be fetched again.
    if (!cached.products) return <MissingItems {...props} error={error} onTryAgain={mutate} />;
    return (
      <Body
        key={listId}
        {...props}
        cachedProducts={cached.products}
        setCachedProducts={(change) =>
          setCached((last) => ({ ...last, products: last.products && change(last.products) }))
        }
      />
    );
  };

interface MissingProps extends Pick<ScreenProps<'favoriteProductWishlistDetail'>, 'navigation'> {
  listName: string;
  error: unknown;
  onTryAgain: () => Promise<unknown>;
}

/** Until they have come, there is nothing to plan and nothing to manage. */
const MissingItems = ({ navigation, listName, ...call }: MissingProps) => (
  <View style={[atoms.flx_i, atoms.bg_white, { paddingTop: device.insets.top }]}>
    <View style={[atoms.flx_row, atoms.aic, { height: 64 }]}>
      <TLBackButton color={palette.black} onPress={() => navigation.goBack()} />
    </View>
    <TLHeader style={[atoms.mh3, atoms.mb3]}>{listName}</TLHeader>
    <CallResultView {...call} render={() => null} />
  </View>
);

/** The browser above the list has a heart, too: a product may be gone from the list by the return. */
function useReturnToOtherFavorites(onReturn: () => void) {
  const { getState } = useStore<StoreState>();
  const isFocused = useIsFocused();
  const whenCovered = useRef<FavoritesMap>(undefined);
  useEffect(() => {
    const favorites = getFavorites(getState());
    if (isFocused && whenCovered.current && whenCovered.current !== favorites) onReturn();
    whenCovered.current = isFocused ? undefined : favorites;
  }, [isFocused, getState, onReturn]);
}
