import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { TLText, type TLTextProps } from './TLText';
import { wordsOf } from './wordsOf';

/** A message that is read out as soon as it comes. Browsers do so with every alert, phones must be told. */
export function AlertText(properties: TLTextProps) {
  const message = wordsOf(properties);
  useEffect(() => {
    if (message) AccessibilityInfo.announceForAccessibility(message);
  }, [message]);
  return (
    <TLText
      accessibilityRole="alert"
      // A label takes the message's place.
      accessibilityHint={properties.accessibilityLabel && message}
      {...properties}
    />
  );
}
