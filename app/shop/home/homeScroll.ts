import { Animated } from 'react-native';

// The home's list writes into this one pair; the header's search row and the tab selector move by it.

export const featuredStoresScroll = new Animated.Value(0);
/** When the finger leaves the list. */
export const scrollEndDragVelocity = new Animated.Value(0);

export function resetHomeScroll() {
  featuredStoresScroll.setValue(0);
  scrollEndDragVelocity.setValue(0);
}
