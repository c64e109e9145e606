import type { LayoutChangeEvent } from 'react-native';

/** What the browser laid out; phones don't tell it. */
export const laidOutElement = ({ nativeEvent }: LayoutChangeEvent): Element =>
  (nativeEvent as unknown as { target: Element }).target;
