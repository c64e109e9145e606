import { useEffect, useState } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { moveNow } from '../base/navigation/moveNow';
import { plain } from '../base/navigation/navigationActions';
import { t } from '../i18n/translator';
import { useScrollEvents } from '../platform/useScrollEvents';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { getGhostCardMerchants } from '../services/flags/store/selectors';
import { ShopSectionHeader } from '../shop/ShopSectionHeader';
import { atoms } from '../ui/theme/theme';
import { CommissionLabel } from './CommissionLabel';
import { GhostCardMerchantTile } from './merchants/GhostCardMerchantTile';

/** The shop home's strip of merchants that take the single-use card. */
export function GhostCardMerchantsCarousel({ style }: { style?: StyleProp<ViewStyle> }) {
  const merchants = useSelector(getGhostCardMerchants);
  const [hasScrolled, setHasScrolled] = useState(false);
  const scrollEvents = useScrollEvents({ onScrollEndDrag: () => setHasScrolled(true) });
  useEffect(() => {
    ProductAnalytics.logEventWithProps('Single Use Card - Viewed Carousel', { hasScrolled });
  }, [hasScrolled]);

  if (merchants.length === 0) return null;
  return (
    <View style={style}>
      <ShopSectionHeader
        categoryName={t('ghostCard.shopHeaderTitle')}
        style={atoms.mt0}
        onPress={showAll}
      />
      <FlatList
        horizontal
        data={merchants}
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => <GhostCardMerchantTile item={item} />}
        showsHorizontalScrollIndicator={false}
        initialNumToRender={3}
        windowSize={3}
        contentContainerStyle={[atoms.pl3, atoms.pr2, atoms.pt3]}
        {...scrollEvents}
      />
      <CommissionLabel textStyle={atoms.ml3} />
    </View>
  );
}

function showAll() {
  moveNow(plain('ghostCardMerchants'));
  ProductAnalytics.logEvent('ShopDirectory - Check App Only Store List - Click');
}
