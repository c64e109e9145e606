import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type Edge, SafeAreaView as NativeView } from 'react-native-safe-area-context';

export interface SafeAreaViewProps {
  edges: readonly Edge[];
  /** Its padding is taken: that is what keeps the content clear. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Keeps its content clear of what the phone covers of it. */
export const SafeAreaView = (props: SafeAreaViewProps) => <NativeView {...props} />;
