import { useSyncExternalStore } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { phonePart } from './phonePart';

const { isTransparencyReduced } = phonePart('accessibility');
const blur = { backdropFilter: 'blur(10px)', backgroundColor: 'rgba(0, 0, 0, 0.6)' } as ViewStyle;
const black: ViewStyle = { backgroundColor: 'black' };

export function Blur() {
  const isReduced = useSyncExternalStore(
    isTransparencyReduced.subscribe,
    isTransparencyReduced.get,
  );
  return <View style={[StyleSheet.absoluteFill, isReduced ? black : blur]} />;
}
