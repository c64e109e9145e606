import { Children, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { t } from '../../i18n/translator';
import { TLText, type TLTextProps } from './TLText';

/** A message that is read out as soon as it comes. Browsers do so with every alert, phones must be told. */
export function AlertText(properties: TLTextProps) {
  const { I18nId, interpolationValues, children } = properties;
  const words = Children.toArray(children).filter((child) => typeof child !== 'object');
  const message = [I18nId ? t(I18nId, interpolationValues) : '', ...words].join('').trim();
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
