import { memo, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { type TextOptions, t } from '../../i18n/translator';
import { textScale } from '../../platform/textScale';
import { TLHorizontalLoader } from '../loading/TLHorizontalLoader';
import { atomSizes, atoms } from '../theme/theme';
import { fontSteps } from '../theme/typeScale';
import { growthOf } from './growthOf';

export interface TLTextHandle {
  /** Changes properties without the parent's help. Those named stay until they are named again. */
  setNativeProps(properties: TextProps): void;
}

export interface TLTextProps extends TextProps {
  /** Key of a text that is shown before the children. */
  I18nId?: string;
  interpolationValues?: TextOptions;
  semibold?: boolean;
  italic?: boolean;
  letterSpaced?: boolean;
  /** Shows a shimmer of the text's size in its place. */
  loading?: boolean;
  ref?: Ref<TLTextHandle>;
}

/** Every text of the app, in the brand's typeface. */
export const TLText = memo(function TLText({
  I18nId,
  interpolationValues,
  style,
  semibold = false,
  italic = false,
  letterSpaced = false,
  loading = false,
  numberOfLines,
  children,
  ref,
  ...rest
}: TLTextProps) {
  const [handed, setHanded] = useState<TextProps>();
  useImperativeHandle(
    ref,
    () => ({
      setNativeProps: (properties) => setHanded((earlier) => ({ ...earlier, ...properties })),
    }),
    [],
  );

  const text = (
    <Text
      maxFontSizeMultiplier={growthOf(style)}
      {...rest}
      numberOfLines={linesFor(numberOfLines, rest)}
      {...handed}
      style={[
        semibold
          ? atoms.ff_italianPlateNo2_Demibold
          : italic
            ? atoms.ff_italianPlateNo2_Italic
            : atoms.ff_italianPlateNo2_Regular,
        letterSpaced && spaced,
        atoms.black,
        lineHeightFor(style),
        style,
        handed?.style,
      ]}
    >
      {I18nId ? t(I18nId, interpolationValues) : null}
      {children}
    </Text>
  );
  return loading ? <TLHorizontalLoader>{text}</TLHorizontalLoader> : text;
});

/** Large letters need more lines for the same words, and leave more of each empty, unless they shrink or stay. */
const linesFor = (lines: number | undefined, text: TextProps) =>
  lines && textScale() > 1 && !text.adjustsFontSizeToFit && text.allowFontScaling !== false
    ? Math.ceil(lines * textScale()) + 1
    : lines;

const spaced = { letterSpacing: 2 };
const lineHeights = new Map(fontSteps.map((step) => [atomSizes[step], atoms[`lh_${step}`]]));

/** Matches the font step in the style; any style counts, an empty list too. */
function lineHeightFor(style: StyleProp<TextStyle>) {
  if (!style) return undefined;
  return lineHeights.get(StyleSheet.flatten(style).fontSize ?? 0) ?? atoms.lh_f5;
}
