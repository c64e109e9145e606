/*
 * Draws a text field in a rounded box, with its placeholder either inside the field or as a label
 * floating over it. Focus is the only state: together with `value` it decides whether the label is
 * raised, and together with the theme it decides the border. Height and label room are multiplied
 * by the text scale, so that they grow with the letters.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { rounded } from '../theme/rounded';
import { atomSizes, atoms } from '../theme/theme';
import { boxBorder } from './boxBorder';
import { Field, type FieldProps } from './Field';
import { FloatingLabel } from './FloatingLabel';
import { type TextInputTheme, THEMES } from './textInputThemes';
import { useTextScale } from './useTextScale';

export interface TLTextInputProps extends FieldProps {
  theme?: TextInputTheme;
  /** The placeholder stands in the field and goes when something is typed. */
  standardPlaceholder?: boolean;
  /** Each time the field loses the focus. */
  frontendValidation?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** After the field. */
  children?: ReactNode;
}

/** A field in a rounded box whose label rises to the upper edge. */
export function TLTextInput({
  value,
  placeholder,
  theme = 'default',
  standardPlaceholder = false,
  editable = true,
  multiline = false,
  frontendValidation,
  containerStyle,
  wrapperStyle,
  style,
  children,
  onFocus,
  onBlur,
  ...rest
}: TLTextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const textScale = useTextScale();
  const look = THEMES[theme];
  // Depends on whether the field can be edited, not on focus, and colours the floating label and
  // the standard placeholder alike.
  const labelColour = editable
    ? look.themePlaceholderColorActive
    : look.themePlaceholderColorInactive;
  // Padding that keeps the typed text below the raised label; at a text scale of 1.5 a single line
  // gets 1.5 times `pt3`. The white strip of a multiline field fills the same room, less the 1 by
  // which it starts lower.
  const roomForLabel = standardPlaceholder ? 0 : (multiline ? pt4 : pt3) * textScale;

  // A floating label leaves the field without a placeholder of its own, or the text would stand
  // there twice. The label is hidden from screen readers, as the field already carries the text as
  // its accessibility label. The caller's `style` comes last and wins over the box's own.
  return (
    <View style={[wrapperStyle, containerStyle]}>
      <View style={[atoms.flx_row, atoms.aic, atoms.mt3]}>
        <Field
          name={standardPlaceholder ? undefined : placeholder}
          accessibilityLabel={placeholder}
          {...rest}
          value={value}
          editable={editable}
          multiline={multiline}
          placeholder={standardPlaceholder ? placeholder : undefined}
          placeholderTextColor={labelColour}
          style={[
            atoms.flx_i,
            atoms.f5,
            atoms.ph3,
            rounded(12),
            { height: atomSizes.h3 * textScale, paddingTop: roomForLabel },
            boxBorder(theme, isFocused),
            style,
          ]}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            // Before the caller's `onBlur`, which can therefore count on the check having run.
            frontendValidation?.();
            onBlur?.(event);
          }}
        />
        {multiline && !standardPlaceholder && (
          <View style={[behindLabel, { height: roomForLabel - 1 }]} />
        )}
        {children}
      </View>
      {!standardPlaceholder && (
        <FloatingLabel
          aria-hidden
          isRaised={isFocused || Boolean(value)}
          resting={resting}
          raised={raised}
          color={labelColour}
          style={[atoms.pl3, { top: atomSizes.mt3 }]}
        >
          {placeholder}
        </FloatingLabel>
      )}
    </View>
  );
}

const { pt3, pt4 } = atomSizes;
/** Lines that scroll up vanish under it before they reach the label. */
const behindLabel: ViewStyle[] = [
  atoms.absolute,
  atoms.bg_white,
  { top: 1, left: 12, right: 12, pointerEvents: 'none' },
];
/**
 * `mt3` is taken off both positions because the label's style already sets it down by that much.
 */
const resting = { top: atomSizes.f6 / 2 + atomSizes.h2 - atomSizes.mt3, fontSize: atomSizes.f5 };
const raised = {
  top: 0.75 * atomSizes.f7 + 1.2 * atomSizes.h1 - atomSizes.mt3,
  fontSize: atomSizes.f7,
};
