/*
 * Lets a finger drive `position`, counted in tabs, and asks for another index when it lifts. The
 * pan responder writes `position`, a listener on it finds the views in sight, and `styleOf` places
 * each view by it. The index itself belongs to the caller.
 */
import { useEffect, useState } from 'react';
import { Animated, type LayoutChangeEvent, PanResponder } from 'react-native';
import { useLatest } from '../../base/useLatest';
import { device } from '../../platform/device';
import { atoms } from '../theme/theme';

interface Tabs {
  swipeEnabled: boolean;
  position: Animated.Value;
  index: number;
  last: number;
  onIndexChange: (index: number) => void;
}

/** Points that a finger moves sideways before the views follow it. */
const SLOP = 12;
/** Points per millisecond from which a short stroke turns the page, too. */
const FLICK = 0.5;

/** Lets a finger move `position` to a neighbouring tab. */
export function useTabSwipe(tabs: Tabs) {
  const { swipeEnabled, position } = tabs;
  const [width, setWidth] = useState(device.width);
  const [isHeld, setIsHeld] = useState(false);
  const [left, setLeft] = useState(tabs.index);
  const [right, setRight] = useState(tabs.index);
  const latest = useLatest({ ...tabs, width });
  // Made once and kept across renders, so it reads the newest tabs and width through a function.
  const [{ panHandlers }] = useState(() => makeResponder(() => latest.current, setIsHeld));

  useEffect(() => {
    if (!swipeEnabled) return;
    const listener = position.addListener(({ value }) => {
      // At 1.3 views 1 and 2 are in sight; at rest on 1 both values are 1.
      setLeft(Math.floor(value));
      setRight(Math.ceil(value));
    });
    return () => position.removeListener(listener);
  }, [swipeEnabled, position]);

  // A width of 0 is passed over, because strokes are divided by the width.
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setWidth(nativeEvent.layout.width || width);

  return {
    handlers: swipeEnabled ? { ...panHandlers, onLayout } : undefined,
    isInSight: (place: number) => swipeEnabled && (place === left || place === right),
    // With a width of 390 and `position` at 1.5, view 1 is shifted by -195 and view 2 by 195.
    styleOf: (place: number) =>
      swipeEnabled && [
        atoms.absolute_fill,
        // What moves with the finger would take its lifting for a press.
        { pointerEvents: isHeld ? 'none' : 'auto' } as const,
        {
          transform: [
            {
              translateX: position.interpolate({
                inputRange: [place, place + 1],
                outputRange: [0, -width],
              }),
            },
          ],
        },
      ],
  };
}

function makeResponder(tabs: () => Tabs & { width: number }, setIsHeld: (isHeld: boolean) => void) {
  const within = (place: number) => Math.min(Math.max(place, 0), tabs().last);
  // A finger going right leads to the tab before. At either end the result is the current index,
  // and the stroke is not claimed.
  const towards = (dx: number) => within(tabs().index - Math.sign(dx));

  function settleAt(place: number) {
    const { position, index, onIndexChange } = tabs();
    setIsHeld(false);
    // A new index leaves the rest of the way to the caller; an unchanged one moves nothing, so the
    // views are brought back here.
    if (place !== index) onIndexChange(place);
    else
      Animated.timing(position, { toValue: index, duration: 150, useNativeDriver: false }).start();
  }

  return PanResponder.create({
    // With 12 points downwards, 20 sideways are too few and 30 are enough, so scrolling up and
    // down stays possible.
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
      Math.abs(dx) > Math.max(SLOP, 2 * Math.abs(dy)) && towards(dx) !== tabs().index,
    onPanResponderGrant: () => setIsHeld(true),
    onPanResponderMove(_, { dx }) {
      const { position, index, width } = tabs();
      position.setValue(within(index - dx / width));
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease(_, { dx, vx }) {
      // On a width of 390 more than 130 points turn the page. A quick stroke counts only if it
      // still moves the way it has come.
      const turns = Math.abs(dx) > tabs().width / 3 || vx * Math.sign(dx) > FLICK;
      settleAt(turns ? towards(dx) : tabs().index);
    },
    onPanResponderTerminate: () => settleAt(tabs().index),
  });
}
