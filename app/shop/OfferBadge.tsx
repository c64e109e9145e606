/*
 * A small button that shows a store's offer teaser on one line, or a translated default when there
 * is none.
 */
import {
  type Insets,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { t } from '../i18n/translator';
import { TLText } from '../ui/text/TLText';
import { TouchArea } from '../ui/theme/TouchArea';
import { atoms } from '../ui/theme/theme';

interface Props {
  onPress?: () => void;
  /**
   * Null, undefined and an empty string all lead to the default text.
   */
  offerTeaser?: string | null;
  /** The badge stays narrower than this. */
  tileWidth?: number;
  hitSlop?: number | Insets;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * A tile width of 120 limits the badge to 110. The caller's style is applied last, so a maximum
 * width in it replaces that limit.
 */
export const OfferBadge = ({
  onPress,
  offerTeaser,
  tileWidth,
  hitSlop,
  style,
  textStyle,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    style={[label, tileWidth !== undefined && { maxWidth: tileWidth - 10 }, style]}
    onPress={onPress}
  >
    {hitSlop !== undefined && <TouchArea hitSlop={hitSlop} />}
    <TLText numberOfLines={1} style={[atoms.f7, atoms.b, textStyle]}>
      {offerTeaser || t('stores.offerBadge.default')}
    </TLText>
  </TouchableOpacity>
);

const label = [
  atoms.asfs,
  atoms.bg_primary,
  atoms.br4,
  atoms.ph2,
  { paddingTop: 1, paddingBottom: 1 },
];
