import { useCallback } from 'react';
import { features } from '../registry/features';
import type { StateChange } from './core/createCourse';
import { createNavigator } from './core/createNavigator';
import type { Navigator } from './NavigationService';
import { rootStack } from './routes/rootStack';
import { withProfiler } from './withProfiler';

/** The screens that draw most, by the name under which development tools list them. */
const profiled: Record<string, string> = {
  launchRoot: 'launchRoot',
  storeDirectory: 'StoresDirectoryContainer',
  searchContainer: 'searchContainer',
  categoryStoresList: 'categoryStoresList',
  storeDetailModal: 'StoreDetail',
  searchGridContainerModal: 'searchGridContainerModal',
  productCollectionModal: 'ProductCollectionModal',
  productCollectionListModal: 'ProductCollectionList',
  favoriteProductWishlistDetail: 'FavoriteProductWishlistDetail',
};

const screens = Object.fromEntries(
  features
    .flatMap((feature) => Object.entries(feature.screens ?? {}))
    .map(([route, screen]) => {
      const name = profiled[route];
      return [route, name ? withProfiler(screen, name) : screen];
    }),
);

const { Navigation, navigator } = createNavigator(rootStack, screens);

interface Props {
  /** Once the first route is drawn. */
  onReady: (navigator: Navigator) => void;
  onStateChange: StateChange;
}

export function AppNavigator({ onReady, onStateChange }: Props) {
  const ready = useCallback(() => onReady(navigator), [onReady]);
  return <Navigation onReady={ready} onStateChange={onStateChange} />;
}
