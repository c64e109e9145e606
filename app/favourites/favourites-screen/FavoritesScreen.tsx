import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { SnackBarHost } from '../../ui/snackBar/SnackBarHost';
import { TabView } from '../../ui/tabBar/TabView';
import { TLTabSelector } from '../../ui/tabBar/TLTabSelector';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';
import { fetchFavoritesRequest } from '../store/actions';
import { FavoriteProductWishlists } from './FavoriteProductWishlists';
import { FavoriteStores } from './FavoriteStores';
import { useFavoriteStores } from './useFavoriteStores';
import { useLinkedOffer } from './useLinkedOffer';

declare global {
  interface RouteParameters {
    /** `offerId` is a store's offer to open on arrival, `context` where the consumer came from. */
    favorites: {
      tab?: string;
      offerId?: string;
      context?: string;
      /** Each is a new request, though it names the same. */
      timestamp?: Date;
    };
  }
}

export function FavoritesScreen({ navigation }: ScreenProps<'favorites'>) {
  const { tab, offerId, context = 'unknown', timestamp } = navigation.state.params ?? {};
  const dispatch = useDispatch();
  const firstIndex = tab === 'stores' ? 1 : 0;
  const [index, setIndex] = useState(firstIndex);
  // A link may come while the screen is open.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each timestamp is a new request
  useEffect(() => setIndex(firstIndex), [firstIndex, timestamp]);
  const stores = useFavoriteStores();
  useLinkedOffer(offerId, timestamp);

  const logView = useEffectEvent(() =>
    ProductAnalytics.logEventWithProps('ShopDirectory - Category List - View', {
      categoryName: 'Favorites',
      context,
    }),
  );
  useEffect(() => {
    logView();
    return () => void dispatch(fetchFavoritesRequest());
  }, [dispatch]);

  const routes = [
    { key: 'products', title: t('favorites.products') },
    { key: 'stores', title: t('favorites.stores') },
  ];
  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLTitleText I18nId="favorites.title" style={atoms.mh3} />
      <TabView
        swipeEnabled
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderTabBar={(tabBar) => (
          <View style={atoms.ma3}>
            <TLTabSelector {...tabBar} tabs={routes} />
          </View>
        )}
        renderScene={({ route }) =>
          route.key === 'stores' ? (
            <FavoriteStores stores={stores} />
          ) : (
            <FavoriteProductWishlists displayCreateButton />
          )
        }
      />
      <SnackBarHost channel="favorites" />
    </SafeAreaView>
  );
}
