/*
 * Draws a likeness of the button from a bordered box and a line of text, with wording, font size
 * and colours all derived from the kind.
 */
import { Text, View } from 'react-native';
import type { ApplePayButtonKind, ApplePayButtonProps } from './ApplePayButton';

const texts: Record<ApplePayButtonKind, string> = {
  InStoreBlack: 'Pay in store with Apple Pay',
  InStoreWhiteOutline: 'Pay in store with Apple Pay',
  PlainBlackOutline: 'Apple Pay',
  PlainWhiteOutline: 'Apple Pay',
  SetUpBlack: 'Set up Apple Pay',
};

/**
 * `style` is taken out of the other properties so that it can come last in the list, where it
 * overrides the box and its background.
 */
export function ApplePayButton({ kind, style, ...view }: ApplePayButtonProps) {
  // "Black" names the ground, outlined or not: 'PlainBlackOutline' gives white text on black,
  // 'PlainWhiteOutline' black text on white.
  const isBlack = kind.includes('Black');
  return (
    <View {...view} style={[box, { backgroundColor: isBlack ? 'black' : 'white' }, style]}>
      <Text
        numberOfLines={2}
        allowFontScaling={false} // it stands for the system's own picture
        style={{
          fontSize: kind.startsWith('Plain') ? 9 : 16,
          fontWeight: '600',
          textAlign: 'center',
          color: isBlack ? 'white' : 'black',
        }}
      >
        {texts[kind]}
      </Text>
    </View>
  );
}

const box = {
  alignItems: 'center',
  justifyContent: 'center',
  borderTopWidth: 1,
  borderRightWidth: 1,
  borderBottomWidth: 1,
  borderLeftWidth: 1,
  borderTopLeftRadius: 4,
  borderTopRightRadius: 4,
  borderBottomRightRadius: 4,
  borderBottomLeftRadius: 4,
} as const;
