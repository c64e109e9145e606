import { type GestureResponderEvent, View } from 'react-native';
import type { PinchAreaProps } from './PinchArea';

export function PinchArea({ onPinchChange, style, children }: PinchAreaProps) {
  const count = ({ nativeEvent }: GestureResponderEvent) =>
    onPinchChange(nativeEvent.touches.length > 1);
  return (
    <View style={style} onTouchStart={count} onTouchEnd={count} onTouchCancel={count}>
      {children}
    </View>
  );
}
