/*
 * Reads the one current snack bar from the store and renders it if its channel is the host's own.
 * Queueing and timing happen elsewhere; a host only shows what is current and sets the target of
 * its fade.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { STANDARD_ANIMATION_DURATION } from '../../base/constants/limits';
import { runTiming } from '../animation/runTiming';
import { atoms } from '../theme/theme';
import { SnackBarView } from './SnackBarView';
import { getCurrentSnackBar } from './store/selectors';

interface Props {
  channel?: string;
  position?: 'top' | 'bottom';
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the snack bar. */
  style?: StyleProp<ViewStyle>;
}

/** Where a screen shows the snack bars of one channel. */
export function SnackBarHost({
  channel = 'default',
  position = 'bottom',
  containerStyle,
  style,
}: Props) {
  const snackBar = useSelector(getCurrentSnackBar);
  // Passed as a function, createFade runs on the first render only, so the host keeps the same two
  // animated values for life.
  const [{ target, opacity }] = useState(createFade);
  // The target follows any snack bar, including those of other channels; what keeps these out is
  // the comparison of channels below.
  useEffect(() => target.setValue(snackBar ? 1 : 0), [target, snackBar]);

  return (
    <Animated.View pointerEvents="box-none" style={[places[position], containerStyle, { opacity }]}>
      {snackBar?.channel === channel && <SnackBarView snackBarConfig={snackBar} style={style} />}
    </Animated.View>
  );
}

function createFade() {
  const target = new Animated.Value(0);
  const opacity = runTiming(
    new Animated.Value(0),
    target,
    STANDARD_ANIMATION_DURATION,
    0,
    Easing.elastic(1),
  );
  return { target, opacity };
}

const acrossParent = [atoms.absolute, atoms.left_0, atoms.right_0];
const places = {
  top: [acrossParent, atoms.top_0],
  bottom: [acrossParent, atoms.bottom_0],
};
