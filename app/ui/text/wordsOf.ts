import { Children } from 'react';
import { t } from '../../i18n/translator';
import type { TLTextProps } from './TLText';

/** What a text says, without the elements in it. */
export function wordsOf({
  I18nId,
  interpolationValues,
  children,
}: Pick<TLTextProps, 'I18nId' | 'interpolationValues' | 'children'>) {
  const words = Children.toArray(children).filter((child) => typeof child !== 'object');
  return [I18nId ? t(I18nId, interpolationValues) : '', ...words].join('').trim();
}
