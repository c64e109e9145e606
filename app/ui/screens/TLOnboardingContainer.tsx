/*
 * Wraps a form in a scroll view that minds the keyboard, with an optional heading above the
 * fields. While loading, the spinner replaces the whole page, heading included.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TLKeyboardAwareScrollView } from '../inputs/TLKeyboardAwareScrollView';
import { TLContainer } from '../layout/TLContainer';
import { TLHeader } from '../text/TLHeader';
import { atoms } from '../theme/theme';
import { LoadingBody } from './LoadingBody';

interface Props {
  header?: string;
  /**
   * Shown only along with a header.
   */
  subheader?: string;
  /** The spinner alone. */
  isLoading?: boolean;
  /** For an error text under the form. */
  scrollToEnd?: boolean;
  /**
   * Goes to the container inside, not to the scroll view.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The page of a form, above the keyboard. */
export function TLOnboardingContainer({
  header,
  subheader = '',
  isLoading = false,
  scrollToEnd,
  style,
  children,
}: Props) {
  // This unmounts the form, so whatever its fields keep in their own state is lost; values that
  // must outlive the loading belong to the caller.
  if (isLoading) return <LoadingBody style={atoms.pt5} />;
  return (
    <TLKeyboardAwareScrollView
      keyboardDismissMode="interactive"
      scrollToEnd={scrollToEnd}
      style={atoms.bg_white}
    >
      <TLContainer style={[atoms.flx_i, style]}>
        {header ? <TLHeader subheader={subheader}>{header}</TLHeader> : null}
        {children}
      </TLContainer>
    </TLKeyboardAwareScrollView>
  );
}
