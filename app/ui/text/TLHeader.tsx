/*
 * Stacks a title, an optional subheading and an optional line. `style` reaches both texts, and
 * `headerStyle` or `subheaderStyle` comes after it and wins for its own text. An empty subheading
 * draws nothing, so it leaves no gap.
 */
import { type StyleProp, type TextStyle, View, type ViewProps } from 'react-native';
import { type TextLines, textLines } from '../../platform/textLines';
import { TLSeparator } from '../layout/TLSeparator';
import { atoms } from '../theme/theme';
import { TLErrorText } from './TLErrorText';
import { TLText } from './TLText';
import { TLTitleText } from './TLTitleText';

interface Props extends Omit<ViewProps, 'style'> {
  /** For the heading and the subheading. */
  style?: StyleProp<TextStyle>;
  headerStyle?: StyleProp<TextStyle>;
  subheader?: string;
  subheaderStyle?: StyleProp<TextStyle>;
  isError?: boolean;
  /** Draws a short line under the texts. */
  split?: boolean;
  onTextLayout?: (lines: TextLines) => void;
}

/** A screen's heading with a subheading. */
export function TLHeader({
  children,
  style,
  headerStyle,
  subheader,
  subheaderStyle,
  isError = false,
  split = false,
  onTextLayout,
  ...rest
}: Props) {
  // The error text is read out as an alert and brings its own f5 step, which is why that step is
  // added below for the plain text only.
  const Subheading = isError ? TLErrorText : TLText;
  return (
    <View {...rest}>
      <TLTitleText style={[style, headerStyle]} {...(onTextLayout && textLines(onTextLayout))}>
        {children}
      </TLTitleText>
      {subheader ? (
        <Subheading style={[!isError && atoms.f5, atoms.mt3, style, subheaderStyle]}>
          {subheader}
        </Subheading>
      ) : null}
      {split && <TLSeparator height={2} width="15%" style={atoms.mv3} />}
    </View>
  );
}
