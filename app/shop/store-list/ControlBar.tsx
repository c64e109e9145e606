import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useSelector } from 'react-redux';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { createListHeaderHideSnapAnimation } from '../../ui/animation/createListHeaderHideSnapAnimation';
import { atoms } from '../../ui/theme/theme';
import { getActiveFilters, getActiveSort } from '../store/selectors';
import { type ControlsProps, StoreCollectionListControls } from './StoreCollectionListControls';
import { storeGridScrollY, storeGridScrollYVelocity } from './storeGridScroll';

export const CONTROL_BAR_HEIGHT = 40;

const createSlide = () =>
  createListHeaderHideSnapAnimation(
    storeGridScrollY,
    storeGridScrollYVelocity,
    new Animated.Value(0),
    CONTROL_BAR_HEIGHT,
    [0, CONTROL_BAR_HEIGHT],
    [0, CONTROL_BAR_HEIGHT],
  );

interface Props extends ControlsProps {
  hasGrid: boolean;
}

/** Lies over the top of the grid and slides away with it. */
export function ControlBar({ hasGrid, ...controls }: Props) {
  const [{ start, translateY }] = useState(createSlide);
  // A page that is covered must not follow the grid of the page over it.
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? start() : undefined), [isFocused, start]);

  const filters = useSelector(getActiveFilters);
  const sort = useSelector(getActiveSort);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them means a new grid, which begins at its top
  useEffect(() => storeGridScrollY.setValue(0), [hasGrid, filters, sort]);

  return (
    <Animated.View testID="listControls" style={[bar, { transform: [{ translateY }] }]}>
      <StoreCollectionListControls {...controls} />
    </Animated.View>
  );
}

const bar = [
  atoms.absolute,
  atoms.top_0,
  atoms.left_0,
  atoms.right_0,
  atoms.bg_white,
  { height: CONTROL_BAR_HEIGHT, zIndex: 1 },
];
