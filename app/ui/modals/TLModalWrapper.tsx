/*
 * Places a card in a scroll view and can dim what lies beneath. The content grows to the full
 * height, so a short card sits in the middle while a tall one scrolls. The cross goes back through
 * the navigation and tells no caller, so a modal with its own close action switches it off, as
 * `TLAlertModal` does.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { CloseIcon } from '../../icons/IconIndex';
import { device } from '../../platform/device';
import { TLKeyboardAwareScrollView } from '../inputs/TLKeyboardAwareScrollView';
import { atoms, palette } from '../theme/theme';

interface Props {
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  /** A white cross over the card; without it the content must offer a way back. */
  showCloseButton?: boolean;
  /**
   * When false, the scroll view gets no background and the screen beneath is not dimmed.
   */
  showBackgroundOverlay?: boolean;
  children?: ReactNode;
}

/** A card that floats over the dimmed screen beneath. */
export function TLModalWrapper({
  style,
  showCloseButton = true,
  showBackgroundOverlay = true,
  children,
}: Props) {
  const navigation = useNavigation();
  return (
    <TLKeyboardAwareScrollView
      style={showBackgroundOverlay && atoms.bg_blackTransparent70}
      contentContainerStyle={[atoms.flx_grow, atoms.jcc]}
    >
      {showCloseButton && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('sharedComponents.spoken.close')}
          style={[closeButton, { top: device.insets.top }]}
          onPress={navigation.goBack}
        >
          <CloseIcon color={palette.white} />
        </Pressable>
      )}
      <View style={[card, { marginTop: device.insets.top + 48 }, style]}>{children}</View>
    </TLKeyboardAwareScrollView>
  );
}

const closeButton = [atoms.absolute, atoms.right_0, atoms.ph3, atoms.pv2];
/**
 * The caller's `style` comes last and can override any of this. The top margin is added at render:
 * an inset of 20 gives 20 + 48 = 68, which leaves room for the cross.
 */
const card = [
  atoms.bg_white,
  atoms.br3,
  atoms.of_hidden,
  atoms.mh3,
  atoms.mb5,
  { boxShadow: '0 0 12px rgba(0, 0, 0, 0.3)' },
];
