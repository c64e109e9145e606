/*
 * Runs the gallery as a small app of its own: a list of components, a page for one of them and a
 * sheet over that page. The store and the navigator are made once, when the module loads. The
 * address and the navigation follow each other: at the start a name in the address opens its
 * exhibit, and later changes of the navigation state write the name back.
 */
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { NavigationService } from '../../base/navigation/NavigationService';
import { toRouteNamed } from '../../base/navigation/navigationActions';
import { onBackButton } from '../../platform/backButton';
import { SafeArea } from '../../platform/SafeArea';
import type { StateChange } from '../../shell/navigation/core/createCourse';
import { createNavigator } from '../../shell/navigation/core/createNavigator';
import { TLStatusBar } from '../layout/TLStatusBar';
import { TLToast } from '../toast/TLToast';
import { ConsumerFields } from './ConsumerFields';
import { ExhibitPage, ExhibitSheet } from './ExhibitPage';
import { GalleryList } from './GalleryList';
import { InPanel } from './InPanel';
import { PlainPage } from './PlainPage';
import { routes } from './routes';
import { startStore } from './startStore';

const store = startStore();
const { Navigation, navigator } = createNavigator(
  routes,
  {
    gallery: GalleryList,
    exhibit: ExhibitPage,
    exhibitSheet: ExhibitSheet,
  },
  PlainPage,
);

export function Gallery() {
  useEffect(() => onBackButton(NavigationService.goBack), []);
  return (
    <Provider store={store}>
      <SafeArea>
        <InPanel title="Consumer" order={1}>
          <ConsumerFields />
        </InPanel>
        <TLStatusBar />
        <TLToast />
        <Navigation onReady={begin} onStateChange={followAddress} />
      </SafeArea>
    </Provider>
  );
}

/** Opens what the address names. */
function begin() {
  // Comes first, because the dispatch below reaches this navigator through the service.
  NavigationService.setTopLevelNavigator(navigator);
  // "?TLButton" gives "TLButton"; without a query the name is empty and the list stays in front.
  const name = location.search.slice(1);
  if (name) NavigationService.dispatch(toRouteNamed('exhibit', { name, title: name }));
  else writeAddress('');
}

/**
 * Searches all open routes, not just the top one, so the name stays in the address while a sheet
 * lies over its page. Back on the list there is no exhibit, and the name is emptied.
 */
const followAddress: StateChange = (_, { routes: open }) =>
  writeAddress(open.find(({ routeName }) => routeName === 'exhibit')?.params?.name ?? '');

/** In this frame for a restart, in the phone's page for a reload: `/?gallery=TLButton`. */
function writeAddress(name: string) {
  // Replacing adds no step to the browser's history.
  history.replaceState(null, '', `?${name}`);
  window.parent.history.replaceState(null, '', `?gallery=${name}`);
}
