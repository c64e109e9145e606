import JsBarcode from 'jsbarcode';
import { useMemo } from 'react';
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { palette } from '../ui/theme/theme';

interface Props {
  code: string;
  /** Of the thinnest bar. All get thinner where the barcode would not fit its parent. */
  barWidth: number;
  height: number;
}

/** A code as CODE128, on whatever lies behind it. */
export function BarcodeItem({ code, barWidth, height }: Props) {
  const stripes = useMemo(() => stripesOf(code), [code]);
  if (!(stripes && barWidth > 0 && height > 0)) return null;
  const bars = [...stripes.matchAll(/1+/g)].map(
    ({ index, 0: { length } }) => `M${index} 0h${length}v1h-${length}z`,
  );
  return (
    <View
      testID="barcode"
      style={{ width: stripes.length * barWidth, maxWidth: '100%', height, alignSelf: 'center' }}
    >
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${stripes.length} 1`}
        preserveAspectRatio="none"
      >
        <Path d={bars.join('')} fill={palette.black} />
      </Svg>
    </View>
  );
}

/** "1" for black and "0" for white; empty for a code that can't be written so. */
function stripesOf(code: string) {
  const drawn: { encodings?: { data: string }[] } = {};
  if (code) JsBarcode(drawn, code, { format: 'CODE128', valid: () => {} });
  return drawn.encodings?.map(({ data }) => data).join('') ?? '';
}
