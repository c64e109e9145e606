import { ScrollView, View } from 'react-native';
import { moveNow } from '../../base/navigation/moveNow';
import { resetToTabRoot } from '../../base/navigation/navigationActions';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { EmptyBagPicture } from './EmptyBagPicture';

export function FavoritesEmpty({ products = false }: { products?: boolean }) {
  function goShopping() {
    ProductAnalytics.logEventWithProps('Clicked Shop Now Empty State', {
      context: products ? 'favorites-product' : 'favorites-shop',
    });
    moveNow(resetToTabRoot());
  }

  return (
    <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.aic, atoms.jcc, atoms.pb4]}>
      <View style={[atoms.w_55, { aspectRatio: 11 / 9 }]}>
        <EmptyBagPicture />
      </View>
      <TLText
        accessibilityRole="header"
        I18nId="favorites.empty.title"
        style={[atoms.f4, atoms.b, atoms.tc, atoms.mt3]}
      />
      <TLText
        I18nId={products ? 'favorites.empty.subTitleProducts' : 'favorites.empty.subTitleStores'}
        style={[atoms.f5, atoms.gray40, atoms.tc, atoms.mt2, atoms.mh5]}
      />
      <TLButton
        I18nId="favorites.empty.buttonTitle"
        style={[atoms.w_55, atoms.mt4]}
        onPress={goShopping}
      />
    </ScrollView>
  );
}
