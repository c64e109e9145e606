import { Animated, View } from 'react-native';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';

interface Props {
  totalPages: number;
  /** The page that the pager rests on, counted from 0. */
  activePage: number;
  /** Where the pager stands; one page is `scrollWidth` wide. */
  scrollX: Animated.Value;
  scrollWidth: number;
}

/** A dot for each page, and a pill that moves along with the pager. */
export function TLPageIndicator({ totalPages, activePage, scrollX, scrollWidth }: Props) {
  const pages = Array.from({ length: totalPages }, (_, page) => page);
  return (
    <View style={atoms.flx_row}>
      {pages.map((page) => (
        <View key={page} style={[dot, page === Math.max(activePage, 0) && pill]} />
      ))}
      {totalPages > 1 && (
        <Animated.View
          style={[
            dot,
            pill,
            atoms.absolute,
            atoms.left_0,
            {
              transform: [
                {
                  translateX: scrollX.interpolate({
                    inputRange: pages.map((page) => page * scrollWidth),
                    outputRange: pages.map((page) => page * 8),
                  }),
                },
              ],
            },
          ]}
        />
      )}
    </View>
  );
}

const dot = {
  ...atoms.bg_black,
  ...rounded(2),
  width: 4,
  height: 4,
  marginLeft: 2,
  marginRight: 2,
};
const pill = { width: 16 };
