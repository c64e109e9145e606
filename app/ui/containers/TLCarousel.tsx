import { Children, type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { device } from '../../platform/device';
import { useScrollEvents } from '../../platform/useScrollEvents';

interface Props {
  /** How much of the next page stays in view. */
  sectionOverlap?: number;
  style?: StyleProp<ViewStyle>;
  /** Each a page. */
  children?: ReactNode;
}

export function TLCarousel({ sectionOverlap = 24, style, children }: Props) {
  const [pagerWidth, setPagerWidth] = useState(device.width);
  const width = pagerWidth - sectionOverlap;
  const scroll = useScrollEvents({
    snapToInterval: width,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setPagerWidth(nativeEvent.layout.width),
  });
  return (
    <ScrollView
      horizontal
      pagingEnabled
      snapToAlignment="start"
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      style={style}
      {...scroll}
    >
      {Children.map(children, (page) => (
        <View style={{ width }}>{page}</View>
      ))}
    </ScrollView>
  );
}
