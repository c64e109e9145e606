/*
 * Shows one product as a tile: picture with the merchant's logo, title, price and, if there is
 * one, the struck-through original price. Normally a press opens the product and a heart toggles
 * it as a favourite; in budget mode both give way to a checkbox. The props that the card does not
 * name itself are gathered as the place where the product is shown, and travel with both kinds of
 * press.
 */
import { memo } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { FavoriteHeartButton } from '../favourites/FavoriteHeartButton';
import { t } from '../i18n/translator';
import { CheckIcon } from '../icons/IconIndex';
import { TLStoreLogo } from '../ui/screens/TLStoreLogo';
import { TLText } from '../ui/text/TLText';
import { rounded } from '../ui/theme/rounded';
import { TouchArea } from '../ui/theme/TouchArea';
import { atoms, palette } from '../ui/theme/theme';
import type { ProductRecord } from './store/records';
import { SHOP_CARD_HEIGHT, SHOP_CARD_WIDTH } from './tileSize';
import { openProduct, type ProductPlace, toggleFavoriteProduct } from './tiles/productPresses';
import { TileImage } from './tiles/TileImage';

interface Props extends ProductPlace {
  product: ProductRecord;
  /** Before anything else that the heart does. */
  onFavoritePressed?: (product: ProductRecord) => void;
  /** A wishlist has refused the change. With the product as it was before the press. */
  onFavoriteRefused?: (product: ProductRecord) => void;
  /** The heart puts the product straight into this wishlist. */
  wishlistId?: string;
  /** The product can be ticked, and nothing else. */
  isBudgetMode?: boolean;
  /**
   * Has an effect in budget mode only. The card keeps no selection of its own, so the parent must
   * change this after a press.
   */
  isSelected?: boolean;
  onProductSelect?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The memo compares props shallowly, so a parent that passes a fresh style or callback on each
 * render makes the card render again.
 */
export const ProductCard = memo(function ProductCard({
  product,
  onFavoritePressed,
  onFavoriteRefused,
  wishlistId,
  isBudgetMode = false,
  isSelected = false,
  onProductSelect,
  style,
  ...place
}: Props) {
  // The original price also decides the colour of the current one: with it the price stands out,
  // without it the price is grey.
  const { id, mainImage, merchantLogoUrl, priceFormatted, originalPriceFormatted } = product;
  const title = titleOf(product);

  // The parent hears of the press before the toggle starts. The refusal callback closes over the
  // product of this render, so a parent can put back what it had.
  function pressHeart() {
    onFavoritePressed?.(product);
    toggleFavoriteProduct(product, place, wishlistId, () => onFavoriteRefused?.(product));
  }

  // Checkbox and heart are siblings of the large pressable, not children, so pressing them doesn't
  // open the product as well. Being later in the column, they also lie on top of the picture.
  return (
    <View testID="productCard" style={[column, style]}>
      <Pressable
        accessibilityRole="button"
        disabled={isBudgetMode}
        onPress={() => openProduct(product, place)}
      >
        <View style={picture}>
          <TileImage uri={mainImage} />
          <TLStoreLogo
            imageUri={merchantLogoUrl}
            size={40}
            displayError={false}
            containerStyle={logo}
          />
        </View>
        <TLText numberOfLines={2} style={[atoms.f6, atoms.b, atoms.mt2]}>
          {title}
        </TLText>
        <View style={atoms.flx_row}>
          <TLText
            numberOfLines={1}
            style={[atoms.f6, originalPriceFormatted ? atoms.mossGem : atoms.gray40]}
          >
            {priceFormatted}
          </TLText>
          {originalPriceFormatted ? (
            <TLText numberOfLines={1} style={[atoms.f6, atoms.gray40, atoms.strike, atoms.ml2]}>
              {originalPriceFormatted}
            </TLText>
          ) : null}
        </View>
      </Pressable>
      {isBudgetMode && (
        <Pressable
          accessibilityRole="checkbox"
          accessibilityLabel={title}
          aria-checked={isSelected}
          style={corner}
          onPress={onProductSelect}
        >
          <TouchArea hitSlop={10} />
          <CheckIcon size={24} {...(isSelected ? ticked : unticked)} />
        </Pressable>
      )}
      {!isBudgetMode && canBeFavorite(id) && (
        <FavoriteHeartButton
          iconV2
          of={title}
          favorite={Boolean(product.favorite)}
          style={corner}
          onPress={pressHeart}
        />
      )}
    </View>
  );
});

/** The favourites service knows only the products with long ids. */
const canBeFavorite = (id: string) => id.length > 10;

/**
 * With the merchant "Pine", the name "Lamp" becomes "Pine Lamp", while "Pine Lamp" stays as it is.
 * The comparison minds upper and lower case. Without a merchant the bare name is used, or an empty
 * string; with a merchant but no name, a translated text that mentions the merchant.
 */
function titleOf({ name, merchantName }: ProductRecord) {
  if (!merchantName) return name ?? '';
  if (!name) return t('stores.products.seeMore', { merchantName });
  return name.includes(merchantName) ? name : `${merchantName} ${name}`;
}

const column = { width: SHOP_CARD_WIDTH };
/**
 * The picture takes two thirds of the shop card height; the column sets no height, so the text
 * below adds its own.
 */
const picture = [atoms.br3, atoms.of_hidden, { height: (2 / 3) * SHOP_CARD_HEIGHT }];
const logo = [atoms.absolute, atoms.bottom_1, atoms.right_1, atoms.bg_white, atoms.br3, atoms.pa1];
const corner = [atoms.absolute, atoms.top_1, atoms.right_1];
const ticked = { color: palette.secondary, checkColor: palette.white };
const unticked = {
  color: palette.transparent,
  checkColor: palette.darkGrayTwo,
  style: [atoms.bw5, atoms.b__white, rounded(12)],
};
