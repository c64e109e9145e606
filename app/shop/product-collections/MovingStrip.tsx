/*
 * Shows product tiles in a row that moves left by one tile at a time. Waiting starts a timer, the
 * timer starts the slide, and the end of the slide moves the first tile to the back and returns to
 * waiting. `isSliding` links the two effects, so a timer and a slide don't run together.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, View, type ViewStyle } from 'react-native';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { addProtocolIfNotPresent } from '../../services/request/urlHelpers';
import type { CollectionProduct } from '../../services/typed/calls/collections';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { hasNativeDriver } from '../../ui/theme/nativeDriver';
import { rounded } from '../../ui/theme/rounded';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { TileImage } from '../tiles/TileImage';
import { CARD_WIDTH, FEWEST_PRODUCTS } from './cardSize';

interface Props {
  /** Read once: afterwards they only take turns. */
  products: readonly CollectionProduct[];
  isAnimated: boolean;
  style?: StyleProp<ViewStyle>;
}

const MOST_TILES = 10;
const PAUSE = 1700;
const slide = {
  toValue: 1,
  delay: 100,
  duration: 400,
  easing: Easing.inOut(Easing.ease),
  useNativeDriver: hasNativeDriver,
};

/** Slides one tile to the left, again and again; the tile that has left goes to the end. */
export function MovingStrip({ products, isAnimated, style }: Props) {
  const [tiles, setTiles] = useState(() => products.slice(0, MOST_TILES));
  const [isLaidOut, setIsLaidOut] = useState(false);
  const [isSliding, setIsSliding] = useState(false);
  const progress = useAnimatedValue(0);
  // Losing focus or `isAnimated` cancels a pending timer, but a slide already under way runs to
  // its end; only the next one doesn't begin.
  const isWaiting = useIsFocused() && isAnimated && isLaidOut && !isSliding;

  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setIsSliding(true), PAUSE);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  // Back to the start in the same picture in which the tiles change places.
  useLayoutEffect(() => {
    // An ordinary effect could run after painting and show the reordered tiles one place too far
    // left for a moment.
    if (!isSliding) return progress.setValue(0);
    const move = Animated.timing(progress, slide);
    move.start(({ finished }) => {
      // A, B, C becomes B, C, A. A slide that was cut short leaves the order alone, as its first
      // tile hasn't fully left.
      if (finished) setTiles((before) => [...before.slice(1), ...before.slice(0, 1)]);
      setIsSliding(false);
    });
    return () => move.stop();
  }, [isSliding, progress]);

  // One step is a tile plus its two half margins, so after the reorder the tiles stand exactly
  // where the slide left them.
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [start, start - width - gap],
  });
  const [first] = tiles;
  return (
    <View testID="movingStrip" style={style} onLayout={() => setIsLaidOut(true)}>
      <Animated.View style={[atoms.flx_row, { transform: [{ translateX }] }]}>
        {tiles.map((product) => (
          <Tile key={product.attributes.id} product={product} />
        ))}
        {/* The shortest strip would end inside the card as it slides. */}
        {first && tiles.length === FEWEST_PRODUCTS && (
          <Tile key={`again-${first.id}`} product={first} />
        )}
      </Animated.View>
    </View>
  );
}

const Tile = ({ product: { attributes } }: { product: CollectionProduct }) => (
  <View testID={`tile-${attributes.id}`} style={tile}>
    <TileImage uri={addProtocolIfNotPresent(attributes.main_image_url)} />
  </View>
);

const width = 0.257 * CARD_WIDTH;
const gap = atomSizes.pl2;
/**
 * In a card 300 wide with a gap of 8, a tile is 77.1 wide and the start is (300 − 421.5) / 2 =
 * −60.75: the row hangs over both edges.
 */
const start = (CARD_WIDTH - (5 * width + 4.5 * gap)) / 2;
const tile = [
  atoms.of_hidden,
  rounded(12),
  { width, height: 0.75 * width, marginLeft: gap / 2, marginRight: gap / 2 },
];
