/*
 * Shows a title, a text and at most one button on a coloured card, with a close icon in its
 * corner. The icon replaces the cross of `TLModalWrapper`, which is switched off, so that closing
 * goes through the caller's handler and not straight to the navigation. No press closes the modal
 * by itself; the handlers have to do it.
 */
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { t } from '../../i18n/translator';
import { Glyph } from '../../icons/Glyph';
import { TLButton } from '../buttons/TLButton';
import { AlertText } from '../text/AlertText';
import { TLText } from '../text/TLText';
import { TouchArea } from '../theme/TouchArea';
import { atoms, palette } from '../theme/theme';
import { TLModalWrapper } from './TLModalWrapper';

interface Props {
  /**
   * Without a title its text loses the header role, so that no empty heading is announced.
   */
  title?: string;
  body?: string;
  /** Left out it is "Close"; with the empty text there is no button. */
  ctaTitle?: string | null;
  /**
   * The icon calls it, and so does the button where `onCtaPress` is left out.
   */
  onClosePress?: () => void;
  /** Left out: as the close icon. */
  onCtaPress?: () => void;
  /**
   * Sets the text colour, the type of the button and the default for `color`.
   */
  isError?: boolean;
  /**
   * Background of the card. The text stays white or black by `isError` alone, so a colour passed
   * in has to suit that.
   */
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Of the block with title and body. */
  testID?: string;
}

export function TLAlertModal({
  title,
  body,
  ctaTitle,
  onClosePress,
  onCtaPress = onClosePress,
  isError = false,
  color = isError ? palette.accessory5 : palette.primary,
  style,
  testID,
}: Props) {
  const textColor = isError ? palette.white : palette.black;
  // `??` replaces only null and undefined. The empty text gets through and hides the button below,
  // while `||` would turn it into the default title.
  const cta = ctaTitle ?? t('sharedComponents.alertModal.ctaTitle');
  return (
    <TLModalWrapper showCloseButton={false} style={[roundTop, { backgroundColor: color }, style]}>
      <View style={[atoms.ph3, atoms.pv4]} testID={testID}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('sharedComponents.spoken.close')}
          style={[atoms.absolute, atoms.top_2, atoms.right_2, { zIndex: 9999 }]}
          onPress={onClosePress}
        >
          <TouchArea hitSlop={10} />
          <Glyph name="close" size={15} color={textColor} />
        </TouchableOpacity>
        <TLText
          accessibilityRole={title ? 'header' : undefined}
          style={[atoms.f1, atoms.b, atoms.tc, atoms.mt2, { color: textColor }]}
        >
          {title}
        </TLText>
        <AlertText style={[atoms.f5, atoms.lh_copy, atoms.tc, atoms.mt3, { color: textColor }]}>
          {body}
        </AlertText>
      </View>
      {cta ? (
        <TLButton
          type={isError ? 'transparent' : 'transparent-dark'}
          style={[atoms.mh3, atoms.mb3]}
          onPress={onCtaPress}
        >
          {cta}
        </TLButton>
      ) : null}
    </TLModalWrapper>
  );
}

/**
 * Laid over the wrapper's own card style but before the caller's `style`, which can therefore
 * change the corners again.
 */
const roundTop = { borderTopLeftRadius: 3, borderTopRightRadius: 3 };
