import { useRef, useState } from 'react';
import { Animated, ScrollView, View } from 'react-native';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { show } from '../gallery/exhibit';
import { number } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLPageIndicator } from './TLPageIndicator';

const width = 240;

function Pager({ totalPages }: { totalPages: number }) {
  const scrollX = useRef(new Animated.Value(0)).current;
  const [activePage, setActivePage] = useState(0);
  const scroll = useScrollEvents({
    snapToInterval: width,
    onScroll: ({ nativeEvent }) => scrollX.setValue(nativeEvent.contentOffset.x),
    onMomentumScrollEnd: ({ nativeEvent }) =>
      setActivePage(Math.round(nativeEvent.contentOffset.x / width)),
  });
  return (
    <View style={[atoms.asc, { width }]}>
      <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false} {...scroll}>
        {Array.from({ length: totalPages }, (_, page) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
          <TLText key={page} style={[atoms.f3, atoms.pv4, { width }]}>
            Page {page + 1}
          </TLText>
        ))}
      </ScrollView>
      <TLPageIndicator
        totalPages={totalPages}
        activePage={activePage}
        scrollX={scrollX}
        scrollWidth={width}
      />
    </View>
  );
}

export const exhibit = show(Pager, { totalPages: number(4) });
