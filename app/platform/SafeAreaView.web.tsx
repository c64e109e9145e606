import { useContext, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { device } from './device';
import type { SafeAreaViewProps } from './SafeAreaView';

/** The library's own would keep clear of the status bar even where a header lies between. */
export function SafeAreaView({ edges, style, children }: SafeAreaViewProps) {
  const box = useRef<View>(null);
  const [covered, setCovered] = useState({ top: 0, bottom: 0 });
  const measure = () => setCovered(coveredOf(box.current as unknown as HTMLElement));
  const insets = useContext(SafeAreaInsetsContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone may cover more or less than before
  useLayoutEffect(measure, [insets]);
  return (
    <View
      ref={box}
      onLayout={measure}
      style={[
        style,
        {
          paddingTop: edges.includes('top') ? covered.top : 0,
          paddingBottom: edges.includes('bottom') ? covered.bottom : 0,
        },
      ]}
    >
      {children}
    </View>
  );
}

function coveredOf(box: HTMLElement) {
  const { height, insets } = device;
  // Offsets leave out the slide of a screen that is on its way in.
  let top = 0;
  for (let node: Element | null = box; node instanceof HTMLElement; node = node.offsetParent) {
    top += node.offsetTop;
  }
  const bottom = height - top - box.offsetHeight;
  return { top: Math.max(insets.top - top, 0), bottom: Math.max(insets.bottom - bottom, 0) };
}
