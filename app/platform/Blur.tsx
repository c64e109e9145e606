/*
 * Chooses between the native blur view and plain black, and follows the system's transparency
 * setting for as long as it is drawn.
 */
import { useEffect, useState } from 'react';
import {
  AccessibilityInfo,
  Animated,
  requireNativeComponent,
  StyleSheet,
  UIManager,
  type ViewProps,
} from 'react-native';

const name = 'TLBlurView';
/**
 * Looked up once, as the module loads. Where the app has no such native view this is null, and
 * black takes its place.
 */
const NativeBlur = UIManager.hasViewManagerConfig(name)
  ? requireNativeComponent<ViewProps & { blurType: 'dark'; blurAmount: number }>(name)
  : null;

export interface BlurProps {
  opacity?: Animated.Value;
}

/** Fills its parent with a dark blur of what lies behind, or with black where the person wants less transparency. */
export function Blur({ opacity }: BlurProps) {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    // The answer comes later, so the first drawing assumes that transparency is wanted; the
    // listener then catches changes made while the layer is up.
    AccessibilityInfo.isReduceTransparencyEnabled().then(setIsReduced);
    const subscription = AccessibilityInfo.addEventListener(
      'reduceTransparencyChanged',
      setIsReduced,
    );
    return () => subscription.remove();
  }, []);
  const isBlack = isReduced || !NativeBlur;
  return (
    <Animated.View style={[fill, { opacity }, isBlack && { backgroundColor: 'black' }]}>
      {!isBlack && <NativeBlur style={fill} blurType="dark" blurAmount={10} />}
    </Animated.View>
  );
}

const fill = StyleSheet.absoluteFill;
