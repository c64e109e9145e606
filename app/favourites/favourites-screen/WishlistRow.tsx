/*
 * Draws one wishlist as a row to press, with its name above a summary of count and total. Name and
 * summary are worked out once and serve both the visible text and the accessibility label, so the
 * two can't drift apart. A press goes to the caller's handler where there is one, and otherwise
 * opens the list's own page and logs the click.
 */
import { TouchableOpacity, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { ChevronIconThin } from '../../icons/IconIndex';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import type { WishlistRecord } from '../../services/typed/calls/wishlists';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';

interface Props {
  item: WishlistRecord;
  onPress?: (list: WishlistRecord) => void;
}

export function WishlistRow({ item, onPress }: Props) {
  const navigation = useNavigation();
  const { id, isDefault, count, totalPrice } = item;
  // The default list goes by its translated name, whatever its record says. Another list without a
  // name gets an empty string.
  const listName = isDefault ? t('favorites.wishlists.defaultProductListName') : (item.name ?? '');
  // Just a count of exactly 1 takes the singular, so an empty list is worded with the plural and a
  // 0.
  const items =
    count === 1
      ? t('favorites.wishlists.itemCountSingular')
      : t('favorites.wishlists.itemCountPlural', { count });
  // A total of 12.5 reads 12.50 here, while the analytics event gets the number as it is.
  const price = totalPrice.toFixed(2);
  const summary = `${items} · ${t('favorites.wishlists.totalPrice', { price })}`;

  function open() {
    navigation.navigate('favoriteProductWishlistDetail', { listName, listId: id, isDefault });
    ProductAnalytics.logEventWithProps('Favorite - List - Click', {
      listName,
      listTotalBalance: totalPrice,
      numberProducts: count,
    });
  }

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${listName}, ${summary}`}
      style={[atoms.flx_row, atoms.aic, atoms.ph3, atoms.pv2]}
      onPress={onPress ? () => onPress(item) : open}
    >
      <View style={tile}>
        <TLText I18nId="favorites.wishlists.shoppingBag" style={atoms.f3} />
      </View>
      <View style={[atoms.flx_i, atoms.mh3]}>
        <TLText numberOfLines={2} style={[atoms.f5, atoms.b]}>
          {listName}
        </TLText>
        <TLText style={[atoms.f6, atoms.gray40]}>{summary}</TLText>
      </View>
      <ChevronIconThin size={18} />
    </TouchableOpacity>
  );
}

const tile = [atoms.aic, atoms.jcc, atoms.bg_gray96, rounded(12), { width: 64, height: 64 }];
