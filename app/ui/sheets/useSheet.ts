import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, type GestureResponderEvent } from 'react-native';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { useLatest } from '../../base/useLatest';
import { onBackButton } from '../../platform/backButton';
import { device } from '../../platform/device';
import { hasNativeDriver } from '../theme/nativeDriver';

export interface SheetHandle {
  /** Slides the sheet away and leaves its route. */
  closeBottomSheet(): true;
  /** Slides the sheet away, calls `action` and leaves the route, unless `goBack` is false. */
  closeBottomSheetAndDo(action?: () => void, goBack?: boolean): true;
}

interface Owner {
  onClose?: () => void;
  goBack: boolean;
  leaveRoute: () => void;
}

/** How a sheet moves: it rises to its height, follows a finger, and slides away once. */
export function useSheet(owner: Owner, ref?: Ref<SheetHandle>) {
  const latest = useLatest(owner);
  const [sheet] = useState(() => makeSheet(() => latest.current));
  useImperativeHandle(ref, () => sheet.handle, [sheet]);

  // What lies over the sheet has the back button for itself.
  const isFocused = useIsFocused();
  useEffect(
    () => (isFocused ? onBackButton(sheet.handle.closeBottomSheet) : undefined),
    [isFocused, sheet],
  );
  return sheet;
}

function makeSheet(owner: () => Owner) {
  /** How far the sheet stands above its closed place. */
  const position = new Animated.Value(0);
  let height = 0;
  let hasRisen = false;
  let isClosing = false;
  let touchedAt = 0;

  const slideTo = (toValue: number, delay = 0) =>
    Animated.timing(position, { toValue, delay, duration: 300, useNativeDriver: hasNativeDriver });

  function close(followUp: () => void): true {
    if (isClosing) return true;
    isClosing = true;
    owner().onClose?.();
    slideTo(0).start(({ finished }) => {
      if (finished) followUp();
      isClosing = false;
    });
    return true;
  }

  const handle: SheetHandle = {
    closeBottomSheet: () => close(() => owner().goBack && owner().leaveRoute()),
    closeBottomSheetAndDo: (action, goBack = true) =>
      close(() => {
        action?.();
        if (goBack) owner().leaveRoute();
      }),
  };

  return {
    handle,
    translateY: Animated.multiply(position, -1),
    open(measured: number, delay: number) {
      height = measured;
      if (isClosing) return;
      slideTo(height, delay).start(() => {
        hasRisen = true;
      });
    },
    /** A press beside the sheet. Until it has risen that is the second half of a double press on what opened it. */
    pressBeside() {
      if (hasRisen) handle.closeBottomSheet();
    },
    dragHandlers: {
      onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
        touchedAt = nativeEvent.pageY;
        return false;
      },
      onMoveShouldSetResponder: ({ nativeEvent }: GestureResponderEvent) =>
        Math.abs(nativeEvent.pageY - touchedAt) >= 10,
      onResponderMove({ nativeEvent }: GestureResponderEvent) {
        if (isClosing) return;
        Animated.spring(position, {
          toValue: Math.min(device.height - nativeEvent.pageY, height),
          tension: 120,
          overshootClamping: true,
          useNativeDriver: hasNativeDriver,
        }).start();
      },
      onResponderRelease: handle.closeBottomSheet,
      onResponderTerminate: handle.closeBottomSheet,
    },
  };
}
