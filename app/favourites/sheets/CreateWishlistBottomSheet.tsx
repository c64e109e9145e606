/*
 * Shows a sheet with one text field that creates a wishlist or, with `editMode`, renames the list
 * `listId`. Typing and tapping a suggestion both write the `name` state, whose validity gates the
 * button and `submit`. `submit` hands the name to `saveWishlist` and passes the outcome to `end`,
 * which reports an error, closes the sheet or leads on to the renamed list's page. Where the
 * result is unknown at first, `end` can run a second time, so it has to cope with a consumer who
 * has moved on meanwhile.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, type TextInput, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { fromHere } from '../../base/navigation/fromHere';
import type { ScreenProps } from '../../base/navigation/table';
import { isIOS } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import type { WishlistRecord } from '../../services/typed/calls/wishlists';
import { useOneAtATime } from '../../ui/buttons/useOneAtATime';
import { TLValidatedTextInput } from '../../ui/inputs/TLValidatedTextInput';
import { KeyboardSpace } from '../../ui/sheets/KeyboardSpace';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import type { SheetHandle } from '../../ui/sheets/useSheet';
import { SnackBarHost } from '../../ui/snackBar/SnackBarHost';
import { sizeHelpers } from '../../ui/theme/sizeHelpers';
import { atoms } from '../../ui/theme/theme';
import { errorNotice } from '../errorNotice';
import { CreateWishlistButton } from '../favourites-screen/CreateWishlistButton';
import { watchConsumer } from '../watchConsumer';
import { isValidWishlistName } from './isValidWishlistName';
import { type Outcome, saveWishlist } from './saveWishlist';
import { WishlistNameSuggestions } from './WishlistNameSuggestions';

declare global {
  interface RouteParameters {
    createWishlistBottomSheet: {
      /** Gives the list `listId` another name. */
      editMode?: boolean;
      /**
       * Required along with `editMode`: without it `submit` returns before anything is sent.
       */
      listId?: string;
      listName?: string;
      /**
       * Gets the created list, also when the answer comes late; a rename doesn't call it.
       */
      onCreateWishlist?: (list: WishlistRecord) => void;
      /** For a new name that is answered after the consumer has left the sheet. */
      onRenamedLate?: (listName: string) => void;
      /** Where the consumer came from. */
      context?: string;
      /**
       * Runs whenever this sheet closes, so that the menu beneath goes away with it.
       */
      closeManageWishlistSheet?: () => void;
    };
  }
}

export function CreateWishlistBottomSheet({
  editMode = false,
  listId,
  listName = '',
  onCreateWishlist,
  onRenamedLate,
  context = '',
  closeManageWishlistSheet,
}: ScreenProps<'createWishlistBottomSheet'>) {
  const dispatch = useDispatch();
  const sheet = useRef<SheetHandle>(null);
  const field = useRef<TextInput>(null);
  // `listName` counts only as the starting text of a rename; a new list starts with an empty field
  // even if a name was passed.
  const [name, setName] = useState(editMode ? listName : '');
  // Stays true after a success, while the result is unknown and after a refused rename; the other
  // errors set it back to allow another try.
  const [isPosting, setIsPosting] = useState(false);
  const [isLaidOut, setIsLaidOut] = useState(false);
  // The text is judged as typed: one letter fails, 2 to 49 code units pass, 50 fail.
  const isValid = isValidWishlistName(name);

  // As an effect event it reads the current `context` without being a dependency, so a changed
  // `context` doesn't log the opening again.
  const logOpening = useEffectEvent(() =>
    ProductAnalytics.logEventWithProps('Favorite - CreateNewList - Click', { context }),
  );
  // Waits for the first layout; later layouts set the same `true` and don't run it again. The
  // cleanup drops the timer if the sheet goes away within the 400 ms.
  useEffect(() => {
    if (!isLaidOut) return;
    logOpening();
    const timer = setTimeout(() => field.current?.focus(), 400);
    return () => clearTimeout(timer);
  }, [isLaidOut]);

  const submit = useOneAtATime(async () => {
    // The keyboard's submit key gets here without passing the disabled button, so the conditions
    // are checked once more.
    if (!isValid || isPosting || (editMode && !listId)) return;
    // Both are taken before the wait, so that `end` judges by the consumer and the place at the
    // moment of sending.
    const isSameConsumer = watchConsumer();
    const here = fromHere();
    function end(outcome: Outcome) {
      if (!isSameConsumer()) return;
      if ('error' in outcome) {
        const { error } = outcome;
        const message = t(
          error === 'nobodyKnowsYet' ? `errors.${error}` : `favorites.wishlists.errors.${error}`,
        );
        dispatch(errorNotice(message, here, 'wishlist'));
        // This error means that the rename itself failed. A name that is taken, or a check that
        // failed, leaves the sheet open with the text in place.
        if (error === 'updateListGeneric') return void sheet.current?.closeBottomSheet();
        // Sent again, the name would be found taken.
        setIsPosting(error === 'nobodyKnowsYet');
      } else if (editMode) {
        // `name` is the one captured when `submit` started, so typing during the wait can't make
        // the page show a name that wasn't sent.
        const page = { listId: outcome.list.id, listName: name };
        if (here.leadOn('favoriteProductWishlistDetail', page)) dismissKeyboard();
        else onRenamedLate?.(name);
      } else {
        // The list exists wherever the consumer is now, so the callback doesn't depend on the
        // sheet being in front; only the closing does.
        onCreateWishlist?.(outcome.list);
        if (here.isInFront()) sheet.current?.closeBottomSheet();
      }
    }
    setIsPosting(true);
    // `end` is used twice: on the awaited outcome and, after `nobodyKnowsYet`, as the callback for
    // the one that follows.
    end(await saveWishlist(name, editMode ? listId : undefined, isSameConsumer, end));
  });

  return (
    <TLBottomSheet
      ref={sheet}
      hidePill
      showCloseButton
      title={t(
        editMode
          ? 'favorites.wishlists.management.editListTitle'
          : 'favorites.wishlists.createList',
      )}
      onClose={() => {
        dismissKeyboard();
        closeManageWishlistSheet?.();
      }}
    >
      <View style={shrinking} onLayout={() => setIsLaidOut(true)}>
        {/* On short phones the suggestions give way to the button. */}
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={atoms.ph3}
        >
          <TLValidatedTextInput
            ref={field}
            standardPlaceholder
            placeholder={t('favorites.wishlists.createListPlaceholder')}
            value={name}
            // Android's keyboard for passwords suggests no words.
            keyboardType={isIOS ? 'default' : 'visible-password'}
            submitBehavior="blurAndSubmit"
            style={[{ height: 48 }, isValid ? atoms.black : atoms.accessory5]}
            onChangeText={setName}
            onSubmitEditing={submit}
          />
          <WishlistNameSuggestions onPress={setName} />
        </ScrollView>
        <View style={[atoms.ph3, atoms.pb3]}>
          <CreateWishlistButton
            editMode={editMode}
            disabled={!isValid || isPosting}
            style={sizeHelpers.getMarginTop()}
            onPress={submit}
          />
          <SnackBarHost channel="wishlist" containerStyle={{ bottom: 60 }} />
        </View>
        <KeyboardSpace />
      </View>
    </TLBottomSheet>
  );
}

/**
 * React Native's views don't shrink by default. Without this the content would keep its full
 * height and the scroll view would not give way.
 */
const shrinking = { flexShrink: 1 };
