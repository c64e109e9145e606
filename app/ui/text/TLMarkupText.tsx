import { atoms } from '../theme/theme';
import { TLText, type TLTextProps } from './TLText';

/** Draws what a text holds between "<b>" and "</b>" bold, and everything else as it stands. */
export const TLMarkupText = ({ children, ...rest }: TLTextProps) => (
  <TLText {...rest}>
    {typeof children === 'string' ? withBold(children, rest.style) : children}
  </TLText>
);

const withBold = (text: string, style: TLTextProps['style']) =>
  text.split(/<b>([^<]*)<\/b>/i).map((piece, index) =>
    index % 2 === 0 ? (
      piece
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
      <TLText key={index} style={[style, atoms.b]}>
        {piece}
      </TLText>
    ),
  );
