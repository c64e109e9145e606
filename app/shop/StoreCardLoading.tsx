/*
 * A loading placeholder with the width and height of a shop card, so a strip keeps its size when
 * real cards replace it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { TLHorizontalLoader } from '../ui/loading/TLHorizontalLoader';
import { atoms } from '../ui/theme/theme';
import { SHOP_CARD_HEIGHT, SHOP_CARD_WIDTH } from './tileSize';

export const StoreCardLoading = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <TLHorizontalLoader
    testID="storeCardLoading"
    width={SHOP_CARD_WIDTH}
    height={SHOP_CARD_HEIGHT}
    style={[atoms.br3, style]}
  />
);
