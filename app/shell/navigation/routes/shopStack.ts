import type { NavigationHandle, StackOptions, StackTable } from '../../../base/navigation/table';
import { animated, crossFade, defaultTransition } from '../transitions';
import { backTo, noHeader, whiteCard } from './presentations';
import { ShopModalStack } from './ShopModalStack';
import { StoresNavigator } from './StoresNavigator';

const backToShop = (navigation: NavigationHandle): StackOptions => ({
  ...backTo('tabBar.shop')(navigation),
  ...defaultTransition,
});
/** The collection shows its title itself. */
const untitled = (navigation: NavigationHandle) => ({ ...backToShop(navigation), title: '' });
const ownHeader: StackOptions = { ...noHeader, ...defaultTransition };

export const shopStack = {
  kind: 'stack',
  defaults: { ...animated, ...crossFade, ...whiteCard },
  routes: [
    { name: 'storesNavigator', navigator: StoresNavigator, options: noHeader },
    { name: 'categoryStoresList', hasParamInputs: true, options: ownHeader },
    { name: 'productCollectionModal', hasParamInputs: true, options: untitled },
    { name: 'productCollectionListModal', hasParamInputs: true, options: backToShop },
    { name: 'shopModalStack', navigator: ShopModalStack, options: ownHeader },
    { name: 'favorites', path: 'favorites', hasParamInputs: true, options: backToShop },
    { name: 'ghostCardMerchants', path: 'ghostCardMerchants', options: backToShop },
    {
      name: 'favoriteProductWishlistDetail',
      path: 'favoriteProductWishlistDetail',
      hasParamInputs: true,
      options: ownHeader,
    },
  ],
} as const satisfies StackTable;
