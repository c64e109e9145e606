/*
 * Writes a store's name as a centred heading, with a text size picked from the name's length.
 */
import { inOneLine } from '../../platform/inOneLine';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

/** In one line: the longer the name, the smaller. */
export const OrderMerchantName = ({ name = '' }: { name?: string }) => (
  <TLText
    {...inOneLine}
    accessibilityRole="header"
    style={[atoms.b, atoms.tc, atoms.offBlack, sizeFor(name)]}
  >
    {name}
  </TLText>
);

/**
 * Up to 17 characters take the largest size, 18 to 22 the middle one, and 23 or more the smallest.
 */
function sizeFor({ length }: string) {
  if (length < 18) return atoms.f3;
  return length < 23 ? atoms.f5 : atoms.f6;
}
