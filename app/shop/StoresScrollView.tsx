/*
 * Shows a strip of randomly drawn stores, each with a badge that opens its locations. In the
 * animated form a timer raises a move count while the page is visible, and a second effect turns
 * that count into a scroll offset. Hiding the page sets the count back to zero, so the strip
 * returns to its start and moves anew next time.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useNavigation } from '../base/navigation/useNavigation';
import { getState } from '../base/workflows/dispatch';
import { device } from '../platform/device';
import { useScrollEvents } from '../platform/useScrollEvents';
import { TLText } from '../ui/text/TLText';
import { atomSizes, atoms } from '../ui/theme/theme';
import { locationsOfStore } from './locationsOfStore';
import { StoreCard } from './StoreCard';
import { StoreCardLoading } from './StoreCardLoading';
import type { StoreRecord } from './store/records';
import { getRandomStoresWithLocations } from './store/selectors';

interface Props {
  /** The page that holds the strip is on screen. */
  visible?: boolean;
  withBorder?: boolean;
  /** Fewer stores, which move by themselves and take no touches. */
  animated?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * With the pause below, the strip moves about 1.5 and 3 seconds after it becomes visible, then
 * rests.
 */
const MOVES = 2;
const PAUSE = 1500;

/** Some stores in which one can pay with the phone, drawn by lot when the strip appears. */
export function StoresScrollView({
  visible = false,
  withBorder = false,
  animated = false,
  style,
}: Props) {
  const navigation = useNavigation();
  // Drawn in the state initialiser, so rendering again doesn't shuffle the strip. The state is
  // read once, without a subscription.
  const [stores] = useState(() => getRandomStoresWithLocations(animated ? 6 : 12)(getState()));
  const [moves, setMoves] = useState(0);
  // The device width serves until the first layout gives the real step.
  const [step, setStep] = useState(device.width);
  const strip = useRef<ScrollView>(null);
  const scrolling = useScrollEvents({ horizontal: true });

  // Each move changes the count, which runs this effect again and sets the next timer. The cleanup
  // stops a pending move when the page is hidden or the strip unmounts.
  useEffect(() => {
    if (!visible) setMoves(0);
    if (!visible || !animated || !stores.length || moves >= MOVES) return undefined;
    const timer = setTimeout(() => setMoves(moves + 1), PAUSE);
    return () => clearTimeout(timer);
  }, [visible, animated, stores, moves]);

  // With a strip 300 wide and a padding of 16 the step is 332, so the offsets are 0, 332 and 664.
  const offset = moves * step;
  // Also runs when the step changes, which brings a strip that has already moved to its corrected
  // place.
  useEffect(() => {
    strip.current?.scrollTo({ x: offset, animated: true });
  }, [offset]);

  // Kept stable because the cards are memoised: a new function on each move would render all of
  // them again.
  const showLocations = useCallback(
    (store: StoreRecord) =>
      navigation.navigate('storeLocationsModal', {
        ...locationsOfStore(store),
        fromWalletTab: true,
      }),
    [navigation],
  );

  // While animated, the strip is closed to touches and hidden from accessibility, which leaves
  // only the title to be read out.
  return (
    <View style={[atoms.pv3, atoms.pl3, withBorder && border, style]}>
      <TLText semibold I18nId="POS.card.addCardSuccess.storesTitle" style={[atoms.f4, atoms.mb3]} />
      <View
        aria-hidden={animated}
        pointerEvents={animated ? 'none' : 'auto'}
        onLayout={({ nativeEvent }) => setStep(nativeEvent.layout.width + 2 * atomSizes.pa3)}
      >
        <ScrollView
          {...scrolling}
          ref={strip}
          testID="storesStrip"
          showsHorizontalScrollIndicator={false}
        >
          {!stores.length &&
            [0, 1].map((place) => <StoreCardLoading key={place} style={atoms.mr3} />)}
          {stores.map((store, position) => (
            <StoreCard
              key={store.id}
              item={store}
              position={position}
              context="popular"
              categoryName="Popular"
              displayFav={false}
              displayOffer={false}
              disabled={animated}
              inStorePress={showLocations}
              style={atoms.mr3}
            />
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

const border = [atoms.ba, atoms.b__strokeGray, atoms.br3];
