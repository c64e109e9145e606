/*
 * Wraps Field with an underline, a note and a label that moves between two places. The placeholder
 * doubles as the label: when the label is drawn, the field gets no placeholder of its own but
 * still says the text to a screen reader. Focus picks the colours and, like a non-empty value,
 * raises the label; the measured field width bounds the label, and the text scale sets the
 * heights.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { atomSizes, atoms } from '../theme/theme';
import { Field, type FieldProps } from './Field';
import { FieldNote } from './FieldNote';
import { FloatingLabel } from './FloatingLabel';
import { THEMES } from './inputThemes';
import { useBlurWithKeyboard } from './useBlurWithKeyboard';
import { useTextScale } from './useTextScale';

export interface TLInputHandle {
  readonly inputField: TextInput | null;
  focus(): void;
  isFocused(): boolean;
}

export interface TLInputProps extends TextInputProps, Pick<FieldProps, 'error'> {
  /** "light" or "default"; any other name is the latter. */
  theme?: string;
  /** Under the field. */
  helper?: ReactNode;
  /** The placeholder stands in the field and goes when something is typed; no room is kept for a label. */
  standardPlaceholder?: boolean;
  /** The same, but the room above the field stays. */
  hideAnimatedLabel?: boolean;
  borderless?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied to the same View as `containerStyle` but after it, so it wins where both set a
   * property.
   */
  wrapperStyle?: StyleProp<ViewStyle>;
  /** At the right end, above the underline. */
  children?: ReactNode;
  ref?: Ref<TLInputHandle>;
}

/** An underlined field whose label rises above the typed text. */
export function TLInput({
  value,
  placeholder,
  theme = 'default',
  helper,
  standardPlaceholder = false,
  hideAnimatedLabel = false,
  borderless = false,
  editable = true,
  containerStyle,
  wrapperStyle,
  style,
  children,
  onLayout,
  onFocus,
  onBlur,
  ref,
  ...rest
}: TLInputProps) {
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  useBlurWithKeyboard(isFocused);
  useImperativeHandle(
    ref,
    () => ({
      // The handle is made once, so a getter reads the ref at the time of access; a plain property
      // would keep what was there at creation.
      get inputField() {
        return field.current;
      },
      focus: () => field.current?.focus(),
      isFocused: () => field.current?.isFocused() ?? false,
    }),
    [],
  );

  // Room and field grow with it: at a scale of 1.5 the margin above is 0.8 * 1.5 = 1.2 times h2
  // and the field 1.4 * 1.5 = 2.1 times h2.
  const textScale = useTextScale();
  // Unknown until the first layout. The label takes this width so that it doesn't run over
  // `children` at the end of the row.
  const [fieldWidth, setFieldWidth] = useState<number>();
  const colours = THEMES[theme === 'light' ? 'light' : 'default'];
  const hasLabel = !standardPlaceholder && !hideAnimatedLabel;
  // In Field, what follows `rest` can't be overridden through it; the spoken label, autoCorrect
  // and spellCheck come before it and can.
  return (
    <View style={[!standardPlaceholder && atoms.mt4, containerStyle, wrapperStyle]}>
      <View
        style={[
          !borderless && atoms.bb,
          {
            borderColor: isFocused
              ? colours.themeBorderColorActive
              : colours.themeBorderColorInactive,
          },
        ]}
      >
        <View
          style={[
            atoms.flx_row,
            atoms.aic,
            hasLabel && { marginTop: 0.8 * atomSizes.h2 * textScale },
          ]}
        >
          <Field
            name={hasLabel ? placeholder : undefined}
            accessibilityLabel={placeholder}
            autoCorrect={false}
            spellCheck={false}
            {...rest}
            ref={field}
            value={value}
            editable={editable}
            placeholder={hasLabel ? undefined : placeholder}
            placeholderTextColor={colours.themePlaceholderColorInactive}
            style={[
              atoms.flx_i,
              atoms.f3,
              { height: 1.4 * atomSizes.h2 * textScale, color: colours.themeColor },
              !editable && atoms.bg_lightGray,
              style,
            ]}
            onLayout={(event) => {
              setFieldWidth(event.nativeEvent.layout.width);
              onLayout?.(event);
            }}
            onFocus={(event) => {
              // The component's own state is set before the caller's handler runs, and passing a
              // handler doesn't replace it.
              setIsFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsFocused(false);
              onBlur?.(event);
            }}
          />
          {children}
        </View>
        {hasLabel && (
          <FloatingLabel
            aria-hidden
            isRaised={isFocused || Boolean(value)}
            resting={resting}
            raised={raised}
            color={
              isFocused
                ? colours.themePlaceholderColorActive
                : colours.themePlaceholderColorInactive
            }
            style={[atoms.mt2, { width: fieldWidth }]}
          >
            {placeholder}
          </FloatingLabel>
        )}
      </View>
      <FieldNote helper={helper} />
    </View>
  );
}

/**
 * Tops are given for a text scale of 1; FloatingLabel multiplies them by the real one.
 */
const resting = { top: 1.6 * atomSizes.h1, fontSize: atomSizes.f5 };
const raised = { top: 0, fontSize: atomSizes.f7 };
