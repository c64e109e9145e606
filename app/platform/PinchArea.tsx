import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

export interface PinchAreaProps {
  onPinchChange: (isPinching: boolean) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Tells of pinches, and leaves them to what lies inside. */
export function PinchArea({ onPinchChange, style, children }: PinchAreaProps) {
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onBegin(() => onPinchChange(true))
    .onFinalize(() => onPinchChange(false));
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, Gesture.Native())}>
      <View collapsable={false} style={style}>
        {children}
      </View>
    </GestureDetector>
  );
}
