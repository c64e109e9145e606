import { type ComponentType, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { currentLocale } from '../../i18n/translator';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { useApiCall } from '../../services/typed/useApiCall';
import type { ProductRecord } from '../../shop/store/records';
import { getStoreItems } from '../../shop/store/selectors';
import { CallResultView } from '../favourites-screen/CallResultView';
import { productFromFavorite } from '../store/favoritesHelpers';
import { productFavoriteFromResponse } from '../store/records';

type Products = readonly ProductRecord[];

export interface WishlistItems {
  cachedProducts: Products;
  /** Holds until another reply or other stores arrive. */
  setCachedProducts: (change: (shown: Products) => Products) => void;
}

/** Draws `Body` once the products of the list `listId` are there. */
export const withWishlistItems = <Props extends { listId: string }>(
  Body: ComponentType<Props & WishlistItems>,
) =>
  function WithWishlistItems(props: Props) {
    const { listId } = props;
    const { data, error } = useApiCall(mobileApiProxyClient.getFavoriteProductWishlistItems, [], {
      listId,
      locale: currentLocale(),
    });
    const stores = useSelector(getStoreItems);
    const loaded = useMemo(
      () =>
        data?.data.data.map((item) =>
          productFromFavorite(productFavoriteFromResponse(item), stores[item.entity.shopId ?? '']),
        ),
      [data, stores],
    );
    const [cached, setCached] = useState<{ from?: Products; products?: Products }>({});
    if (cached.from !== loaded) setCached({ from: loaded, products: loaded });

    return (
      <CallResultView
        data={cached.products}
        error={error}
        render={(products) => (
          <Body
            key={listId}
            {...props}
            cachedProducts={products}
            setCachedProducts={(change) =>
              setCached((last) => ({ ...last, products: last.products && change(last.products) }))
            }
          />
        )}
      />
    );
  };
