/*
 * Sweeps a band of light over its box with a CSS animation, the browser's counterpart of the
 * animated band.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** Moved by the browser itself, which repaints nothing and needs no script. */
export const ShimmerBand = ({ colors }: { colors: readonly string[] }) => (
  <View
    style={[styles.band, { backgroundImage: `linear-gradient(90deg, ${colors})` } as ViewStyle]}
  />
);

/**
 * The percentages of `translateX` are of the band's own width: 250% of 80% is 200% of the box, so
 * its left edge goes from -90% to 110%.
 */
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '-90%',
    width: '80%',
    animationKeyframes: { to: { transform: 'translateX(250%)' } },
    animationDuration: '1200ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  } as ViewStyle,
});
