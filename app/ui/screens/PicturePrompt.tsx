/*
 * Lays out an offer that fills the screen: a cross to close it, then a scrolling column with an
 * optional picture, a heading, a text, the button to accept and a text to skip. It keeps no state.
 * Both ways of declining end in `onSkip`, and accepting calls the handler in `accept`.
 */
import type { ComponentType } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLButton } from '../buttons/TLButton';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { TLText } from '../text/TLText';
import { atoms, palette } from '../theme/theme';

interface Props {
  /**
   * A component, not an element: it is created here without props. Its box is drawn even when
   * there is none, and is hidden from screen readers, so a picture must not carry anything the
   * texts leave out.
   */
  Picture?: ComponentType;
  title: string;
  text: string;
  /**
   * `text` is what the button shows, `label` what a screen reader says for it.
   */
  accept: { text: string; label: string; onPress: () => void };
  skipText: string;
  /** Also of the cross. */
  onSkip: () => void;
  /**
   * Reaches the cross only, not the text to skip.
   */
  closeTestID?: string;
}

/** A whole screen that offers one thing. */
export const PicturePrompt = ({
  Picture,
  title,
  text,
  accept,
  skipText,
  onSkip,
  closeTestID,
}: Props) => (
  <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_primary]}>
    <View style={atoms.flx_i}>
      <TLCloseButton color={palette.black} testID={closeTestID} onPress={onSkip} />
      <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.ph4, atoms.pb4]}>
        <View aria-hidden style={[atoms.flx_i, atoms.mt5, atoms.mb4]}>
          {Picture && <Picture />}
        </View>
        <TLText accessibilityRole="header" style={[atoms.f3, atoms.b, atoms.tc]}>
          {title}
        </TLText>
        <TLText style={[atoms.f5, atoms.tc, atoms.mv3]}>{text}</TLText>
        <TLButton type="primary-dark" accessibilityLabel={accept.label} onPress={accept.onPress}>
          {accept.text}
        </TLButton>
        <TouchableOpacity accessibilityRole="button" style={atoms.mt4} onPress={onSkip}>
          <TLText style={[atoms.f5, atoms.b, atoms.tc]}>{skipText}</TLText>
        </TouchableOpacity>
      </ScrollView>
    </View>
  </SafeAreaView>
);
