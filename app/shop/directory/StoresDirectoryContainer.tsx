/*
 * Hosts the store directory as swipeable tabs: the featured stores and, with its flag on, the
 * in-store map. The selected tab lives in Redux: `changeTab` logs and dispatches, and the new
 * index comes back through the selector. A link that asks for the map takes the same path from an
 * effect. The tab selector floats over the pages and follows the scroll of the featured stores
 * through the shared `featuredStoresScroll`.
 */
import { useEffect, useEffectEvent } from 'react';
import { Animated, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { isIOS } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { ATTrackingHelper } from '../../platform/ATTrackingHelper';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import {
  getAppIAV2Enabled,
  getShopDirectoryInStoreEnabled,
} from '../../services/flags/store/selectors';
import { recordError } from '../../services/reporting/errors';
import { type TabBarProps, TabView } from '../../ui/tabBar/TabView';
import { TLTabSelector } from '../../ui/tabBar/TLTabSelector';
import { getStatusBarOffset } from '../../ui/theme/statusBarOffset';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { FeaturedStoresScreen } from '../home/FeaturedStoresScreen';
import { featuredStoresScroll } from '../home/homeScroll';
import { InStoreMapTab } from '../in-store/InStoreMapTab';
import { storeTabSelected } from '../store/actions';
import { getSelectedStoreTab } from '../store/selectors';

declare global {
  interface RouteParameters {
    storeDirectory: {
      /** Asks for the in-store tab. A link gives it as a text. */
      inStore?: boolean | string;
      /** New with every link, so that the same request can be made again. */
      timestamp?: Date;
    };
  }
}

/**
 * The order matters: `changeTab` looks tabs up by position, `IN_STORE` is the position of the
 * second entry, and the `slice` below drops that entry by its place when the flag is off.
 */
const tabs = [
  {
    key: 'featuredStores',
    text: 'stores.directory.featuredStoresTab',
    event: 'All Stores - Shop - Click',
  },
  { key: 'inStore', text: 'stores.directory.inStoreTab', event: 'In-Store - Shop - Click' },
];
const IN_STORE = 1;

export function StoresDirectoryContainer({ inStore, timestamp }: ScreenProps<'storeDirectory'>) {
  const dispatch = useDispatch();
  const hasInStore = useSelector(getShopDirectoryInStoreEnabled);
  const hasSelector = !useSelector(getAppIAV2Enabled);
  const selected = useSelector(getSelectedStoreTab);
  const routes = tabs
    .slice(0, hasInStore ? 2 : 1)
    .map(({ key, text }) => ({ key, title: t(text) }));
  // The state may still say `inStore` while the flag is off. There is just one route then, so the
  // index falls back to 0 instead of pointing past the end.
  const index = hasInStore && selected === 'inStore' ? IN_STORE : 0;

  function changeTab(next: number) {
    const tab = tabs[next];
    if (!tab) return;
    ProductAnalytics.logEvent(tab.event);
    dispatch(storeTabSelected(tab.key));
  }

  // `changeTab` is a new function on every render. As a dependency it would run the effect each
  // time and drag the consumer back to the map.
  const showInStore = useEffectEvent(() => changeTab(IN_STORE));
  // `String` makes the boolean true and the text 'true' equal; 'false' and a missing parameter,
  // which becomes 'undefined', do not match. If the flag turns on later, this value changes and
  // the effect runs then.
  const isInStoreWanted = hasInStore && String(inStore) === 'true';
  // biome-ignore lint/correctness/useExhaustiveDependencies: each timestamp is a new request
  useEffect(() => {
    if (isInStoreWanted) showInStore();
  }, [isInStoreWanted, timestamp]);

  // The empty list makes this run once after mounting, not on every change of tab.
  useEffect(askToTrack, []);

  return (
    <View style={[atoms.flx_i, atoms.bg_white]}>
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={changeTab}
        renderTabBar={(bar) => hasSelector && <FloatingSelector {...bar} />}
        renderScene={({ route }) =>
          route.key === 'inStore' ? <InStoreMapTab /> : <FeaturedStoresScreen />
        }
      />
    </View>
  );
}

function askToTrack() {
  // An error thrown inside an effect would reach React and could take the screen down; it is
  // recorded here instead.
  try {
    if (isIOS) ATTrackingHelper.requestAtTracking();
  } catch (error) {
    recordError(error);
  }
}

/**
 * Moves the selector up point for point with the scroll: at 100 it sits 100 higher, from 250 on it
 * stays 250 higher. The clamp also holds it at 0 when the list is pulled down past its top.
 */
const withHome = featuredStoresScroll.interpolate({
  inputRange: [0, 250],
  outputRange: [0, -250],
  extrapolate: 'clamp',
});

function FloatingSelector(bar: TabBarProps) {
  const { index, routes } = bar.navigationState;
  // A link may open the map while the home is scrolled: the way back must stay in reach.
  const translateY = index === IN_STORE ? 0 : withHome;
  const top = getStatusBarOffset() + 1.9 * atomSizes.mt5;
  return (
    <Animated.View pointerEvents="box-none" style={[layer, { top, transform: [{ translateY }] }]}>
      <TLTabSelector {...bar} tabs={routes} textStyle={atoms.f6} />
    </Animated.View>
  );
}

/**
 * The layer spans the full width above the pages. `box-none` on the view lets touches beside the
 * selector reach the page below.
 */
const layer = [atoms.absolute, atoms.w_100, atoms.ph3, { zIndex: 1 }];
