import { useCallback } from 'react';
import type { AnyScreens } from '../../base/Feature';
import type { Navigator } from '../../base/navigation/NavigationService';
import { withProfiler } from '../../base/navigation/withProfiler';
import { screens } from '../registry/screens';
import type { StateChange } from './core/createCourse';
import { createNavigator } from './core/createNavigator';
import { rootStack } from './routes/rootStack';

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

const profiledScreens = Object.fromEntries(
  Object.entries(profiled).flatMap(([route, name]) => {
    const screen = (screens as AnyScreens)[route];
    return screen ? [[route, withProfiler(screen, name)]] : [];
  }),
);

const { Navigation, navigator } = createNavigator(rootStack, { ...screens, ...profiledScreens });

interface Props {
  /** Once the first route is drawn. */
  onReady: (navigator: Navigator) => void;
  onStateChange: StateChange;
}

export function AppNavigator({ onReady, onStateChange }: Props) {
  const ready = useCallback(() => onReady(navigator), [onReady]);
  return <Navigation onReady={ready} onStateChange={onStateChange} />;
}
