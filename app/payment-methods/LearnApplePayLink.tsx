/*
 * Draws an underlined link that opens the explanation of Apple Pay in a modal, unless the parent
 * handles the press itself.
 */
import { type StyleProp, type TextStyle, TouchableOpacity } from 'react-native';
import { showModal } from '../base/navigation/navigationActions';
import { useNavigation } from '../base/navigation/useNavigation';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';

interface Props {
  /**
   * Goes to the text, after the link's own styles, so it can override them; the touchable's top
   * margin stays.
   */
  style?: StyleProp<TextStyle>;
  /** In place of opening the explanation. */
  onPress?: () => void;
}

export function LearnApplePayLink({ style, onPress }: Props) {
  // Read even when onPress is given, since a hook can't be called conditionally.
  const navigation = useNavigation();
  return (
    <TouchableOpacity
      accessibilityRole="link"
      testID="learnApplePayLink"
      style={atoms.mt2}
      onPress={onPress ?? (() => navigation.dispatch(showModal('learnApplePayModal')))}
    >
      <TLText I18nId="cards.learnApplePayLink" style={[atoms.f7, atoms.underline, style]} />
    </TouchableOpacity>
  );
}
