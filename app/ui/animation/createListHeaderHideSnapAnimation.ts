import { Animated } from 'react-native';

/** In a list's velocity value: no snap is pending. */
const AT_REST = 10_000_000;

/**
 * Moves a header above a list: away as the list scrolls down, back as it scrolls up, and fully in or out once the
 * list rests. The list writes where it stands into `scrollY` and, when the finger leaves it, its speed into
 * `scrollYVelocity`. To be started while the header is shown.
 */
export function createListHeaderHideSnapAnimation(
  scrollY: Animated.Value,
  scrollYVelocity: Animated.Value,
  /** What the snaps have added to the way scrolled; 0 at first. */
  snapOffset: Animated.Value,
  elementHeight: number,
  inputRange: readonly [number, number],
  outputRange: readonly [number, number],
) {
  const translateY = new Animated.Value(0);
  let scrolled = 0;
  let snapped = 0;
  let way = 0;
  let hidden = 0;
  let isSnapPending = true;

  const mapped = () => {
    const [from, to] = inputRange;
    const [start, end] = outputRange;
    return start + (Math.max(scrolled - from, 0) * (end - start)) / (to - from);
  };

  function follow() {
    const next = mapped() + snapped;
    hidden = Math.min(Math.max(hidden + next - way, 0), elementHeight);
    way = next;
    translateY.setValue(-hidden);
    if (isSnapPending) snap();
  }

  function snap() {
    const target = hidden < elementHeight / 2 || scrolled <= 100 ? 0 : elementHeight;
    Animated.spring(translateY, {
      toValue: -target,
      mass: 1,
      stiffness: 50,
      damping: 1,
      overshootClamping: true,
      restDisplacementThreshold: 0.001,
      restSpeedThreshold: 0.001,
      useNativeDriver: false,
    }).start(({ finished }) => {
      // The list has moved on: `follow` has begun another snap.
      if (!finished) return;
      isSnapPending = false;
      snapOffset.setValue(snapped + target - hidden);
      scrollYVelocity.setValue(AT_REST);
    });
  }

  const listen = (value: Animated.Value, use: (now: number) => void) => {
    const id = value.addListener((now) => {
      use(now.value);
      follow();
    });
    return () => value.removeListener(id);
  };

  return {
    translateY,
    start() {
      const stops = [
        listen(scrollY, (now) => {
          scrolled = now;
        }),
        listen(scrollYVelocity, (now) => {
          isSnapPending = now !== AT_REST;
        }),
        listen(snapOffset, (now) => {
          snapped = now;
        }),
      ];
      follow();
      return () => {
        translateY.stopAnimation();
        for (const stop of stops) stop();
      };
    },
  };
}
