/*
 * Asks for confirmation and then deletes the wishlist `listId` through the service. Once the
 * deletion is certain, `end` clears the list's favourites from the store and moves away from the
 * page of the list. A failure shows a notice and closes the sheet if it is still in front. When
 * the first answer leaves the result open, a later look-up can still run `end`.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { fromHere } from '../../base/navigation/fromHere';
import { getOpenRoute } from '../../base/navigation/getOpenRoute';
import { leave } from '../../base/navigation/leave';
import { resetToFavorites } from '../../base/navigation/navigationActions';
import type { ScreenProps } from '../../base/navigation/table';
import { currentLocale, t } from '../../i18n/translator';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { TLButton } from '../../ui/buttons/TLButton';
import { sheetBody } from '../../ui/sheets/sheetBody';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import type { SheetHandle } from '../../ui/sheets/useSheet';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import { errorNotice } from '../errorNotice';
import { sendOrLookUp } from '../sendOrLookUp';
import { removeFavoriteCache } from '../store/actions';
import { NobodyKnowsYet } from '../store/NobodyKnowsYet';
import { getFavorites } from '../store/selectors';
import { watchConsumer } from '../watchConsumer';

declare global {
  interface RouteParameters {
    deleteWishlistBottomSheet: {
      listId: string;
      listName: string;
      /** Of the menu that it covers. */
      height: number;
      /**
       * Runs when this sheet closes, so that the menu it covers doesn't stay behind.
       */
      closeManageWishlistSheet: () => void;
    };
  }
}

/**
 * A `height` of 0, from a menu that was not measured yet, is ignored and the body takes its
 * natural height.
 */
export function DeleteWishlistBottomSheet({
  listId,
  listName,
  height,
  closeManageWishlistSheet,
}: ScreenProps<'deleteWishlistBottomSheet'>) {
  const { dispatch, getState } = useStore<StoreState>();
  const sheet = useRef<SheetHandle>(null);
  // Set by the press and not set back here, even after a failure: another try means opening the
  // sheet anew.
  const [wasPressed, setWasPressed] = useState(false);

  async function deleteList() {
    const isSameConsumer = watchConsumer();
    const here = fromHere();
    const locale = currentLocale();
    setWasPressed(true);
    function end() {
      if (!isSameConsumer()) return;
      // A heart that stayed full would have the product taken out of a list that is gone.
      for (const favorite of Object.values(getFavorites(getState()))) {
        // The loop goes over an array taken before the first removal, so the dispatches don't
        // disturb it. Favourites of other lists, or of none, have a different `collectionId` and
        // stay.
        if (favorite.collectionId === listId) dispatch(removeFavoriteCache(favorite));
      }
      // Where the move to the favourites doesn't take place, at least the page of the deleted list
      // has to go.
      if (!here.move(resetToFavorites())) leaveDeletedList();
    }
    try {
      // The reply to the deletion and the reading have different shapes and neither is used
      // further, hence `unknown`.
      await sendOrLookUp<unknown>(
        () => mobileApiProxyClient.deleteProductWishlist({ listId, locale }),
        async () => {
          const { data } = await mobileApiProxyClient.getFavoriteProductLists({ locale });
          // With `listId` 4, a reading of lists 4 and 7 gives `undefined`, which means still
          // there; a reading of 7 alone, or of no list, counts as deleted.
          return data.data.every(({ id }) => id !== listId) ? data : undefined;
        },
        (isDeleted) => isDeleted && end(),
      );
      end();
    } catch (error) {
      // After a change of consumer the failure concerns nobody present, so neither notice nor
      // closing follows.
      if (!isSameConsumer()) return;
      const message = t(
        error instanceof NobodyKnowsYet
          ? 'errors.nobodyKnowsYet'
          : 'favorites.wishlists.errors.deleteListGeneric',
      );
      dispatch(errorNotice(message, here));
      if (here.isInFront()) sheet.current?.closeBottomSheet();
    }
  }

  /** Where the consumer has gone meanwhile, they stay. */
  function leaveDeletedList() {
    const page = 'favoriteProductWishlistDetail';
    // The page may show another list by now, so the id decides and not just the page's name. If it
    // isn't open, nothing happens.
    if (getOpenRoute(page)?.params?.listId === listId) leave(page);
  }

  return (
    <TLBottomSheet
      ref={sheet}
      hidePill
      showCloseButton
      title={t('favorites.wishlists.management.deleteListTitle', { listName })}
      onClose={closeManageWishlistSheet}
    >
      <View style={[sheetBody, atoms.jcsb, height > 0 && { height }]}>
        <TLText
          I18nId="favorites.wishlists.management.deleteListWarning"
          style={[atoms.f5, atoms.mv3]}
        />
        <TLButton
          fullWidth
          I18nId="favorites.wishlists.management.deleteListButton"
          disabled={wasPressed}
          style={[rounded(12), !wasPressed && [atoms.bg_accessory5, atoms.b__accessory5]]}
          textStyle={atoms.white}
          onPress={deleteList}
        />
      </View>
    </TLBottomSheet>
  );
}
