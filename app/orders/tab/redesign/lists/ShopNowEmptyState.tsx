import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { useNavigation } from '../../../../base/navigation/useNavigation';
import type { TextOptions } from '../../../../i18n/translator';
import { TLButton } from '../../../../ui/buttons/TLButton';
import { TLText } from '../../../../ui/text/TLText';
import { atoms } from '../../../../ui/theme/theme';
import { OrdersEmptyIllustration } from '../../shared/OrdersEmptyIllustration';

interface Props {
  /** In place of the shopping bag. */
  imageSource?: ImageSourcePropType;
  I18nId: string;
  interpolationValues?: TextOptions;
  style?: StyleProp<ViewStyle>;
}

/** In place of a list without orders: why it is empty, and the way to the shops. */
export function ShopNowEmptyState({ imageSource, I18nId, interpolationValues, style }: Props) {
  const navigation = useNavigation();
  return (
    <View style={[atoms.aic, atoms.pa3, style]}>
      {imageSource ? <Image source={imageSource} style={picture} /> : <OrdersEmptyIllustration />}
      <TLText
        I18nId={I18nId}
        interpolationValues={interpolationValues}
        style={[atoms.f5, atoms.tc, atoms.mv3]}
      />
      <TLButton
        semiRounded
        I18nId="orders.ordersManagement.cta"
        style={atoms.ph4}
        onPress={() => navigation.navigate('stores')}
      />
    </View>
  );
}

const picture = [atoms.rm_contain, { width: 150, height: 120 }];
