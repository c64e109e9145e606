import { isValidElement, type ReactNode } from 'react';
import {
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLKeyboardAwareScrollView } from '../inputs/TLKeyboardAwareScrollView';
import { TLContainer } from '../layout/TLContainer';
import { TLHeader } from '../text/TLHeader';
import { atoms } from '../theme/theme';
import { LoadingBody } from './LoadingBody';

interface ScrollingBodyProps extends Pick<ScrollViewProps, 'onScroll'> {
  extraScrollHeight?: number;
  /** For an error at the end, which the keyboard or a low screen would hide. */
  scrollToEnd?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface Props extends ScrollingBodyProps {
  /** The spinner takes the children's place; the heading stays. */
  isLoading?: boolean;
  /** A heading, or an element that is drawn as it is. */
  header?: ReactNode;
  /** Only under a heading. */
  subheader?: string;
  split?: boolean;
  scroll?: boolean;
}

/** The body of a screen. */
export function TLLoadingContainer({
  isLoading = false,
  header,
  subheader,
  split,
  scroll = false,
  extraScrollHeight,
  scrollToEnd = false,
  onScroll,
  style,
  children,
}: Props) {
  const content = (
    <>
      {isValidElement(header) || !header ? (
        header
      ) : (
        <TLHeader subheader={subheader} split={split}>
          {header}
        </TLHeader>
      )}
      {isLoading ? <LoadingBody /> : children}
    </>
  );
  const body = [atoms.flx_i, atoms.pa4, style];
  return (
    <TLContainer style={[atoms.flx_i, atoms.pa0]}>
      {scroll ? (
        <ScrollingBody
          style={body}
          extraScrollHeight={extraScrollHeight}
          scrollToEnd={scrollToEnd}
          onScroll={onScroll}
        >
          {content}
        </ScrollingBody>
      ) : (
        <SafeAreaView edges={['bottom']} style={atoms.flx_i}>
          <View style={body}>{content}</View>
        </SafeAreaView>
      )}
    </TLContainer>
  );
}

/** What arranges the content goes to a box inside: on phones, insets of the view itself would cut off its end. */
function ScrollingBody({ style, children, ...rest }: ScrollingBodyProps) {
  const {
    paddingTop,
    paddingRight,
    paddingBottom,
    paddingLeft,
    alignItems,
    justifyContent,
    ...frame
  } = StyleSheet.flatten(style) ?? {};
  const insets = { paddingTop, paddingRight, paddingBottom, paddingLeft };
  return (
    <TLKeyboardAwareScrollView {...rest} style={frame}>
      <View style={[atoms.flx_grow, insets, { alignItems, justifyContent }]}>{children}</View>
    </TLKeyboardAwareScrollView>
  );
}
