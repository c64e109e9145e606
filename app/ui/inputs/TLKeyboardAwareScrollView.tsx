import { useRef } from 'react';
import { type PointProp, ScrollView, type ScrollViewProps, View } from 'react-native';
import { isIOS } from '../../base/platformHelpers';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { atoms } from '../theme/theme';
import { useRoomForKeyboard } from './useRoomForKeyboard';

interface Props extends ScrollViewProps {
  /** Between a field and the keyboard, on iOS and beyond the usual gap. */
  extraScrollHeight?: number;
  /** The same on both systems. */
  extraHeight?: number;
  /** Where the content scrolls back to when the keyboard goes. */
  resetScrollToCoords?: PointProp;
  /** Whenever the content grows or shrinks; above the keyboard as far as the field stays in sight. */
  scrollToEnd?: boolean;
}

/** Android's usual gap: a field's line stands below what is typed. */
const LINE = 16;

/** For forms: keeps the field that is typed into above the keyboard. */
export function TLKeyboardAwareScrollView({
  style,
  extraScrollHeight = 0,
  extraHeight = 0,
  resetScrollToCoords = { x: 0, y: 0 },
  scrollToEnd = false,
  children,
  ...rest
}: Props) {
  const scroller = useRef<ScrollView>(null);
  const { height, spaceAtEnd, start, end, ...room } = useRoomForKeyboard(scroller, {
    gap: (isIOS ? 60 + extraScrollHeight : LINE) + extraHeight,
    home: resetScrollToCoords,
    showsEnd: scrollToEnd,
  });
  const properties = useScrollEvents({
    keyboardShouldPersistTaps: 'always',
    accessibilityLabel: 'contentScroll',
    contentContainerStyle: atoms.flx_grow,
    nestedScrollEnabled: true,
    // There from the start: the browser watches the content only then.
    onContentSizeChange() {
      // A frame later: the browser skips it while the keyboard's going begins to scroll away from the end.
      if (scrollToEnd) requestAnimationFrame(() => scroller.current?.scrollToEnd());
    },
    ...room,
    ...rest,
  });
  return (
    <ScrollView
      {...properties}
      ref={scroller}
      style={[atoms.flx_i, style, height > 0 && { marginBottom: height }]}
    >
      <View ref={start} collapsable={false} style={atoms.absolute} />
      {children}
      <View ref={end} collapsable={false} style={{ height: spaceAtEnd }} />
    </ScrollView>
  );
}
