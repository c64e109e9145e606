import { useEffect, useState } from 'react';
import {
  AccessibilityInfo,
  requireNativeComponent,
  StyleSheet,
  UIManager,
  View,
  type ViewProps,
} from 'react-native';

const name = 'TLBlurView';
const NativeBlur = UIManager.hasViewManagerConfig(name)
  ? requireNativeComponent<ViewProps & { blurType: 'dark'; blurAmount: number }>(name)
  : null;

/** Fills its parent with a dark blur of what lies behind, or with black where the person wants less transparency. */
export function Blur() {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceTransparencyEnabled().then(setIsReduced);
    const subscription = AccessibilityInfo.addEventListener(
      'reduceTransparencyChanged',
      setIsReduced,
    );
    return () => subscription.remove();
  }, []);
  if (isReduced || !NativeBlur) return <View style={[fill, { backgroundColor: 'black' }]} />;
  return <NativeBlur style={fill} blurType="dark" blurAmount={10} />;
}

const fill = StyleSheet.absoluteFill;
