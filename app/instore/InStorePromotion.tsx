import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../base/navigation/useNavigation';
import { InStorePromoBanner } from './InStorePromoBanner';
import { getInStorePromo } from './store/promoEventsSelectors';

/** The consumer's own promotion, if there is one. A press shows its terms. */
export function InStorePromotion({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation();
  const promotion = useSelector(getInStorePromo);
  if (!promotion) return null;
  const { banner, termsTitle = '', terms = '' } = promotion;
  return (
    <InStorePromoBanner
      banner={banner}
      containerStyle={style}
      onPress={() => navigation.navigate('inStorePromoTermsModal', { termsTitle, terms })}
    />
  );
}
