/*
 * Draws the legal sentence for the consumer's country, the current locale and the CRP setting.
 * `getLegalBlurb` picks the words and calls `sentence` back with text pieces and insertions;
 * `draw` turns an insertion that is an object into a link opening its route, and leaves others as
 * text.
 */
import { Fragment } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { getLegalBlurb, type LegalInsertion } from '../../i18n/legal/getLegalBlurb';
import { useOpenDocument } from '../../i18n/legal/useOpenDocument';
import { currentLocale } from '../../i18n/translator';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { getCRPEnabled } from '../../register/store/selectors';
import { TLText } from './TLText';
import { UnderlinedLink } from './UnderlinedLink';

interface Props {
  style?: StyleProp<TextStyle>;
  linkStyle: StyleProp<TextStyle>;
}

/** What the consumer agrees to by going on, with a link to each document. */
export function LegalBlurb({ style, linkStyle }: Props) {
  const open = useOpenDocument();
  const countryCode = useSelector(getCountryCode);
  const isCRPEnabled = useSelector(getCRPEnabled);

  const draw = (insertion: LegalInsertion) =>
    typeof insertion === 'object' ? (
      <UnderlinedLink style={linkStyle} onPress={() => open(insertion.route)}>
        {insertion.name}
      </UnderlinedLink>
    ) : (
      insertion
    );
  // Each piece is followed by the insertion of the same place. When there is one piece more than
  // insertions, the last gets undefined, which draws nothing.
  const sentence = (pieces: readonly string[], ...insertions: LegalInsertion[]) =>
    pieces.map((piece, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
      <Fragment key={place}>
        {piece}
        {draw(insertions[place])}
      </Fragment>
    ));

  return (
    <TLText style={style}>
      {getLegalBlurb(sentence, countryCode, currentLocale(), isCRPEnabled)}
    </TLText>
  );
}
