import { Animated } from 'react-native';

// Every store grid writes into this one pair, and the page in front moves its control bar by it.

export const storeGridScrollY = new Animated.Value(0);
/** When the finger leaves the grid. */
export const storeGridScrollYVelocity = new Animated.Value(0);
