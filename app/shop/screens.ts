/*
 * Maps the shop's route names to the components that draw them. Navigation elsewhere goes by these
 * keys: the search matches open `storeDetailModal` inside `shopModalStack` as well as
 * `categoryStoresList`, and a product collection opens `productCollectionModal`. A key can
 * therefore be renamed only together with the calls that use it.
 */
import type { Screens } from '../base/Feature';
import { CategoriesMenuScreen } from './categories/CategoriesMenuScreen';
import { CategoryStoresListScreen } from './categories/CategoryStoresListScreen';
import { StoresDirectoryContainer } from './directory/StoresDirectoryContainer';
import { StoresNavigator } from './header/StoresNavigator';
import { StoreLocationsModal } from './in-store/StoreLocationsModal';
import { OfferBottomSheet } from './offer-sheet/OfferBottomSheet';
import { ProductCollectionList } from './product-collections/ProductCollectionList';
import { ProductCollectionModal } from './product-collections/ProductCollectionModal';
import { SearchContainer } from './search/SearchContainer';
import { SearchGridContainer } from './search/SearchGridContainer';
import { ShopModalStack } from './search/ShopModalStack';
import { StoreDetail } from './search/StoreDetail';

/**
 * The tests register three of these screens under the same keys by themselves, so a renamed key
 * has to be changed there too.
 */
export const screens: Screens = {
  storesNavigator: StoresNavigator,
  storeDirectory: StoresDirectoryContainer,
  searchContainer: SearchContainer,
  shopModalStack: ShopModalStack,
  searchGridContainerModal: SearchGridContainer,
  storeDetailModal: StoreDetail,
  productCollectionListModal: ProductCollectionList,
  productCollectionModal: ProductCollectionModal,
  storeLocationsModal: StoreLocationsModal,
  categoriesMenuRoot: CategoriesMenuScreen,
  categoryStoresList: CategoryStoresListScreen,
  offerBottomSheet: OfferBottomSheet,
};
