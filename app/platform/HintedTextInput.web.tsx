/*
 * Draws the usual text input and writes its accessibility hint onto the element as
 * `aria-description`, again whenever the hint changes.
 */
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** The toolkit would drop the hint. */
export function HintedTextInput({ accessibilityHint = '', ref, ...rest }: Props) {
  const field = useRef<TextInput & HTMLElement>(null);
  // The component needs a ref of its own to reach the element, so the caller's ref is given the
  // same one.
  useImperativeHandle(ref, () => field.current as TextInput, []);
  useLayoutEffect(() => {
    field.current?.setAttribute('aria-description', accessibilityHint);
  }, [accessibilityHint]);
  return <TextInput {...rest} ref={field} />;
}
