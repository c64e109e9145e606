/*
 * Draws a section's title, with an optional arrow button beside it and an optional line of HTML
 * beneath. The arrow is an icon without text, so the title doubles as its spoken label.
 */
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { RoundedRightArrowIcon } from '../../icons/IconIndex';
import { TLHtmlText } from '../../ui/text/TLHtmlText';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';

interface Props {
  title: string;
  /** With markup. */
  subTitle?: string;
  /** Without it there is no arrow. */
  onPress?: () => void;
  /**
   * Colours title and subtitle. The arrow keeps its white line on black.
   */
  fontColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Fades the arrow and blocks presses but leaves it in place, so the header does not shift when
   * loading ends. It has no effect without `onPress`.
   */
  disableButton?: boolean;
}

/**
 * An empty subtitle is treated like a missing one, so callers may pass '' while they have no text
 * yet.
 */
export const LoyaltySectionHeader = ({
  title,
  subTitle,
  onPress,
  fontColor = palette.black,
  containerStyle,
  disableButton = false,
}: Props) => (
  <View style={[atoms.ph3, atoms.mb3, containerStyle]}>
    <View style={[atoms.flx_row, atoms.aic]}>
      <TLText
        accessibilityRole="header"
        style={[atoms.flx_i, atoms.f4, atoms.b, { color: fontColor }]}
      >
        {title}
      </TLText>
      {onPress && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={title}
          disabled={disableButton}
          onPress={onPress}
        >
          <View style={disableButton && { opacity: 0.2 }}>
            <RoundedRightArrowIcon
              size={32}
              lineColor={palette.white}
              backgroundColor={palette.black}
            />
          </View>
        </TouchableOpacity>
      )}
    </View>
    {subTitle ? (
      <TLHtmlText
        html={subTitle}
        color={fontColor}
        fontSize={atomSizes.f6}
        lineHeight={atoms.lh_f6}
      />
    ) : null}
  </View>
);
