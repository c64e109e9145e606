/*
 * Shows a shop's name beside its logo in a strip of fixed height. A name of one word can't wrap
 * between words, so it is measured, and if it takes more than one line the text turns smaller.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { textLines } from '../../platform/textLines';
import { TLStoreLogo } from '../../ui/screens/TLStoreLogo';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

interface Props {
  name?: string;
  logo?: string | null;
  isFeatured: boolean;
}

export function NameStrip({ name = '', logo, isFeatured }: Props) {
  // Goes only from false to true, so the lines measured after the change can't swing the size
  // back.
  const [isSmall, setIsSmall] = useState(false);
  const isOneWord = !name?.includes(' ');
  return (
    <View style={[strip, isFeatured ? atoms.w_98 : atoms.w_95]}>
      <TLText
        numberOfLines={2}
        maxFontSizeMultiplier={1.3}
        style={[atoms.flx_i, atoms.b, isSmall ? atoms.f8 : [atoms.f7, closeLines]]}
        {...(isOneWord && textLines(({ count }) => count > 1 && setIsSmall(true)))}
      >
        {name}
      </TLText>
      <TLStoreLogo imageUri={logo} size={32} displayError={false} containerStyle={logoPlace} />
    </View>
  );
}

/**
 * The right padding of 44 holds the logo's 32, its distance of 8 from the edge and 4 to spare.
 */
const strip = [
  atoms.flx_row,
  atoms.aic,
  atoms.asc,
  atoms.bg_white,
  atoms.br3,
  atoms.pl2,
  atoms.mb1,
  { height: 46, paddingRight: 44 },
];
const closeLines = atoms.lh_solid;
const logoPlace = [atoms.absolute, { right: 8 }];
