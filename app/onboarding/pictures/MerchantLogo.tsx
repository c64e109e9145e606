/*
 * Draws a shop's logo in a square of 64 units, scaled to `size`. An entry of `merchants` is either
 * a ready path or lines of text; `Lettering` sizes the text by the estimate of `widthOf`.
 */
import { Circle, Path, Rect, Svg, Text } from 'react-native-svg';
import { fontNames } from '../../ui/theme/fontNames';
import { palette } from '../../ui/theme/theme';
import { type Merchant, merchants } from './merchants';

const { italianPlateNo2_Regular, italianPlateNo2_Bold } = fontNames;

interface Props {
  merchant: Merchant;
  size: number;
}

export function MerchantLogo({ merchant, size }: Props) {
  const logo = merchants[merchant];
  return (
    <Svg width={size} height={size} viewBox="0 0 64 64">
      {'drawing' in logo ? <Path d={logo.drawing} /> : <Lettering {...logo} />}
    </Svg>
  );
}

const grounds = {
  plain: null,
  light: null,
  block: <Rect y={12} width={64} height={40} rx={4} />,
  disc: <Circle cx={32} cy={32} r={32} />,
};

function Lettering({ look, lines }: { look: keyof typeof grounds; lines: string[] }) {
  const ground = grounds[look];
  const widest = Math.max(...lines.map(widthOf));
  // `Hi-Finch` on a block: 8 letters, 2 capitals and 3 narrow signs make 5.12 + 0.28 - 0.9 = 4.5,
  // so the size is 54 / 4.5 = 12. Short names stop at 23, or at 19 with several lines.
  const fontSize = Math.min((ground ? 54 : 64) / widest, lines.length > 1 ? 19 : 23);
  return (
    <>
      {ground}
      {lines.map((line, row) => (
        <Text
          key={line}
          x={32}
          y={32 + fontSize * (0.34 + row - (lines.length - 1) / 2)}
          fontFamily={look === 'light' ? italianPlateNo2_Regular : italianPlateNo2_Bold}
          fontSize={fontSize}
          textAnchor="middle"
          fill={ground ? palette.white : palette.black}
        >
          {line}
        </Text>
      ))}
    </>
  );
}

/** By and large, for a font size of 1. */
function widthOf(line: string) {
  // `match` gives null where nothing is found, which counts as 0.
  const count = (letters: RegExp) => line.match(letters)?.length ?? 0;
  return 0.64 * line.length + 0.14 * count(/[A-Z&]/g) - 0.3 * count(/[Iijl’-]/g);
}
