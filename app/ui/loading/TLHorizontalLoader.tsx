import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';
import { Shimmer } from './Shimmer';

interface Props {
  /** Only false shows the children as they are. */
  loading?: boolean;
  /** The children stay visible under the shimmer. */
  shimmerOnTop?: boolean;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A shimmering box that stands in for what is still loading, in the size of its children if it has any. */
export function TLHorizontalLoader({
  loading = true,
  shimmerOnTop = false,
  width = 200,
  height = 24,
  style,
  testID,
  children,
}: Props) {
  if (!loading) return children;
  if (!children) return <Shimmer testID={testID} style={[{ width, height }, style]} />;
  if (shimmerOnTop) {
    return (
      <View>
        {children}
        <Shimmer onTop testID={testID} style={[style, overlay]} />
      </View>
    );
  }
  return (
    <Shimmer testID={testID} style={style}>
      <View style={{ opacity: 0 }}>{children}</View>
    </Shimmer>
  );
}

const overlay = {
  ...atoms.absolute_fill,
  ...rounded(5),
  width: 'auto',
  height: 'auto',
  opacity: 0.1,
} as const;
