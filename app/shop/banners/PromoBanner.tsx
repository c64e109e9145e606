/*
 * Draws one promotional picture as a button. A press is logged first, then followed to the event's
 * link or else to its category's list of stores.
 */
import { TouchableOpacity, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import type { ShapedPromoEvent } from '../../instore/store/promoEventsSelectors';
import { device } from '../../platform/device';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { TileImage } from '../tiles/TileImage';

export type PromoBannerEvent = ShapedPromoEvent;

interface Props {
  /**
   * An event with neither link nor category can be pressed and is logged, but leads nowhere.
   */
  event: PromoBannerEvent;
  /** Of the page that shows the banner, or "home". */
  categoryId: string;
  marginHorizontal?: number;
}

export function PromoBanner({ event, categoryId, marginHorizontal = atomSizes.mh3 }: Props) {
  const navigation = useNavigation();
  const { id, type, title, url, imageUrl, category } = event;

  function follow() {
    // The event's own category takes precedence over the page's, and a category name is added only
    // if the event has one.
    ProductAnalytics.logEventWithProps('ShopDirectory - Store - Click', {
      bannerId: id,
      type,
      context: categoryId === 'home' ? 'homepage-banner' : 'category-banner',
      categoryId: category?.id ?? categoryId,
      ...(category && { categoryName: category.name }),
      url,
      shopUrl: url,
    });
    if (url) openLinkingURL({ url });
    // A page that is open already would keep the context it has.
    else if (category)
      navigation.navigate('categoryStoresListModal', {
        selectedCategory: category,
        context: undefined,
      });
  }

  // As wide as the device whatever the margin, because the carousel counts on pages of that width.
  // On a device 400 wide with a margin of 20 the height is 0.35 times 380, which is 133.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title ?? type}
      testID="promoBanner"
      activeOpacity={0.9}
      style={{ width: device.width, height: 0.35 * (device.width - marginHorizontal) }}
      onPress={follow}
    >
      <View style={[atoms.flx_i, atoms.br4, atoms.of_hidden, { marginHorizontal }]}>
        <TileImage uri={imageUrl} />
      </View>
    </TouchableOpacity>
  );
}
