/*
 * Puts a saved product into a wishlist, either one that exists or one made on the spot. Picking a
 * list shows the loading body until the move has ended, and then the sheet closes. The button for
 * a new list opens a second sheet, which hands the list back through `onCreateWishlist`. Both ways
 * pass the product from the route's parameters to `moveToWishlist`.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import type { WishlistRecord } from '../../services/typed/calls/wishlists';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { sheetBody } from '../../ui/sheets/sheetBody';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import type { SheetHandle } from '../../ui/sheets/useSheet';
import { atoms } from '../../ui/theme/theme';
import { CreateWishlistButton } from '../favourites-screen/CreateWishlistButton';
import { FavoriteProductWishlists } from '../favourites-screen/FavoriteProductWishlists';
import { moveToWishlist, type WishedProduct } from './moveToWishlist';

declare global {
  // Merged into the global table of routes, from which `ScreenProps` gives this screen its `type`
  // and `entity`.
  interface RouteParameters {
    addFavoriteToWishlistBottomSheet: WishedProduct;
  }
}

export function AddFavoriteToWishlistBottomSheet({
  navigation,
  type,
  entity,
}: ScreenProps<'addFavoriteToWishlistBottomSheet'>) {
  const sheet = useRef<SheetHandle>(null);
  const [isBusy, setIsBusy] = useState(false);
  const close = () => sheet.current?.closeBottomSheet();

  function choose(list: WishlistRecord) {
    // A saved product is in the default list already.
    if (list.isDefault) return close();
    // The lists give way to the loading body and the button is disabled, so no second move can
    // start during this one.
    setIsBusy(true);
    moveToWishlist({ type, entity }, list).then(close);
    ProductAnalytics.logEventWithProps('Favorite - SelectList', { listName: list.name });
  }

  function onCreateWishlist(list: WishlistRecord) {
    ProductAnalytics.logEventWithProps('Favorite - FinishList - Click', { listName: list.name });
    // Not waited for: unlike in `choose`, the sheet closes at once while the move goes on.
    moveToWishlist({ type, entity }, list, true);
    close();
  }

  return (
    <TLBottomSheet
      ref={sheet}
      hidePill
      showCloseButton
      title={t('favorites.wishlists.chooseAList')}
    >
      <View onLayout={() => ProductAnalytics.logEvent('Favorite - ListDrawer - View')}>
        <View style={atoms.h5}>
          {isBusy ? <LoadingBody /> : <FavoriteProductWishlists onPressWishlist={choose} />}
        </View>
        <View style={[sheetBody, atoms.pt3]}>
          <CreateWishlistButton
            disabled={isBusy}
            onPress={() =>
              navigation.navigate('createWishlistBottomSheet', {
                onCreateWishlist,
                context: 'Snackbar',
              })
            }
          />
        </View>
      </View>
    </TLBottomSheet>
  );
}
