import { createContext, type ReactNode, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type Edge, SafeAreaView as NativeView } from 'react-native-safe-area-context';

export interface SafeAreaViewProps {
  edges: readonly Edge[];
  /** Its padding is taken: that is what keeps the content clear. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What a safe area around this one keeps clear: the library's own would add it once more. */
const KeptAround = createContext<readonly Edge[]>([]);

/** Keeps its content clear of what the phone covers of it. */
export function SafeAreaView({ edges, style, children }: SafeAreaViewProps) {
  const around = useContext(KeptAround);
  const own = edges.filter((edge) => !around.includes(edge));
  return (
    <KeptAround value={[...around, ...own]}>
      <NativeView edges={own} style={style}>
        {children}
      </NativeView>
    </KeptAround>
  );
}
