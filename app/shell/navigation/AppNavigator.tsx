import { useCallback } from 'react';
import type { AnyScreens } from '../../base/Feature';
import type { Navigator } from '../../base/navigation/NavigationService';
import { withProfiler } from '../../base/navigation/withProfiler';
import { ScreenOnItsWay } from '../launch/ScreenOnItsWay';
import { firstScreens } from '../registry/firstScreens';
import { bringRestBy } from '../registry/loadRest';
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

const withProfilers = (screens: AnyScreens): AnyScreens =>
  Object.fromEntries(
    Object.entries(screens).map(([route, screen]) => {
      const name = profiled[route];
      return [route, screen && name ? withProfiler(screen, name) : screen];
    }),
  );

const { Navigation, navigator, complete } = createNavigator(
  rootStack,
  withProfilers(firstScreens),
  ScreenOnItsWay,
);

bringRestBy(async () => {
  const { laterScreens } = await import('../registry/laterScreens');
  complete(withProfilers(laterScreens));
});

interface Props {
  /** Once the first route is drawn. */
  onReady: (navigator: Navigator) => void;
  onStateChange: StateChange;
}

export function AppNavigator({ onReady, onStateChange }: Props) {
  const ready = useCallback(() => onReady(navigator), [onReady]);
  return <Navigation onReady={ready} onStateChange={onStateChange} />;
}
