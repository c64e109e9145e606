/*
 * Shows the snapping header above a list of forty rows. The scroll view's events write its
 * position and release speed into two animated values; the header helper listens to these and
 * moves `translateY`, which shifts the bar laid over the list.
 */
import { useEffect, useState } from 'react';
import { Animated, ScrollView, View } from 'react-native';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { show } from '../gallery/exhibit';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { createListHeaderHideSnapAnimation } from './createListHeaderHideSnapAnimation';

const height = 64;

function createHeader() {
  const scrollY = new Animated.Value(0);
  const velocity = new Animated.Value(0);
  // Both ranges are alike, so the header moves one for one: scrolling down by 10 hides 10 of its
  // 64.
  const header = createListHeaderHideSnapAnimation(
    scrollY,
    velocity,
    new Animated.Value(0),
    height,
    [0, height],
    [0, height],
  );
  return { ...header, scrollY, velocity };
}

function ListWithHeader() {
  // The function itself is passed, so the values are made once and outlive each render.
  const [{ start, translateY, scrollY, velocity }] = useState(createHeader);
  // `start` returns its own stop function, which the effect runs as cleanup on unmount.
  useEffect(start, [start]);
  // A missing velocity is written as 0, which still sets off a snap.
  const scroll = useScrollEvents({
    onScroll: ({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y),
    onScrollEndDrag: ({ nativeEvent }) => velocity.setValue(nativeEvent.velocity?.y ?? 0),
  });
  return (
    <View style={[atoms.flx_i, atoms.of_hidden]}>
      <ScrollView {...scroll} contentContainerStyle={{ paddingTop: height }}>
        {Array.from({ length: 40 }, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
          <TLText key={place} style={[atoms.f5, atoms.pa3, atoms.bb, atoms.b__strokeGray]}>
            {`Shop ${place + 1}`}
          </TLText>
        ))}
      </ScrollView>
      <Animated.View
        style={[
          atoms.absolute,
          atoms.top_0,
          atoms.left_0,
          atoms.right_0,
          atoms.bg_primary,
          atoms.jcc,
          atoms.ph3,
          { height, transform: [{ translateY }] },
        ]}
      >
        <TLText style={[atoms.f4, atoms.b]}>All shops</TLText>
      </Animated.View>
    </View>
  );
}

export const exhibit = show(ListWithHeader, {}, { place: 'page' });
