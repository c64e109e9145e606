/*
 * Shows the menu of one wishlist, with rows for renaming and deleting it and a button that closes
 * the menu. Each row opens a further sheet over this one and hands it the list along with `close`,
 * which that sheet runs when it closes, so both go away together. The measured height of the
 * menu's body goes to the delete sheet, which gives its own body the same height.
 */
import { useRef, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import { sheetBody } from '../../ui/sheets/sheetBody';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import type { SheetHandle } from '../../ui/sheets/useSheet';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';

declare global {
  interface RouteParameters {
    manageWishlistBottomSheet: {
      listId: string;
      listName: string;
      /**
       * Not used by the menu itself, only passed on to the rename sheet.
       */
      onRenamedLate?: (listName: string) => void;
    };
  }
}

export function ManageWishlistBottomSheet({
  navigation,
  listId,
  listName,
  onRenamedLate,
}: ScreenProps<'manageWishlistBottomSheet'>) {
  const sheet = useRef<SheetHandle>(null);
  // 0 until the first layout, which the delete sheet takes as no height given.
  const [height, setHeight] = useState(0);
  // The ref is read at the time of the call, so the other sheets can hold on to this function;
  // once the menu is unmounted it does nothing.
  const close = () => void sheet.current?.closeBottomSheet();
  // The keys match the route parameters of both sheets, so that it can be spread into either.
  const list = { listId, listName, closeManageWishlistSheet: close };

  return (
    <TLBottomSheet
      ref={sheet}
      hidePill
      showCloseButton
      title={t('favorites.wishlists.management.manageListTitle')}
    >
      <View style={sheetBody} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <MenuRow
          I18nId="favorites.wishlists.management.edit"
          onPress={() =>
            navigation.navigate('createWishlistBottomSheet', {
              ...list,
              onRenamedLate,
              editMode: true,
            })
          }
        />
        <TLSeparator />
        <MenuRow
          I18nId="favorites.wishlists.management.delete"
          onPress={() => navigation.navigate('deleteWishlistBottomSheet', { ...list, height })}
        />
        <TLButton
          I18nId="favorites.wishlists.management.close"
          style={[rounded(12), atoms.mt3]}
          onPress={close}
        />
      </View>
    </TLBottomSheet>
  );
}

const MenuRow = ({ I18nId, onPress }: { I18nId: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={atoms.pv3} onPress={onPress}>
    <TLText I18nId={I18nId} style={atoms.f5} />
  </TouchableOpacity>
);
