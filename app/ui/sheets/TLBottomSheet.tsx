/*
 * Lays its content out unseen below the screen, measures it and slides it up over a dimmed
 * backdrop. The first layout gives the height, the one piece of state here; useSheet turns it into
 * translateY and decides on all movement and closing. The cross, a press on the backdrop of a
 * risen sheet, a released drag and the handle given to the parent all end in the same close
 * function there.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { Animated, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';
import { Backdrop } from './Backdrop';
import { SheetHeader, type SheetHeaderProps } from './SheetHeader';
import { tallest } from './tallest';
import { type SheetHandle, useSheet } from './useSheet';

interface Props extends SheetHeaderProps {
  /** In place of title and buttons. */
  header?: ReactNode;
  /**
   * Added to the header's 56: with 20 the header is 76 high, whether it is the default one or the
   * caller's.
   */
  extraHeaderHeight?: number;
  showBottomBorder?: boolean;
  hidePill?: boolean;
  /**
   * Fixes the height at 40 less than the tallest sheet allowed; otherwise the content decides, up
   * to that limit.
   */
  fullScreen?: boolean;
  /** For content that doesn't scroll by itself: large texts can make it higher than the screen. */
  scroll?: boolean;
  backgroundStyle?: StyleProp<ViewStyle>;
  /** When the sheet begins to close. */
  onClose?: () => void;
  /** Milliseconds before the sheet rises. */
  delayAnimationValue?: number;
  /** Closing leaves the sheet's route. */
  goBack?: boolean;
  ref?: Ref<SheetHandle>;
  onRef?: (sheet: SheetHandle | null) => void;
  children?: ReactNode;
}

/** A sheet that rises over the dimmed screen beneath; it is all there is on its route. */
export function TLBottomSheet({
  header,
  extraHeaderHeight = 0,
  showBottomBorder = false,
  hidePill = false,
  fullScreen = false,
  scroll = false,
  backgroundStyle,
  onClose,
  delayAnimationValue = 0,
  goBack = true,
  ref,
  onRef,
  children,
  ...headerProps
}: Props) {
  const navigation = useNavigation();
  const [height, setHeight] = useState(0);
  // If both onRef and ref are given, only onRef receives the handle.
  const sheet = useSheet({ onClose, goBack, leaveRoute: navigation.goBack }, onRef ?? ref);
  const { closeBottomSheet } = sheet.handle;

  function rise(measured: number) {
    // Layout is reported again whenever the content changes size. The first height other than 0
    // wins: after 300, a report of 500 neither moves the sheet nor starts it a second time.
    if (height || !measured) return;
    // For 300 this puts the panel at bottom -300, and open moves translateY from 0 to -300, which
    // brings its lower edge level with the screen's.
    setHeight(measured);
    sheet.open(measured, delayAnimationValue);
  }

  // The drag handlers are on the header alone, so a finger on the content can scroll or press
  // there without moving the sheet.
  return (
    <View style={atoms.absolute_fill}>
      <Backdrop style={atoms.bg_blackTransparent70} onPress={sheet.pressBeside} />
      <Animated.View
        style={[
          panel,
          backgroundStyle,
          // Until it has risen it lies just below the screen.
          { bottom: -height, opacity: height ? 1 : 0 },
          { transform: [{ translateY: sheet.translateY }] },
        ]}
      >
        <View
          style={fullScreen ? { height: tallest() - 40 } : { maxHeight: tallest() }}
          onLayout={({ nativeEvent }) => rise(nativeEvent.layout.height)}
        >
          <View style={[roundTop, backgroundStyle]} {...sheet.dragHandlers}>
            {!hidePill && <View style={pill} />}
            <View
              style={[
                showBottomBorder && [atoms.bb, atoms.b__strokeGray],
                { height: 56 + extraHeaderHeight },
              ]}
            >
              {header ?? <SheetHeader {...headerProps} onClose={closeBottomSheet} />}
            </View>
          </View>
          {scroll ? (
            <ScrollView
              bounces={false}
              keyboardShouldPersistTaps="handled"
              style={[shrinking, backgroundStyle]}
            >
              {children}
            </ScrollView>
          ) : (
            <View style={[fullScreen ? [atoms.flx_i, atoms.jcc] : shrinking, backgroundStyle]}>
              {children}
            </View>
          )}
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * As high as the content, but giving way once the sheet reaches its maximum height, so that the
 * header keeps its own.
 */
const shrinking = { flexGrow: 0, flexShrink: 1 };
const roundTop = { borderTopLeftRadius: 16, borderTopRightRadius: 16 };
const panel = [atoms.absolute, atoms.left_0, atoms.right_0, atoms.bg_white, roundTop];
const pill = [atoms.bg_lightGray, atoms.asc, atoms.mt2, rounded(2.5), { width: 48, height: 5 }];
