/*
 * Draws one collection as a card that can be pressed, with its title and description above a
 * `MovingStrip` of its products. A press opens the collection and logs the click. A collection
 * with too few products draws nothing.
 */
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { TolvenarMarkIcon } from '../../icons/IconIndex';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import { CARD_WIDTH, FEWEST_PRODUCTS } from './cardSize';
import type { ProductCollectionRecord } from './getCollectionDataPreview';
import { MovingStrip } from './MovingStrip';
import { navigateToProductCollection } from './navigateToProductCollection';

interface Props {
  collection: ProductCollectionRecord;
  /**
   * Goes into the logged click only, to tell the two places apart; the card looks the same in
   * both.
   */
  context: 'homepage' | 'collection-all';
  /** The only card of its row: the strip runs on past its edges. */
  singular?: boolean;
  isAnimated: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ProductCollectionCard({
  collection,
  context,
  singular = false,
  isAnimated,
  style,
}: Props) {
  const navigation = useNavigation();
  const { title, description, position, products } = collection;
  // Comes after the hook, so that hooks run in the same order at each drawing. It also means that
  // `MovingStrip` gets at least `FEWEST_PRODUCTS` products, the count at which it repeats its
  // first tile.
  if (products.length < FEWEST_PRODUCTS) return null;

  function open() {
    navigateToProductCollection(navigation, collection);
    ProductAnalytics.logEventWithProps('ShopDirectory - Collection List - Click', {
      collectionName: title,
      position,
      context,
    });
  }

  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID="collectionCard"
      activeOpacity={0.6}
      style={[card, style]}
      onPress={open}
    >
      <View style={[atoms.flx_row, atoms.aic, atoms.ph3, atoms.mb3]}>
        <TolvenarMarkIcon size={36} style={{ marginRight: 12 }} />
        <View style={atoms.flx_i}>
          <TLText numberOfLines={1} style={[atoms.f5, atoms.b]}>
            {title}
          </TLText>
          <TLText numberOfLines={1} style={[atoms.f7, atoms.gray40]}>
            {description}
          </TLText>
        </View>
      </View>
      <MovingStrip
        products={products}
        isAnimated={isAnimated}
        style={!singular && atoms.of_hidden}
      />
    </TouchableOpacity>
  );
}

/**
 * Has no hidden overflow of its own: clipping is left to the strip's style, so that a singular
 * card can let its tiles run past the border.
 */
const card = [
  atoms.ba,
  atoms.b__gray80,
  atoms.pv3,
  rounded(12),
  { width: CARD_WIDTH, minHeight: 153 },
];
